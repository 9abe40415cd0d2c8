import { StyleSheet, TextInput, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { textTypes } from '@/design-system/typography';

import { useDraft } from './drafts';

interface InputContainerProps {
  patientId: number;
  onSend: (text: string) => void;
  onTyping: (isTyping: boolean) => void;
}

/** Where the practice writes to the patient. */
export function InputContainer({ patientId, onSend, onTyping }: InputContainerProps) {
  const [text, setText] = useDraft(patientId);

  function change(typed: string) {
    setText(typed);
    onTyping(typed !== '');
  }

  function send() {
    setText('');
    onTyping(false);
    onSend(text);
  }

  return (
    <View style={styles.bar}>
      <TextInput
        value={text}
        onChangeText={change}
        multiline
        placeholder={loc.t('mobile_app_for_patients_chat_write_message_here_placeholder')}
        placeholderTextColor={palette.gray600}
        style={styles.input}
        testID="message-input"
      />
      {text.trim() !== '' && (
        <QvIcon
          name={QvIcons.ActionPaperPlane}
          color="blue"
          onPress={send}
          accessibilityLabel={loc.t('send_message_generic')}
          testID="send-message"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: 8,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: palette.gray200,
    backgroundColor: palette.white,
  },
  input: {
    flex: 1,
    minHeight: 44,
    maxHeight: 140,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 22,
    backgroundColor: palette.gray100,
    color: palette.gray900,
    fontFamily: textTypes.body.regular.family,
    ...textTypes.body.regular.style,
  },
});
