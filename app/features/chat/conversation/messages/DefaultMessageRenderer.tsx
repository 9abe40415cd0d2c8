import { StyleSheet } from 'react-native';

import { format, HOUR_MINUTE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { showToast, TOAST_DURATION } from '@/core/logger';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { copyText } from '@/platform/clipboard';

import type { ChatMessage } from '../session/chatMessage';
import { Bubble } from './Bubble';
import { MessageTemplate } from './MessageTemplate';

export interface MessageProps {
  message: ChatMessage;
  isRead: boolean;
  /** Of the patient, where their messages begin. */
  initials?: string;
}

async function copyTextWithToast(text: string) {
  await copyText(text);
  showToast({
    message: loc.t('text_copied_generic'),
    type: 'success',
    toastDuration: TOAST_DURATION.SHORT,
  });
}

/** A message as it was written, with when that was; of the practice's also whether it was read. */
export function DefaultMessageRenderer({ message, isRead, initials }: MessageProps) {
  const { content, isOwn, createdAt } = message;
  return (
    <MessageTemplate isOwn={isOwn} initials={initials}>
      <Bubble isOwn={isOwn} onLongPress={() => copyTextWithToast(content)}>
        <QvText>{content}</QvText>
      </Bubble>
      <MessageFooter createdAt={createdAt} isRead={isOwn ? isRead : undefined} />
    </MessageTemplate>
  );
}

function MessageFooter({ createdAt, isRead }: { createdAt: number; isRead?: boolean }) {
  const status =
    isRead !== undefined &&
    loc.t(
      isRead
        ? 'mobile_app_for_patients_chat_status_read'
        : 'mobile_app_for_patients_chat_status_not_read',
    );
  return (
    <QvText type={textTypes.body.xSmallRegular} color="gray600" style={styles.footer}>
      {[format(createdAt, HOUR_MINUTE_FORMAT), status].filter(Boolean).join(' · ')}
    </QvText>
  );
}

const styles = StyleSheet.create({ footer: { marginTop: 2, marginHorizontal: 4 } });
