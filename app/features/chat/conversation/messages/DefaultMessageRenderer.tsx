/*
 * Draws one message in its place in the list: the content, and below it a line with the time.
 * One's own messages that have arrived also say there whether they were read. What is still on its
 * way shows the time alone and is drawn paler.
 */
import { StyleSheet, View } from 'react-native';

import { format, HOUR_24_MINUTE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import type { ChatMessage } from '../session/chatMessage';
import { MessageContent } from './MessageContent';
import { MessageTemplate } from './MessageTemplate';

export interface MessageProps {
  message: ChatMessage;
  isRead: boolean;
  /** Of the patient, where their messages begin. */
  initials?: string;
}

/** A message as it was written, with when that was; of the practice's also whether it was read. */
export function DefaultMessageRenderer({ message, isRead, initials }: MessageProps) {
  const { isOwn, isOnItsWay, createdAt } = message;
  // Worked out for the patient's messages too, but the footer leaves it out for them.
  const status = isRead
    ? loc.t('mobile_app_for_patients_chat_status_read')
    : loc.t('mobile_app_for_patients_chat_status_not_read');
  const time = format(createdAt, HOUR_24_MINUTE_FORMAT);
  const drawn = (
    <MessageTemplate isOwn={isOwn} initials={initials}>
      <MessageContent message={message} />
      <QvText type={textTypes.body.xSmallRegular} color="gray600" style={styles.footer}>
        {isOwn && !isOnItsWay ? `${time} · ${status}` : time}
      </QvText>
    </MessageTemplate>
  );
  if (!isOnItsWay) return drawn;
  // Wraps the whole row, so that the footer fades with the content.
  return (
    <View style={styles.pale} testID="message-on-its-way">
      {drawn}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { marginTop: 2, marginHorizontal: 4 },
  pale: { opacity: 0.6 },
});
