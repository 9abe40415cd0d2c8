/*
 * Holds the numeric codes of an appointment's status, payment, attendance and channel, with the
 * colours, icons and names that go with some of them. Each table numbers on its own, so a code
 * means nothing without its table: 1 is a cancelled status but a completed attendance.
 * handleStatus turns a status code into flags, so that callers need not compare codes themselves.
 */
import { loc, type TranslationKey } from './localisation';

export const APPOINTMENT_STATUS = {
  SCHEDULED: 0,
  CANCELED_BY_USER: 1,
  CANCELED_BY_PATIENT: 2,
  WAITING_FOR_CONFIRMATION: 3,
  CONFIRMED_BY_PATIENT: 4,
  SENT_TO_THIRD_PARTY: 5,
  CONFIRMED_BY_ADMIN: 6,
  CANCELED_BY_TECHNICAL_ISSUES: 7,
} as const;

export const APPOINTMENT_PAYMENT_STATUS = { PAID: 1, REFUNDED: 2, REFUNDED_FAILED: 3 } as const;

/**
 * PAID is 5 here but 1 in APPOINTMENT_PAYMENT_STATUS, so the two can't be exchanged.
 */
export const APPOINTMENT_ATTENDANCE = {
  GENERAL_UNDEFINED: 0,
  GENERAL_COMPLETED: 1,
  GENERAL_ABSENT: 2,
  CLINICS_WAITING: 3,
  CLINICS_PRESENT: 4,
  PAID: 5,
  CANCELED: 6,
} as const;

/** By attendance; a paid or cancelled one has no colour of its own. */
export const APPOINTMENT_ATTENDANCE_COLORS: Readonly<Record<number, string | undefined>> = {
  [APPOINTMENT_ATTENDANCE.GENERAL_UNDEFINED]: '#ffffff',
  [APPOINTMENT_ATTENDANCE.GENERAL_COMPLETED]: '#00b39b',
  [APPOINTMENT_ATTENDANCE.GENERAL_ABSENT]: '#e74c3c',
  [APPOINTMENT_ATTENDANCE.CLINICS_WAITING]: '#997800',
  [APPOINTMENT_ATTENDANCE.CLINICS_PRESENT]: '#627282',
};
/**
 * The same colour as CLINICS_PRESENT, so an appointment shown with it can't be told from a present
 * one by colour.
 */
export const DEFAULT_APPOINTMENT_STATUS_COLOR = '#627282';

/** Whether the patient came. */
export const ATTENDANCE_STATUS = {
  UNKNOWN: APPOINTMENT_ATTENDANCE.GENERAL_UNDEFINED,
  VISITED: APPOINTMENT_ATTENDANCE.GENERAL_COMPLETED,
  NOT_VISITED: APPOINTMENT_ATTENDANCE.GENERAL_ABSENT,
} as const;

/**
 * The numbers identify channels and don't rank them: CHANNEL_MAPPING starts with video, which is
 * 4.
 */
export const CHANNEL_MAPPING_KEYS = {
  phone: 1,
  customVideo: 2,
  pluginVideo: 3,
  video: 4,
  chat: 5,
} as const;

/**
 * The type parameter keeps the icon's literal type, where a plain string parameter would widen it.
 */
function channel<Icon extends string>(id: number, icon: Icon, nameKey: TranslationKey) {
  return {
    id,
    icon,
    // A getter, because the list is built when the module loads: a plain field would keep the
    // wording of that moment, even after a change of language. Spreading a channel into a new
    // object reads it once and loses this.
    get name() {
      return loc.t(nameKey);
    },
  };
}

/** The consultation channels in the order in which they are offered. */
export const CHANNEL_MAPPING = [
  channel(
    CHANNEL_MAPPING_KEYS.video,
    'media-video-consultation',
    'admin_booking_type_videoconsultation_selector_kelvora_system',
  ),
  channel(
    CHANNEL_MAPPING_KEYS.phone,
    'action-phone',
    'create_appointment_online_consultation_selector_phone',
  ),
  channel(
    CHANNEL_MAPPING_KEYS.chat,
    'content-bubble-chat',
    'create_appointment_online_consultation_selector_chat',
  ),
  channel(
    CHANNEL_MAPPING_KEYS.customVideo,
    'media-video-consultation',
    'admin_booking_type_videoconsultation_selector_own_system',
  ),
  channel(
    CHANNEL_MAPPING_KEYS.pluginVideo,
    'media-video-consultation',
    'admin_booking_type_videoconsultation_selector_other_system',
  ),
] as const;

/**
 * The flags can overlap: 3 sets both isNotificationSent and canConfirmManually, while 5 sets none.
 * Null, undefined and unknown codes match no name and leave each flag false. The comparison is
 * strict, so a code given as text matches nothing either.
 */
export function handleStatus(status?: number | null) {
  const isOneOf = (...names: (keyof typeof APPOINTMENT_STATUS)[]) =>
    names.some((name) => APPOINTMENT_STATUS[name] === status);
  return {
    isNotificationSent: isOneOf('WAITING_FOR_CONFIRMATION'),
    canConfirmManually: isOneOf('SCHEDULED', 'WAITING_FOR_CONFIRMATION'),
    isConfirmedByPatientOrDoctor: isOneOf('CONFIRMED_BY_PATIENT', 'CONFIRMED_BY_ADMIN'),
    isCanceled: isOneOf('CANCELED_BY_USER', 'CANCELED_BY_PATIENT', 'CANCELED_BY_TECHNICAL_ISSUES'),
  };
}
