/*
 * Shows a title and a plain text in the common sheet frame, with a header that has its own close
 * button in place of the frame's.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';

import { CustomActionSheet } from './frames/CustomActionSheet';
import { useSheetInsets } from './frames/sheetInsets';
import type { SHEETS_IDS } from './ids';
import type { SheetProps } from './registry';
import { TextOnlyBottomSheetHeader } from './TextOnlyBottomSheetHeader';

/**
 * A sheet opened without a payload still draws: the empty default leaves the title undefined, for
 * which the header has its own default, and the content becomes ''.
 */
export function TextOnlyBottomSheet({
  sheetId,
  payload = {},
}: SheetProps<typeof SHEETS_IDS.TEXT_ONLY_SHEET>) {
  const insets = useSheetInsets();
  return (
    <CustomActionSheet
      id={sheetId}
      showCloseButton={false}
      contentStyle={[styles.white, insets]}
      HeaderComponent={<TextOnlyBottomSheetHeader title={payload.title} />}
    >
      <View style={[styles.white, styles.body]}>
        <QvText>{payload.content ?? ''}</QvText>
      </View>
    </CustomActionSheet>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: palette.white },
  body: { padding: 20 },
});
