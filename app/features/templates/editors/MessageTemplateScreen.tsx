/*
 * Edits the title and text of one template, or starts a new one when the params bring no id. The
 * fields are bound by name to the form from useTemplateForm, which also sends, deletes and closes
 * the screen. Saving and deleting keep each other out: the save link is disabled while a deletion
 * runs, and DeleteButton is disabled while the form is saving.
 */
import { StyleSheet } from 'react-native';

import { FormTextField } from '@/components/inputs/formFields';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { FormColumn } from '@/components/saving/FormColumn';
import { SaveLink } from '@/components/saving/SaveLink';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { Form } from '@/design-system/forms/Form';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { MESSAGE_TEMPLATE_SCREEN_KEY, type MessageScreens } from '@/navigation/screens/messages';
import { showAlert } from '@/platform/alert';

import { DeleteButton } from './DeleteButton';
import { useTemplateForm } from './useTemplateForm';

/** The older editor of the doctor's own texts: links alone lead here. */
export function MessageTemplateScreen(params: MessageScreens[typeof MESSAGE_TEMPLATE_SCREEN_KEY]) {
  // The params call the message text, while the form calls it customText; it is renamed on the way
  // in and back again in toInput.
  const { id, title, text } = params;
  const { form, isDeleting, removeTemplate } = useTemplateForm({
    id,
    place: { screenId: MESSAGE_TEMPLATE_SCREEN_KEY, params },
    start: { title, customText: text },
    // This input carries its message under text and not customText. The search for alike templates
    // in useTemplateForm looks for that very key to know which of the two it has to compare, so a
    // change of shape here has to be followed there.
    toInput: (texts) => ({ title: texts.title, text: texts.customText, isCustom: true }),
  });

  // Only the destructive answer deletes. The other has no handler, so it leaves the template and
  // the form as they were.
  const askToRemove = () =>
    showAlert('', loc.t('chat_for_doctors_modal_templates_delete_are_you_sure_title'), [
      {
        text: loc.t('chat_for_doctors_modal_templates_delete_are_you_sure_cta_delete'),
        style: 'destructive',
        onPress: removeTemplate,
      },
      {
        text: loc.t('chat_for_doctors_modal_templates_delete_are_you_sure_cta_keep'),
        style: 'cancel',
      },
    ]);

  // The header stands inside Form because its save link gets no handler or form as a prop. The
  // title and the delete button both depend on id: a new template has nothing to remove, so it
  // shows no button.
  return (
    <Background type="secondary" testID="MessageTemplateView">
      <Form form={form}>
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
          renderRight={<SaveLink disabled={isDeleting} testID="navigation-bar-move-button" />}
        />
        <KeyboardAwareScrollView extraScrollHeight={20}>
          <FormColumn>
            <FormTextField
              name="title"
              label={loc.t(
                'chat_for_doctors_custom_messages_lightbox_creating_message_title_title',
              )}
              hint={loc.t('chat_for_doctors_custom_messages_lightbox_creating_message_title_descr')}
              testID="TemplateTitleInput"
            />
            <FormTextField
              name="customText"
              label={loc.t(
                'chat_for_doctors_custom_messages_lightbox_creating_message_message_title',
              )}
              multiline
              hint={loc.t(
                'chat_for_doctors_custom_messages_lightbox_creating_message_message_descr',
              )}
              style={styles.text}
              testID="TemplateTextInput"
            />
          </FormColumn>
        </KeyboardAwareScrollView>
        {id && <DeleteButton isDeleting={isDeleting} onPress={askToRemove} />}
      </Form>
    </Background>
  );
}

/**
 * A minimum only, so the field may grow with a longer text.
 */
const styles = StyleSheet.create({ text: { minHeight: 160 } });
