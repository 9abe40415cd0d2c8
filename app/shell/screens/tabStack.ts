import { SECURITY_SETTINGS_SCREEN_KEY } from '@/auth/lock/screenKeys';
import { SCREEN_KEY_READ_QR } from '@/auth/screenKeys';
import { DAILY_REPORT_MODAL_SCREEN_KEY } from '@/features/calendar/dailyReport/screenKey';

import {
  QV_WRAPPED_STORIES_SCREEN_KEY,
  SCREEN_KEY_APPOINTMENT_DETAILS,
  SCREEN_KEY_APPOINTMENT_FORM,
  SCREEN_KEY_PATIENT_CREATE,
  SCREEN_KEY_PATIENT_DETAILS,
  SCREEN_KEY_PATIENTS_SELECTION,
  SCREEN_KEY_SCHEDULES,
  SCREEN_KEY_VOICEMAIL,
  SCREEN_VIDEO_SESSION_WEB_VIEW,
  TAB_NAVIGATOR,
} from '@/navigation/screenKeys';
import type { ScreenEntry } from './table';

/** The tab bar and every screen that opens above it. */
export const tabStack: ScreenEntry[] = [
  {
    key: TAB_NAVIGATOR,
    load: async () => (await import('../tabBar/NavigationFooter')).NavigationFooter,
  },
  { key: 'gallery' },
  {
    key: SCREEN_KEY_READ_QR,
    load: async () => (await import('@/auth/qrLogin/ReadQRScreen')).ReadQRScreen,
  },
  { key: 'PatientCheckInReport' },
  { key: 'PatientAnswersKey' },
  { key: SCREEN_KEY_PATIENTS_SELECTION },
  { key: SCREEN_KEY_PATIENT_DETAILS },
  { key: SCREEN_KEY_PATIENT_CREATE },
  { key: 'importContactsScreen', options: { presentation: 'modal' } },
  { key: 'patientsScreen_edit', options: { presentation: 'modal' } },
  { key: 'patientsScreen_editMedicalInfo' },
  { key: 'patientsScreen_suggested', options: { presentation: 'modal' } },
  { key: 'episodeDetail' },
  { key: 'SCREEN_KEY_OPINIONS' },
  {
    key: SECURITY_SETTINGS_SCREEN_KEY,
    load: async () => (await import('@/auth/lock/settings/SecuritySettings')).SecuritySettings,
  },
  { key: 'SCREEN_KEY_OPINION_REPORT' },
  { key: 'SCREEN_KEY_OPINION_REPLY' },
  { key: 'episodeCreate' },
  { key: SCREEN_KEY_APPOINTMENT_DETAILS },
  { key: SCREEN_KEY_APPOINTMENT_FORM },
  { key: SCREEN_KEY_VOICEMAIL },
  { key: 'feedback' },
  { key: 'liveAgent' },
  { key: SCREEN_KEY_SCHEDULES },
  { key: 'SCREEN_KEY_PAYMENTS' },
  { key: 'SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY' },
  { key: 'SCREEN_KEY_PAYMENTS_ONBOARDING_WEB_VIEW' },
  { key: 'referralProgramScreen' },
  { key: 'OnBoarding' },
  { key: 'scheduleAddressDetailsScreen' },
  { key: 'VIDEO_CONSULTATION_CHANNEL' },
  { key: 'PHONE_CONSULTATION_CHANNEL' },
  { key: 'CHAT_CONSULTATION_CHANNEL' },
  { key: SCREEN_VIDEO_SESSION_WEB_VIEW },
  { key: 'conversationScreen' },
  { key: 'conversationTemplates' },
  { key: 'conversationSendBookOnline' },
  { key: 'conversationSendAppointmentConfirmation' },
  { key: 'messagesEditCustomTemplate' },
  { key: 'messagesEditTemplateWithPreview' },
  { key: 'messageTemplateScreen' },
  { key: QV_WRAPPED_STORIES_SCREEN_KEY, options: { presentation: 'fullScreenModal' } },
  { key: 'aiAssistantModalScreen', options: { presentation: 'fullScreenModal' } },
  {
    key: DAILY_REPORT_MODAL_SCREEN_KEY,
    load: async () =>
      (await import('@/features/calendar/dailyReport/DailyReportModal')).DailyReportModal,
    options: { animation: 'slide_from_bottom' },
  },
  { key: 'aiAssistantSummaryScreen', options: { animation: 'slide_from_bottom' } },
  { key: 'SCREEN_KEY_NOTIFICATIONS_CENTER' },
  { key: 'SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT' },
];
