/*
 * Shows one section at a time, picked from a wrapping row of links. The chosen name is the only
 * state: it decides the heading, the highlighted link and the component that is drawn. The address
 * hash gives its first value and is written again on each press, so a reload comes back to the
 * same section.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { BottomSheets } from '@/components/sheets/BottomSheets';
import { palette } from '@/design-system/palette';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { ToastHost } from '@/design-system/toast/ToastHost';
import { textTypes } from '@/design-system/typography';

import { sections } from './sections';

/**
 * String keys keep the order of the table, so the links do too and the first entry is the default
 * page.
 */
const names = Object.keys(sections);

export function Gallery() {
  // With #Buttons, slice(1) drops the # and leaves "Buttons"; an empty hash or a platform without
  // location falls back to "Texts". The function form reads the address at mount only.
  const [name, setName] = useState(() => globalThis.location?.hash.slice(1) || names[0] || '');
  // A name typed into the address may have no entry, whatever the Record type says, hence the
  // check before drawing it.
  const Section = sections[name];

  function open(next: string) {
    setName(next);
    if (globalThis.location) globalThis.location.hash = next;
  }

  return (
    <SafeAreaProvider>
      <ToastHost offset={20}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <View style={styles.names}>
            {names.map((each) => (
              <QvLink
                key={each}
                onPress={() => open(each)}
                emphasis={each === name ? 'medium' : 'low'}
              >
                {each}
              </QvLink>
            ))}
          </View>
          <View>
            <QvText type={textTypes.heading.h2SemiBold}>{name}</QvText>
            <QvText type={textTypes.body.smallRegular} color="gray600">
              {`gallery/sections/${name}.tsx`}
            </QvText>
          </View>
          {Section && <Section />}
        </ScrollView>
        <BottomSheets />
      </ToastHost>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.gray100 },
  content: { padding: 16, gap: 16 },
  names: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
});
