/*
 * Carries out what a press on an alert does: openAlert records the press, then looks up the type
 * in a table of actions. An action opens a screen or a sheet, or tells the user to go on at a
 * computer. Types that have no entry in the table are recorded and nothing more happens.
 */
import { trackEvent } from '@/analytics';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { loc } from '@/core/localisation';
import { openScreenWithPush } from '@/navigation';
import { openRecord } from '@/navigation/openFromOutside';
import { SCREEN_KEY_APPOINTMENT_DETAILS } from '@/navigation/screens/appointments';
import { QV_WRAPPED_STORIES_SCREEN_KEY } from '@/navigation/screens/growth';
import { CONVERSATION_SCREEN_KEY } from '@/navigation/screens/messages';
import { SCREEN_KEY_PATIENT_DETAILS } from '@/navigation/screens/patients';
import { showAlert } from '@/platform/alert';
import type { AlertParams } from '@/store/alerts/types';

import type { AlertType } from './alertTexts';

/**
 * The title is left empty, and the one button has no handler of its own.
 */
const say = (text: string) => showAlert('', text, [{ text: loc.t('aceptar') }]);

const leaveToComputer = () =>
  say(loc.t('notifications_read_cancel_appointment_from_desktop_computer'));

function openAppointment({ eventId }: AlertParams) {
  // An alert without an eventId has no visit to open, so the user gets the message instead of a
  // screen.
  if (!eventId) return leaveToComputer();
  openRecord(SCREEN_KEY_APPOINTMENT_DETAILS, { appointmentId: eventId });
}

function openReminder({ reminderId }: AlertParams) {
  trackEvent('dappReminders', 'openAlert');
  // The id is turned into a number for the sheet.
  const payload = { id: Number(reminderId), shouldNavigateToCalendar: true };
  showBottomSheet({ sheetId: SHEETS_IDS.REMINDER, payload });
}

/** Transfers of patients are told, but there is nothing to open. */
const actions: Partial<Record<AlertType, (params: AlertParams) => void>> = {
  'new-event-alert': openAppointment,
  'event-confirmation-alert': openAppointment,
  'delete-event-alert': openAppointment,
  'reschedule-advance-appointment-event-alert': openAppointment,
  'cancel-event-alert': leaveToComputer,
  'reschedule-event-alert': leaveToComputer,
  'invitation-acepted-alert': () =>
    say(loc.t('notifications_manage_invitations_from_desktop_computer')),
  'patient-check-in': ({ patientId }) => openRecord(SCREEN_KEY_PATIENT_DETAILS, { patientId }),
  'new-patient-meesage': ({ patientId }) => openRecord(CONVERSATION_SCREEN_KEY, { patientId }),
  'wrap-of-the-year-alert': () => openScreenWithPush(QV_WRAPPED_STORIES_SCREEN_KEY),
  'reminder-alert': openReminder,
};

export function openAlert(type: AlertType, params: AlertParams | null) {
  // Comes before the lookup, so types without an action are counted too.
  trackEvent('notificationBell', 'selectNotification', { label: type });
  // Null params become an empty object, because the actions destructure what they get and would
  // throw on null. A 'new-event-alert' with null params thus ends in leaveToComputer.
  actions[type]?.(params ?? {});
}
