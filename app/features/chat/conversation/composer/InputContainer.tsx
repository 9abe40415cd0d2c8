import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { useLeaveQuestion } from '@/navigation/leaving';
import type { PickedFile } from '@/platform/attachmentPicker';

import { AttachButton } from './AttachButton';
import { AttachedFiles } from './AttachedFiles';
import { useDraft } from './drafts';
import { MessageInput } from './MessageInput';
import { useAttachments } from './useAttachments';

interface InputContainerProps {
  patientId: number;
  onSendText: (text: string) => void;
  /** Gives those that could not be sent. */
  onSendFiles: (files: PickedFile[]) => Promise<PickedFile[]>;
  onTyping: (isTyping: boolean) => void;
  /** Stands beside the input while there is nothing to send. */
  customRightButton?: ReactNode;
}

/** Where the practice writes to the patient. */
export function InputContainer({
  patientId,
  onSendText,
  onSendFiles,
  onTyping,
  customRightButton,
}: InputContainerProps) {
  const [text, setText] = useDraft(patientId);
  const { files, setFiles, attach, detach } = useAttachments();
  useLeaveQuestion(files.length > 0);

  function change(typed: string) {
    setText(typed);
    onTyping(typed !== '');
  }

  /** Files go alone; the text stays for the next press. */
  async function send() {
    if (files.length) {
      setFiles([]);
      const unsent = await onSendFiles(files);
      setFiles((current) => [...unsent, ...current]);
      return;
    }
    change('');
    onSendText(text);
  }

  return (
    <View style={styles.composer}>
      <AttachedFiles files={files} onDetach={detach} />
      <View style={styles.bar}>
        <AttachButton onAttach={attach} />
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

const styles = StyleSheet.create({
  composer: { borderTopWidth: 1, borderTopColor: palette.gray200, backgroundColor: palette.white },
  bar: { flexDirection: 'row', alignItems: 'flex-end', padding: 8 },
});
