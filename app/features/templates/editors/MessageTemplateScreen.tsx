import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Footer } from '@/components/footer/Footer';
import { TextField } from '@/components/inputs/TextField';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { HeaderSaveLink } from '@/components/saving/HeaderSaveLink';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { useHalfFilledBy } from '@/navigation/halfFilled';
import { MESSAGE_TEMPLATE_SCREEN_KEY, type MessageScreens } from '@/navigation/screens/messages';
import { showAlert } from '@/platform/alert';

import { useTemplateSave } from './useTemplateSave';

/** The older editor of the doctor's own texts: links alone lead here. */
export function MessageTemplateScreen({
  id,
  title: titleBefore = '',
  text: textBefore = '',
}: MessageScreens[typeof MESSAGE_TEMPLATE_SCREEN_KEY]) {
  const [title, setTitle] = useState(titleBefore);
  const [text, setText] = useState(textBefore);
  useHalfFilledBy([title, text]);
  const { isSaving, saveTemplate, removeTemplate } = useTemplateSave(id);
  const form = { screenId: MESSAGE_TEMPLATE_SCREEN_KEY, params: { id, title, text } } as const;

  const askToRemove = () =>
    showAlert('', loc.t('chat_for_doctors_modal_templates_delete_are_you_sure_title'), [
      {
        text: loc.t('chat_for_doctors_modal_templates_delete_are_you_sure_cta_delete'),
        style: 'destructive',
        onPress: () => removeTemplate(form),
      },
      {
        text: loc.t('chat_for_doctors_modal_templates_delete_are_you_sure_cta_keep'),
        style: 'cancel',
      },
    ]);

  return (
    <Background type="secondary" testID="MessageTemplateView">
      <QvHeader
        align="left"
        size="smnew"
        safeArea
        testId="TemplateHeader"
        onGoBack={popScreen}
        renderContent={
          <QvText
            type={textTypes.body.medium}
            accessibilityRole="header"
            testID="navigation-bar-title"
          >
            {id
              ? loc.t('chat_for_doctors_modal_templates_edition_title')
              : loc.t('chat_for_doctors_modal_templates_new_title')}
          </QvText>
        }
        renderRight={
          <HeaderSaveLink
            isSaving={isSaving}
            onPress={() => saveTemplate({ title, text, isCustom: true }, form)}
            testID="navigation-bar-move-button"
          />
        }
      />
      <KeyboardAwareScrollView extraScrollHeight={20}>
        <ResponsiveContainer pointerEvents={isSaving ? 'none' : 'auto'} style={styles.fields}>
          <TextField
            label={loc.t('chat_for_doctors_custom_messages_lightbox_creating_message_title_title')}
            value={title}
            onChangeText={setTitle}
            hint={loc.t('chat_for_doctors_custom_messages_lightbox_creating_message_title_descr')}
            testID="TemplateTitleInput"
          />
          <TextField
            label={loc.t(
              'chat_for_doctors_custom_messages_lightbox_creating_message_message_title',
            )}
            value={text}
            onChangeText={setText}
            multiline
            hint={loc.t('chat_for_doctors_custom_messages_lightbox_creating_message_message_descr')}
            style={styles.text}
            testID="TemplateTextInput"
          />
        </ResponsiveContainer>
      </KeyboardAwareScrollView>
      {id && (
        <Footer>
          <QvButton
            variant="danger"
            disabled={isSaving}
            onPress={askToRemove}
            testID="RemoveTemplateButton"
          >
            {loc.t('chat_for_doctors_modal_templates_delete_cta')}
          </QvButton>
        </Footer>
      )}
    </Background>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 24, paddingHorizontal: 16 },
  text: { minHeight: 160 },
});
