/*
 * Turns the params of an alert into a line of HTML, by a table with one function per type. Most of
 * these functions pass their values through fill, which escapes them and then looks up the
 * translation; getVisit prepares the patient, date and hours for those about visits. The keys of
 * the table also define AlertType, so a type is added by adding its text. A string from outside
 * has to pass isAlertType before it may index the table.
 */
import { format, HOUR_24_MINUTE_FORMAT, LONG_DATE_NO_YEAR_FORMAT } from '@/core/dates';
import { dayjs } from '@/core/dates/dayjs';
import { loc, type TranslationKey } from '@/core/localisation';
import type { AlertParams } from '@/store/alerts/types';

const CANCELLED_BY_USER = 1;

const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
/**
 * Null and undefined become an empty text, so a missing value never reads as "undefined". All
 * signs are replaced in a single pass, so the & of a fresh &lt; isn't escaped again: "<b>" gives
 * "&lt;b&gt;".
 */
const asHtml = (value: unknown) =>
  String(value ?? '').replace(/[&<>"]/g, (sign) => signs[sign] ?? sign);

/** The texts are HTML: what they are filled with must stay a text within it. */
function fill(key: TranslationKey, values: Record<string, unknown>) {
  // Only the values are escaped. The translation keeps its own markup, such as <strong>.
  const safe = Object.entries(values).map(([name, value]) => [name, asHtml(value)]);
  return loc.t(key, Object.fromEntries(safe));
}

/**
 * Reading and writing both in UTC keeps the hour as sent when the time has no offset:
 * '2026-12-24T10:00:00' gives 10:00 in whatever zone the phone is.
 */
const hour = (time: string) => dayjs.utc(time).format(HOUR_24_MINUTE_FORMAT);

/**
 * Without a start there is neither date nor hours, and fill turns both into empty texts. Without
 * an end the range is the start alone: 10:00 and 10:30 give "10:00-10:30", 10:00 by itself gives
 * "10:00".
 */
function getVisit({ patientName, eventStartDateTime: start, eventEndDateTime: end }: AlertParams) {
  return {
    patient: patientName,
    date: start && format(start, 'DD MMM YYYY'),
    hoursRange: start && [start, end].flatMap((time) => (time ? [hour(time)] : [])).join('-'),
  };
}

/** Who of the practice did it is named; patients' own doings read differently. */
const tellVisit =
  (key: 'alert_cancelled' | 'alert_new' | 'alert_rescheduled') =>
  (params: AlertParams, user = params.createdByUserName) => {
    const visit = getVisit(params);
    // With nobody to name, the key is used as it is; otherwise the suffix below picks the variant
    // that takes a User.
    if (user === null || user === undefined) return fill(key, visit);
    return fill(`${key}_by_doctor_or_secretary`, { ...visit, User: user });
  };

/**
 * Decides whom to name and leaves the wording to tellVisit. Status 1 with an empty
 * cancelledByUserName falls back to doctorName. With status 2 the user is null, so the plain
 * alert_cancelled is told even if cancelledByUserName is filled.
 */
function tellCancellation(params: AlertParams) {
  const { eventStatus, cancelledByUserName, doctorName } = params;
  // Number lets the status arrive as 1 or as '1'.
  const isByPractice = Number(eventStatus) === CANCELLED_BY_USER;
  const user = isByPractice ? cancelledByUserName || doctorName : null;
  // The name overwrites createdByUserName, which tellVisit reads as its default user. Without
  // this, whoever created the visit would be named as the one who cancelled it.
  return tellVisit('alert_cancelled')({ ...params, createdByUserName: user });
}

function tellReminder({ title, startDateTime, patientName }: AlertParams) {
  const reminder = fill('insights_center_notification_reminders_title_date_time', {
    reminderName: title,
    day: startDateTime && format(startDateTime, LONG_DATE_NO_YEAR_FORMAT),
    time: startDateTime && format(startDateTime, HOUR_24_MINUTE_FORMAT),
  });
  // The patient is optional in a reminder; without one the first sentence stands alone.
  if (!patientName) return reminder;
  return `${reminder} ${fill('insights_center_notification_reminders_linked_patient ', { patientName })}`;
}

/** What each type of alert says, as HTML. */
export const alertTexts = {
  'new-event-alert': tellVisit('alert_new'),
  'reschedule-event-alert': tellVisit('alert_rescheduled'),
  'cancel-event-alert': tellCancellation,
  'reminder-alert': tellReminder,
  'delete-event-alert': (params) =>
    fill('delete_event_alert_mobile', {
      patientName: params.patientName,
      eventStartDateTime: getVisit(params).date,
    }),
  'event-confirmation-alert': (params) => fill('alert_confirmed', getVisit(params)),
  'patient-check-in': (params) => {
    const { patient, date, hoursRange } = getVisit(params);
    // The names of the values belong to the translation key: this one takes PatientName, Date and
    // Hour, where alert_advance_appointment takes patient, date and hour.
    const values = { PatientName: patient, Date: date, Hour: hoursRange };
    return fill('checkin_bell_notification_alert_patient_added_more_details', values);
  },
  'reschedule-advance-appointment-event-alert': (params) => {
    const { patient, date, hoursRange } = getVisit(params);
    return fill('alert_advance_appointment', { patient, date, hour: hoursRange });
  },
  'new-patient-meesage': ({ patientName }) =>
    fill('alert_patient_writes_you_a_message', { patient: patientName }),
  'invitation-acepted-alert': ({ invitedUsername }) =>
    fill('han_aceptado_su_invitacion_username', { username: invitedUsername }),
  'wrap-of-the-year-alert': () => loc.t('doctor_app_notification_wrapped_2023_header'),
  'patient-owner-changed-receiver': ({ userSenderName, patientName }) =>
    fill('insights_center_notifications_request_data_controll_transfer_from_app', {
      UserName: userSenderName,
      PatientName: patientName,
    }),
  'batch-owner-changed-receiver': ({ userSenderName, patientAffected }) =>
    fill('insights_center_notifications_request_data_controll_bulk_transfer_from_app', {
      UserName: userSenderName,
      Number: patientAffected,
    }),
  'patient-owner-rejected-sender': ({ userReceiverName, patientName }) =>
    fill('insights_center_notifications_data_controll_transfer_to_doctor_rejected_sing', {
      DoctorName: userReceiverName,
      PatientName: patientName,
    }),
  'batch-owner-rejected-sender': ({ userReceiverName }) =>
    fill('insights_center_notifications_bulk_data_controll_transfer_to_doctor_rejected_app', {
      DoctorName: userReceiverName,
    }),
  'patient-owner-committed-sender': ({ userReceiverName, patientName }) =>
    fill('insights_center_notifications_data_controll_transfer_accepted_sing_mobile', {
      FacilityName: userReceiverName,
      PatientName: patientName,
    }),
  'batch-owner-committed-sender': ({ userReceiverName, patientAffected }) =>
    fill('insights_center_notifications_data_controll_transfer_to_doctor_accepted_app', {
      DoctorName: userReceiverName,
      Number: patientAffected,
    }),
} satisfies Record<string, (params: AlertParams) => string>;

/** The types that the list shows; others stay away. */
export type AlertType = keyof typeof alertTexts;

/**
 * Own keys alone count, so 'toString', which each object inherits, is not taken for a type as it
 * would be with "in".
 */
export const isAlertType = (type: string): type is AlertType => Object.hasOwn(alertTexts, type);
