/*
 * Shows the icon sizes, some special cases and then each name that getIconNames returns, with the
 * name below its drawing.
 */
import { StyleSheet, View } from 'react-native';
import { QvIcon } from '@/design-system/QvIcon';
import { getIconNames, QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { Sample } from '../Sample';

/**
 * The glyph and the colour that don't exist are there on purpose, to show what an unknown name
 * falls back to.
 */
export function Icons() {
  return (
    <>
      <Sample title="Icon sizes and fallbacks" isRow>
        {(['xxs', 'xs', 'sm', 'md', 'lg', 'xl', '2xl', '3xl', '4xl', '5xl'] as const).map(
          (size) => (
            <QvIcon key={size} name={QvIcons.ActionCalendar} size={size} />
          ),
        )}
        <QvIcon name="no-such-glyph" color="noSuchColour" />
        <QvIcon name={QvIcons.ActionBin} color="red" onPress={() => {}} />
        <QvIcon name={QvIcons.ActionBin} onPress={() => {}} isDisabled />
      </Sample>
      <Sample title="Every drawing of the icon font" isRow>
        {getIconNames().map((name) => (
          <View key={name} style={styles.icon}>
            <QvIcon name={name} size="lg" />
            <QvText type={textTypes.body.xSmallRegular} color="gray600" style={styles.name}>
              {name}
            </QvText>
          </View>
        ))}
      </Sample>
    </>
  );
}

/**
 * The fixed width keeps the columns straight however long a name is. With the card's gap of 12,
 * three icons take 3 × 88 + 2 × 12 = 288.
 */
const styles = StyleSheet.create({
  icon: { width: 88, alignItems: 'center', gap: 4, paddingVertical: 8 },
  name: { textAlign: 'center' },
});
