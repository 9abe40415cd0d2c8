/*
 * Turns the content of an opened push message into a screen, a bottom sheet or the daily report.
 * openMessage looks the type up in a table of small functions, and each takes from the content the
 * id that it needs. Where a needed id is absent, nothing opens.
 */
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { openFromOutside, openRecord } from '@/navigation/openFromOutside';
import { SCREEN_KEY_ALERTS, SCREEN_KEY_OPINIONS } from '@/navigation/screens/account';
import { SCREEN_KEY_APPOINTMENT_DETAILS } from '@/navigation/screens/appointments';
import { CONVERSATION_SCREEN_KEY } from '@/navigation/screens/messages';
import {
  SCREEN_KEY_PATIENT_DETAILS,
  SCREEN_KEY_PATIENTS_SELECTION,
} from '@/navigation/screens/patients';
import { SCREEN_KEY_SCHEDULES } from '@/navigation/screens/schedules';

import type { PushContent } from './readMessage';

/**
 * The void result lets the async openDailyReport stand in the table beside the others; nobody
 * waits for it.
 */
type Open = (content: PushContent) => void;

const openPatient: Open = ({ patientId }) => {
  if (patientId) openRecord(SCREEN_KEY_PATIENT_DETAILS, { patientId });
};

const openAppointment: Open = ({ eventId }) => {
  // The message calls it eventId, the screen appointmentId: eventId '7' opens the visit with
  // appointmentId 7.
  if (eventId) openRecord(SCREEN_KEY_APPOINTMENT_DETAILS, { appointmentId: eventId });
};

const openAlerts: Open = () => openFromOutside(SCREEN_KEY_ALERTS);

const openReminder: Open = ({ reminderId }) => {
  const id = Number(reminderId);
  // Number makes '12' into 12, and a missing id into NaN, which stops here just as 0 does.
  if (!id) return;
  showBottomSheet({
    sheetId: SHEETS_IDS.REMINDER,
    payload: { id, shouldNavigateToCalendar: true },
  });
};

async function openDailyReport() {
  const { navigateToDailyReport } = await import(
    '@/features/calendar/dailyReport/navigateToDailyReport'
  );
  navigateToDailyReport();
}

/** What an opened message leads to. Types that aren't named here only bring the app to the front. */
const routes: Record<string, Open | undefined> = {
  'go-to-patient': openPatient,
  'patient-check-in': openPatient,
  'go-to-appointment': openAppointment,
  'new-event-alert': openAppointment,
  'reschedule-event-alert': openAppointment,
  'event-confirmation-alert': openAppointment,
  'reschedule-advance-appointment-event-alert': openAppointment,
  'go-to-alerts': openAlerts,
  'invitation-acepted-alert': openAlerts,
  'cancel-event-alert': openAlerts,
  'reminder-alert': openReminder,
  'appointment-daily-report-doctor': openDailyReport,
  'phone-contact-import-finished-alert': () => openFromOutside(SCREEN_KEY_PATIENTS_SELECTION),
  'new-opinion-notify-doctor': () => openFromOutside(SCREEN_KEY_OPINIONS),
  'enable-calendar-doctor': () => openFromOutside(SCREEN_KEY_SCHEDULES),
};

/** A patient's message comes first, whatever its type. */
export function openMessage(content: PushContent) {
  const { type, patientId, sender } = content;
  if (patientId && sender === 'patient') openRecord(CONVERSATION_SCREEN_KEY, { patientId });
  // Looks at own keys only, so a type such as 'toString' doesn't reach what objects inherit. A
  // message without a type becomes 'undefined', which has no route either. This also runs after a
  // conversation was opened above.
  if (Object.hasOwn(routes, String(type))) routes[String(type)]?.(content);
}
