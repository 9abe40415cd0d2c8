import {
  SCREEN_KEY_ALERTS,
  SCREEN_KEY_APPOINTMENT_DETAILS,
  SCREEN_KEY_APPOINTMENT_FORM,
  SCREEN_KEY_CALENDAR,
  SCREEN_KEY_CONVERSATION_LIST,
  SCREEN_KEY_PATIENT_CREATE,
  SCREEN_KEY_PATIENT_DETAILS,
  SCREEN_KEY_PATIENTS_LIST,
  SCREEN_KEY_SCHEDULES,
  SCREEN_KEY_SETTINGS,
  SCREEN_KEY_VOICEMAIL,
} from '@/navigation/screenKeys';

/**
 * What a link may open. Anyone can write one, so this list holds no navigator (that would lead
 * around the app lock), no screen of the lock and none that shows a web page.
 */
export const openableScreens = [
  SCREEN_KEY_CALENDAR,
  SCREEN_KEY_PATIENTS_LIST,
  SCREEN_KEY_CONVERSATION_LIST,
  SCREEN_KEY_ALERTS,
  SCREEN_KEY_SETTINGS,
  SCREEN_KEY_PATIENT_DETAILS,
  SCREEN_KEY_PATIENT_CREATE,
  SCREEN_KEY_APPOINTMENT_DETAILS,
  SCREEN_KEY_APPOINTMENT_FORM,
  SCREEN_KEY_SCHEDULES,
  SCREEN_KEY_VOICEMAIL,
  'conversationScreen',
  'episodeDetail',
  'feedback',
  'OnBoarding',
  'PatientAnswersKey',
  'PatientCheckInReport',
  'referralProgramScreen',
  'replyTimeScreen',
  'scheduleAddressDetailsScreen',
  'SCREEN_KEY_NOTIFICATIONS_CENTER',
  'SCREEN_KEY_OPINIONS',
  'SCREEN_KEY_PAYMENTS',
  'CHAT_CONSULTATION_CHANNEL',
  'PHONE_CONSULTATION_CHANNEL',
  'VIDEO_CONSULTATION_CHANNEL',
];
