import type { ScreenKey } from '@/navigation/screens';

/**
 * What a link may open. Anyone can write one, so this list holds no navigator (that would lead
 * around the app lock), no screen of the lock and none that shows a web page.
 */
const openableScreens = [
  'calendarScreen',
  'patientsScreen_list',
  'conversationList',
  'alertsScreen_list',
  'settingsScreen_list',
  'patientsScreen_detail',
  'patientsScreen_create',
  'appointmentScreen_detail',
  'appointmentFormScreen',
  'schedulesScreen',
  'VOICEMAIL',
  'conversationScreen',
  'messageTemplateScreen',
  'episodeDetail',
  'feedback',
  'OnBoarding',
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
] as const satisfies ScreenKey[];

export const isOpenable = (route: string): route is (typeof openableScreens)[number] =>
  (openableScreens as readonly string[]).includes(route);
