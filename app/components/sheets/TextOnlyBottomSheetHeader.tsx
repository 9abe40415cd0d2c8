/*
 * Draws the fixed top row of the text sheet, a close icon followed by the title, and closes that
 * sheet by its id when the icon is pressed.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvText } from '@/design-system/QvText';
import { getFont } from '@/design-system/typography';

import { SHEETS_IDS } from './ids';
import { hideBottomSheet } from './show';

/**
 * The id is fixed, so in another sheet the icon would still ask for the text sheet to be hidden. A
 * missing title leaves an empty heading.
 */
export function TextOnlyBottomSheetHeader({ title = '' }: { title?: string }) {
  return (
    <View style={styles.header}>
      <View style={styles.left}>
        <View style={styles.close}>
          <QvIcon
            name="action-close"
            color="gray600"
            accessibilityLabel={loc.t('close')}
            onPress={() => hideBottomSheet(SHEETS_IDS.TEXT_ONLY_SHEET)}
          />
        </View>
        <View style={styles.title}>
          <QvText
            type={null}
            color="black"
            numberOfLines={2}
            accessibilityRole="header"
            style={styles.text}
          >
            {title}
          </QvText>
        </View>
      </View>
    </View>
  );
}

/**
 * The row takes at most 70% of the width, and the title shrinks within it, so a long one wraps and
 * is cut after two lines rather than pushing the icon away.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: palette.white,
  },
  left: { flexDirection: 'row', alignItems: 'center', maxWidth: '70%' },
  close: { marginRight: 12 },
  title: { flexShrink: 1, alignItems: 'flex-start', justifyContent: 'center' },
  text: { fontFamily: getFont('workSans', 'semiBold'), fontSize: 16 },
});
