import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';

import { openWebPage } from '../openWebPage';
import type { ChatMessage } from '../session/chatMessage';
import { MessageWell, StyledHr } from './MessageWell';
import { readServiceFiles } from './serviceFiles';

/** The documents that belong to a booked service. */
export function ChatBookingServiceFilesWidget({ message }: { message: ChatMessage }) {
  const files = readServiceFiles(message.data);
  if (!files.length) return null;
  return (
    <MessageWell isOwn={message.isOwn}>
      {files.map(({ url, name }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a file may be named twice
        <Fragment key={index}>
          {index > 0 && <StyledHr />}
          <Touchable accessibilityRole="link" onPress={() => openWebPage(url)} style={styles.file}>
            <QvText style={styles.name}>{name}</QvText>
            <QvIcon name={QvIcons.ActionOut} size="xs" color="gray600" />
          </Touchable>
        </Fragment>
      ))}
    </MessageWell>
  );
}

const styles = StyleSheet.create({
  file: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // A name may be longer than the card, without any blank.
  name: { flex: 1, minWidth: 0 },
});
