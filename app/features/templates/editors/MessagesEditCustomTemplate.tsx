import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { TextField } from '@/components/inputs/TextField';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { useHalfFilledBy } from '@/navigation/halfFilled';
import { MESSAGES_EDIT_CUSTOM_TEMPLATE, type MessageScreens } from '@/navigation/screens/messages';

import { EditorHeader } from './EditorHeader';
import { useTemplateSave } from './useTemplateSave';

/** A text of the doctor's own, with the title that tells it from the others. */
export function MessagesEditCustomTemplate({
  id,
  title: titleBefore = '',
  customText: textBefore = '',
}: MessageScreens[typeof MESSAGES_EDIT_CUSTOM_TEMPLATE]) {
  const [title, setTitle] = useState(titleBefore);
  const [customText, setCustomText] = useState(textBefore);
  useHalfFilledBy([title, customText]);
  const { height } = useWindowDimensions();
  const { isSaving, saveTemplate, removeTemplate } = useTemplateSave(id);
  const form = {
    screenId: MESSAGES_EDIT_CUSTOM_TEMPLATE,
    params: { id, title, customText },
  } as const;

  return (
    <Background type="secondary">
      <EditorHeader
        title={
          id
            ? loc.t('messages_settings_page_edit_template_modal')
            : loc.t('messages_settings_page_create_message_cta_save')
        }
        canSave={Boolean(id || (title.trim() && customText.trim()))}
        isSaving={isSaving}
        onSave={() => saveTemplate({ title, customText, isCustom: true }, form)}
      />
      <KeyboardAwareScrollView extraScrollHeight={20} contentContainerStyle={styles.page}>
        <ResponsiveContainer pointerEvents={isSaving ? 'none' : 'auto'} style={styles.fields}>
          <TextField
            label={loc.t('title_generic')}
            value={title}
            onChangeText={setTitle}
            placeholder={loc.t('messages_settings_page_create_template_title_placeholder')}
            hint={loc.t('chat_for_doctors_custom_messages_lightbox_creating_message_title_descr')}
            testID="template-title"
          />
          <TextField
            label={loc.t('messages_settings_page_create_message_title')}
            value={customText}
            onChangeText={setCustomText}
            multiline
            placeholder={loc.t('messages_settings_page_create_message_placeholder')}
            hint={loc.t('chat_for_doctors_custom_messages_lightbox_creating_message_message_descr')}
            style={{ minHeight: height / 2.5 }}
            testID="template-text"
          />
          {Boolean(id) && (
            <QvButton
              variant="danger"
              disabled={isSaving}
              onPress={() => removeTemplate(form)}
              style={styles.bottom}
            >
              {loc.t('chat_for_doctors_modal_templates_delete_cta')}
            </QvButton>
          )}
        </ResponsiveContainer>
      </KeyboardAwareScrollView>
    </Background>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  fields: { flexGrow: 1, gap: 24, paddingHorizontal: 16 },
  bottom: { marginTop: 'auto' },
});
