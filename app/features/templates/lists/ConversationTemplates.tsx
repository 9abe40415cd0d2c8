/*
 * Shows the templates that suit one patient and acts on the one picked. A pick first tries
 * openQuickReminder; if that opens nothing, it returns to the conversation with the template's id.
 * The plus in the header and the list's empty state lead to the same editor.
 */
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush, popScreen, popToScreen } from '@/navigation';
import {
  CONVERSATION_SCREEN_KEY,
  type CONVERSATION_TEMPLATES,
  MESSAGES_EDIT_CUSTOM_TEMPLATE,
  type MessageScreens,
} from '@/navigation/screens/messages';

import type { TemplateRecord } from '../requests';
import { openQuickReminder } from '../shared/openQuickReminder';
import { TemplatesList } from './TemplatesList';

/**
 * No params are given, so the editor has no id and starts a new template.
 */
const addTemplate = () => openScreenWithPush(MESSAGES_EDIT_CUSTOM_TEMPLATE);

/** Picks what to write to a patient. */
export function ConversationTemplates({ patient }: MessageScreens[typeof CONVERSATION_TEMPLATES]) {
  const { patientId, futureBookingId } = patient;

  /** A text without a screen of its own goes into the composer, as the doctor's own ones do. */
  function pick({ id, viewName }: TemplateRecord) {
    // A template without a viewName gets an empty previewType. Only ids go back to the
    // conversation, not the text, so that screen has to look the template up itself.
    const reminder = { id, patientId, futureEventId: futureBookingId, previewType: viewName ?? '' };
    if (!openQuickReminder(reminder)) popToScreen(CONVERSATION_SCREEN_KEY, { patientId, id });
  }

  return (
    <Background type="secondary">
      <QvScreenHeader
        align="left"
        safeArea
        title={loc.t('mobile_send_message_templates_title_choose_template')}
        onGoBack={popScreen}
        ContentRight={
          <QvIcon
            name={QvIcons.ActionPlus}
            color="blue"
            offset="right"
            onPress={addTemplate}
            accessibilityLabel={loc.t('add_template_generic')}
            testID="add-template"
          />
        }
      />
      <TemplatesList patient={patient} onPress={pick} onAdd={addTemplate} />
    </Background>
  );
}
