import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { Background } from '@/components/views/Background';
import { loc, type TranslationKey } from '@/core/localisation';
import { RadioField } from '@/design-system/choices/RadioField';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useHalfFilledBy } from '@/navigation/halfFilled';
import {
  MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW,
  type MessageScreens,
} from '@/navigation/screens/messages';

import { MessagesPreview } from '../preview/MessagesPreview';
import { EditorHeader } from './EditorHeader';
import { useTemplateSave } from './useTemplateSave';

/** Whether patients get the platform's text or one of the doctor's own. */
export function MessagesEditTemplateWithPreview(
  params: MessageScreens[typeof MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW],
) {
  const { id, backendType, defaultText, previewType } = params;
  const [useCustomText, setUseCustomText] = useState(params.useCustomText ?? false);
  const [customText, setCustomText] = useState(params.customText ?? '');
  const { isSaving, saveTemplate } = useTemplateSave(id);
  const input = { customText, useCustomText };
  useHalfFilledBy(input);

  return (
    <Background type="secondary">
      <EditorHeader
        title={id ? loc.t('messages_settings_page_edit_template_modal') : loc.t('add_generic')}
        canSave={useCustomText ? customText.trim() !== '' : id !== undefined}
        isSaving={isSaving}
        onSave={() =>
          saveTemplate(id ? input : { ...input, type: backendType }, {
            screenId: MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW,
            params: { ...params, ...input },
          })
        }
      />
      <KeyboardAwareScrollView extraScrollHeight={20}>
        <ResponsiveContainer pointerEvents={isSaving ? 'none' : 'auto'} style={styles.choices}>
          <Choice
            title="messages_settings_page_quick_reminders_default_message_title"
            text="messages_settings_page_quick_reminders_default_message_text"
            isChosen={!useCustomText}
            onChoose={() => setUseCustomText(false)}
          >
            <MessagesPreview type={previewType} text={defaultText ?? ''} />
          </Choice>
          <Choice
            title="messages_settings_page_quick_reminders_custom_message_title"
            text="messages_settings_page_quick_reminders_custom_message_text"
            isChosen={useCustomText}
            onChoose={() => setUseCustomText(true)}
          >
            <MessagesPreview type={previewType} text={customText} onChangeText={setCustomText} />
          </Choice>
        </ResponsiveContainer>
      </KeyboardAwareScrollView>
    </Background>
  );
}

interface ChoiceProps {
  title: TranslationKey;
  text: TranslationKey;
  isChosen: boolean;
  onChoose: () => void;
  /** The message that it stands for. */
  children: ReactNode;
}

const Choice = ({ title, text, isChosen, onChoose, children }: ChoiceProps) => (
  <View style={styles.choice}>
    <RadioField
      hasLeadingRadio
      isChecked={isChosen}
      onChange={onChoose}
      accessibilityLabel={loc.t(title)}
      label={
        <>
          <QvText type={textTypes.body.medium}>{loc.t(title)}</QvText>
          <QvText type={textTypes.body.smallRegular} color="gray600">
            {loc.t(text)}
          </QvText>
        </>
      }
    />
    {isChosen && children}
  </View>
);

const styles = StyleSheet.create({
  choices: { gap: 24, paddingHorizontal: 16 },
  choice: { gap: 12 },
});
