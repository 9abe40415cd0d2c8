/*
 * Draws a centred grey box around a notice that the caller has already translated. It holds no
 * state and makes no decision: the conversation screen renders it only when there is a notice.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

/** In place of the composer. */
export const BlockedInput = ({ notice }: { notice: string }) => (
  <View style={styles.frame} testID="chat-input-blocked">
    <QvText type={textTypes.body.smallRegular} color="gray600" align="center">
      {notice}
    </QvText>
  </View>
);

const styles = StyleSheet.create({
  frame: {
    margin: 12,
    padding: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.gray300,
    backgroundColor: palette.gray100,
  },
});
