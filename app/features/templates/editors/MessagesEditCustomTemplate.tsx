/*
 * Edits or creates a template of the doctor's own on a FormPage. The id from the params decides
 * the title, the checks and whether there is a delete button; useTemplateForm does the saving, the
 * deletion and the closing. The save link is disabled during a deletion, and the delete button in
 * turn during a save.
 */
import { useWindowDimensions } from 'react-native';

import { FormTextField } from '@/components/inputs/formFields';
import { FormPage } from '@/components/saving/FormPage';
import { SaveLink } from '@/components/saving/SaveLink';
import { loc } from '@/core/localisation';
import { MESSAGES_EDIT_CUSTOM_TEMPLATE, type MessageScreens } from '@/navigation/screens/messages';

import { DeleteButton } from './DeleteButton';
import { requireText, useTemplateForm } from './useTemplateForm';

/** A text of the doctor's own, with the title that tells it from the others. */
export function MessagesEditCustomTemplate(
  params: MessageScreens[typeof MESSAGES_EDIT_CUSTOM_TEMPLATE],
) {
  const { id } = params;
  // Makes the text field at least two fifths of the window: 320 for a height of 800. The hook
  // follows a rotation or a resized window.
  const { height } = useWindowDimensions();
  const { form, isDeleting, removeTemplate } = useTemplateForm({
    id,
    place: { screenId: MESSAGES_EDIT_CUSTOM_TEMPLATE, params },
    start: params,
    // Only a new template has to have both texts: a title of spaces alone gets the error then,
    // while with an id no field is checked.
    validate: ({ title, customText }) =>
      id ? {} : { title: requireText(title), customText: requireText(customText) },
    // The flag marks the template as one of the doctor's own, and goes along with changes too.
    toInput: ({ title, customText }) => ({ title, customText, isCustom: true }),
  });

  return (
    <FormPage
      form={form}
      title={
        id
          ? loc.t('messages_settings_page_edit_template_modal')
          : loc.t('messages_settings_page_create_message_cta_save')
      }
      saveLink={<SaveLink disabled={isDeleting} testID="save-template" />}
      footer={id && <DeleteButton isDeleting={isDeleting} onPress={removeTemplate} />}
    >
      <FormTextField
        name="title"
        label={loc.t('title_generic')}
        placeholder={loc.t('messages_settings_page_create_template_title_placeholder')}
        hint={loc.t('chat_for_doctors_custom_messages_lightbox_creating_message_title_descr')}
        testID="template-title"
      />
      <FormTextField
        name="customText"
        label={loc.t('messages_settings_page_create_message_title')}
        multiline
        placeholder={loc.t('messages_settings_page_create_message_placeholder')}
        hint={loc.t('chat_for_doctors_custom_messages_lightbox_creating_message_message_descr')}
        style={{ minHeight: height / 2.5 }}
        testID="template-text"
      />
    </FormPage>
  );
}
