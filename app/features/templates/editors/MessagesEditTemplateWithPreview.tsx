/*
 * Lets the doctor choose between the platform's text and an own one for a kind of message, and
 * shows a preview under the chosen option. The choice lives in the form as useCustomText, next to
 * customText, so both are saved together. The radios write it with setValue, and useWatch reads it
 * back to draw the screen again.
 */
import type { ReactNode } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { FormPage } from '@/components/saving/FormPage';
import { SaveLink } from '@/components/saving/SaveLink';
import { loc, type TranslationKey } from '@/core/localisation';
import { RadioField } from '@/design-system/choices/RadioField';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import {
  MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW,
  type MessageScreens,
} from '@/navigation/screens/messages';

import { MessagesPreview } from '../preview/MessagesPreview';
import { requireText, useTemplateForm } from './useTemplateForm';

/** Whether patients get the platform's text or one of the doctor's own. */
export function MessagesEditTemplateWithPreview(
  params: MessageScreens[typeof MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW],
) {
  const { id, backendType, previewType, defaultText } = params;
  // The type goes with a new record, and also narrows the search for alike ones; without it they
  // would be looked for among the templates of the doctor's own.
  const { form } = useTemplateForm({
    id,
    type: backendType,
    place: { screenId: MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW, params },
    start: params,
    // The own text is required only while it is chosen, so an empty field can't stop a return to
    // the default.
    validate: ({ useCustomText, customText }) =>
      useCustomText ? { customText: requireText(customText) } : {},
    // With a stored text of 'Hello', an emptied field and the default chosen, 'Hello' is sent
    // again with useCustomText false.
    toInput: ({ useCustomText, customText }) => ({
      // Out of use, it isn't emptied: there would be no text of the doctor's own to change later.
      customText: customText.trim() ? customText : (params.customText ?? ''),
      useCustomText,
    }),
  });

  const isOwn = useWatch({ control: form.control, name: 'useCustomText' });
  // The radios aren't bound to the form by name, so the value is set by hand. React Hook Form
  // doesn't mark a field as dirty on setValue unless it is asked to.
  const choose = (useCustomText: boolean) =>
    form.setValue('useCustomText', useCustomText, { shouldDirty: true });

  // The two options get opposite values of isOwn, so one of them is chosen at any time. A record
  // with an id can be saved with either, which is how an own text is taken out of use.
  return (
    <FormPage
      form={form}
      title={id ? loc.t('messages_settings_page_edit_template_modal') : loc.t('add_generic')}
      // Nothing to save: that is what patients get already.
      saveLink={<SaveLink disabled={!id && !isOwn} testID="save-template" />}
    >
      <Choice
        title="messages_settings_page_quick_reminders_default_message_title"
        text="messages_settings_page_quick_reminders_default_message_text"
        isChosen={!isOwn}
        onChoose={() => choose(false)}
      >
        <MessagesPreview type={previewType} text={defaultText ?? ''} />
      </Choice>
      <Choice
        title="messages_settings_page_quick_reminders_custom_message_title"
        text="messages_settings_page_quick_reminders_custom_message_text"
        isChosen={isOwn}
        onChoose={() => choose(true)}
      >
        <MessagesPreview type={previewType} name="customText" />
      </Choice>
    </FormPage>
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

/**
 * The children are mounted only for the chosen option, so a preview that isn't in use costs no
 * drawing. Title and text are translation keys and are looked up here.
 */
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
  choice: { gap: 12 },
});
