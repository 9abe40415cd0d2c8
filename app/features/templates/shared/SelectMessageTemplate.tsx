/*
 * Renders a button or a link that opens a sheet, from which the user picks how to write to the
 * patient of a visit. The templates come from the store and fitsVisit narrows them to the
 * reminders that suit this visit. Each becomes an option whose press runs write, which tracks the
 * choice and opens the conversation. The blank message takes the same path without a template.
 */
import { useRef } from 'react';

import { trackEvent } from '@/analytics';
import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { isBefore, now } from '@/core/dates';
import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { openScreenWithPush } from '@/navigation';
import { CONVERSATION_SCREEN_KEY } from '@/navigation/screens/messages';
import { useQuery } from '@/store';
import type { Appointment } from '@/store/appointments/types';

import { GET_TEMPLATES, type TemplateRecord } from '../requests';
import { getTitle, quickReminderTypes } from '../templates';

type Visit = Pick<Appointment, 'id' | 'start' | 'patient' | 'schedule'>;

/** A visit that has begun needs no confirmation, and an inactive calendar can't be booked. */
function fitsVisit({ type }: TemplateRecord, { start, schedule }: Visit) {
  // At 10:05 a visit that began at 10:00 is out, and one without a start never fits. The clock is
  // read during render, so time passing doesn't by itself change a list already shown.
  if (type === quickReminderTypes.CONFIRM_ATTENDANCE) return !!start && !isBefore(start, now());
  return type === quickReminderTypes.REQUEST_BOOKING && schedule?.active === true;
}

interface SelectMessageTemplateProps {
  appointment: Visit;
  type?: 'button' | 'link';
  testID?: string;
}

/** Writes to the patient of a visit: one of the reminders that fit it, or a new message. */
export function SelectMessageTemplate({
  appointment,
  type = 'button',
  testID,
}: SelectMessageTemplateProps) {
  const sheet = useRef<ActionSheetHandle>(null);
  // Until the query has data the list is empty, and the sheet offers the blank message alone.
  const templates = useQuery(GET_TEMPLATES).data?.getTemplates ?? [];
  const reminders = templates.filter((template) => fitsVisit(template, appointment));
  const open = () => sheet.current?.show();

  function write(title: string, template?: TemplateRecord) {
    const patientId = appointment.patient?.id;
    // Stops before the tracking, so a press that opens no conversation isn't counted as one.
    if (!patientId) return;
    trackEvent('ehr', 'chatWithPatientCtaDropdown', { label: '' });
    trackEvent('ehr', 'chatWithPatientCtaSelection', { label: title });
    // A conversation already open is returned to with these parameters, unless one holds something
    // unsaved: then another opens on top. For a blank message quickReminderParams is undefined.
    openScreenWithPush(CONVERSATION_SCREEN_KEY, {
      patientId,
      quickReminderParams: template && {
        patientId,
        id: template.id,
        futureEventId: appointment.id,
        previewType: template.viewName ?? '',
      },
    });
  }

  // The title serves both as the option's label and as the label tracked in write.
  const toOption = (title: string, template?: TemplateRecord) => ({
    title,
    action: () => write(title, template),
  });
  return (
    <>
      {type === 'link' ? (
        <QvLink
          iconName={QvIcons.ContentBubbleChatTexting}
          emphasis="medium"
          size="sm"
          onPress={open}
          testID={testID}
        >
          {loc.t('send_message_to_patient')}
        </QvLink>
      ) : (
        <QvButton variant="primary" onPress={open} testID={testID}>
          {loc.t('send_message_to_patient')}
        </QvButton>
      )}
      <ActionSheet
        ref={sheet}
        title={loc.t('mobile_send_message_templates_title_choose_template')}
        options={[
          ...reminders.map((template) => toOption(getTitle(template), template)),
          toOption(loc.t('mobile_send_message_templates_blank_cta')),
        ]}
      />
    </>
  );
}
