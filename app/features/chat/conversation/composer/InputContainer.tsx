/*
 * Puts together the attached files, the attach button, the input and the send button. Text and
 * files live in the unsent store of the patient, not here: typing, attaching and detaching change
 * the store, and its atom draws them anew. A press on send only calls onSend, which has to take
 * what is sent out of the store itself.
 */
import { useAtomValue } from 'jotai';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';

import { useUnsentTo } from '../../unsent';
import { AttachButton } from './AttachButton';
import { AttachedFiles } from './AttachedFiles';
import { attach } from './attach';
import { DOUBLE_TAP } from './doubleTap';
import { MessageInput } from './MessageInput';

interface InputContainerProps {
  patientId: number;
  onSend: () => void;
  onTyping: (isTyping: boolean) => void;
  /** Stands beside the input while there is nothing to send. */
  customRightButton?: ReactNode;
}

/** Where the practice writes to the patient. */
export function InputContainer({
  patientId,
  onSend,
  onTyping,
  customRightButton,
}: InputContainerProps) {
  const unsent = useUnsentTo(patientId);
  const { text, files } = useAtomValue(unsent.atom);
  // Zero lets the next press through, as the time since then is far longer than a double tap.
  const sentAt = useRef(0);

  function change(typed: string) {
    // The text of this drawing goes along as what the field showed when the key was pressed, since
    // the store's own may have changed meanwhile.
    unsent.type(typed, text);
    // New typing is a new message, so it can be sent at once, even right after the last one.
    sentAt.current = 0;
    onTyping(typed !== '');
  }

  function send() {
    // The second tap would send the text that the files have left for another press.
    if (Date.now() - sentAt.current < DOUBLE_TAP) return;
    sentAt.current = Date.now();
    // With files the text stays in the field for the next press, so the patient is still being
    // written to.
    if (!files.length) onTyping(false);
    onSend();
  }

  return (
    <View style={styles.composer}>
      <AttachedFiles
        files={files}
        onDetach={(file) => unsent.change({ files: files.filter((each) => each !== file) })}
      />
      <View style={styles.bar}>
        <AttachButton onAttach={(pick) => attach(unsent, pick)} />
        <MessageInput text={text} onChangeText={change} />
        {text.trim() || files.length ? (
          <QvIcon
            name={QvIcons.ActionPaperPlane}
            color="blue"
            onPress={send}
            accessibilityLabel={loc.t('send_message_generic')}
            testID="send-message"
          />
        ) : (
          customRightButton
        )}
      </View>
    </View>
  );
}

/**
 * Keeps the buttons at the bottom while the input grows upwards.
 */
const styles = StyleSheet.create({
  composer: { borderTopWidth: 1, borderTopColor: palette.gray200, backgroundColor: palette.white },
  bar: { flexDirection: 'row', alignItems: 'flex-end', padding: 8 },
});
