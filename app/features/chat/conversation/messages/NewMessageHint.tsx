/*
 * Draws the button that floats at the bottom of the message list. MessagesContainer shows it while
 * useStickToEnd has news; a press goes to the end, which also clears the news, and so the button
 * disappears.
 */
import { StyleSheet } from 'react-native';

import { loc } from '@/core/localisation';
import { getColorWithOpacity } from '@/design-system/colors';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';

/** Over the list, for whoever reads further up; leads to what has come. */
export const NewMessageHint = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    accessibilityRole="button"
    onPress={onPress}
    style={styles.hint}
    testID="new-message-hint"
  >
    <QvText type={textTypes.body.smallMedium} color="white">
      {loc.t('chat_for_doctors_notification_mobile_text')}
    </QvText>
    <QvIcon name={QvIcons.CaretCaret} size="xs" color="white" />
  </Touchable>
);

/**
 * The absolute position keeps the button out of the layout: it comes and goes without resizing the
 * list or moving its rows.
 */
const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    bottom: 12,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: palette.blue,
    boxShadow: `0 2px 8px ${getColorWithOpacity('black', 0.2)}`,
  },
});
