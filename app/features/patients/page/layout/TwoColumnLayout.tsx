/*
 * Shows the header and the overview in a narrow column, and the remaining tabs in one twice as
 * wide. The first tab is dropped from the list because its content already stands on the left, so
 * this relies on the overview coming first.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Separator } from '@/components/label/separators';
import { palette } from '@/design-system/palette';

import { PatientHeader } from '../header/PatientHeader';
import { Overview } from '../overview/Overview';
import type { LayoutProps } from '../PatientPage';
import { PatientTabs } from './PatientTabs';

/** For tablets in landscape: who the patient is stays in view beside what is read. */
export function TwoColumnLayout({ tabs: [, ...tabs], content }: LayoutProps) {
  // `PatientTabs` remembers a position, so its key names the tabs: when one appears or goes, it
  // starts over instead of pointing at another.
  return (
    <View style={styles.page}>
      <ScrollView style={styles.left}>
        <PatientHeader patient={content.patient} />
        <Separator style={styles.separator} />
        <Overview patient={content.patient} />
      </ScrollView>
      <View style={styles.right}>
        <PatientTabs key={tabs.map(({ key }) => key).join()} tabs={tabs} content={content} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  left: {
    flex: 1,
    backgroundColor: palette.white,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: palette.gray300,
  },
  right: { flex: 2 },
  separator: { margin: 16 },
});
