/*
 * Maps the tab bar and the screens above it to functions that import their code on demand, each
 * returning one named component of the module. A row may add newFor, the parameters that tell one
 * subject from another, so that state kept for one patient or visit isn't reused for the next, and
 * options for its presentation. The keys keep their exact types through satisfies:
 * messageSettingsStack.ts picks two rows by key, and screens.test.ts fails when a key also stands
 * in another of the tables that it compares.
 */
import {
  LIVE_AGENT_SCREEN_KEY,
  SCREEN_KEY_FEEDBACK,
  SCREEN_KEY_NOTIFICATIONS_CENTER,
  SCREEN_KEY_OPINION_REPLY,
  SCREEN_KEY_OPINION_REPORT,
  SCREEN_KEY_OPINIONS,
  SCREEN_KEY_PAYMENTS,
  SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY,
  SCREEN_KEY_PAYMENTS_ONBOARDING_WEB_VIEW,
  SCREEN_KEY_VOICEMAIL,
} from '@/navigation/screens/account';
import {
  SCREEN_KEY_APPOINTMENT_DETAILS,
  SCREEN_KEY_APPOINTMENT_FORM,
  SCREEN_VIDEO_SESSION_WEB_VIEW,
} from '@/navigation/screens/appointments';
import {
  QV_WRAPPED_STORIES_SCREEN_KEY,
  SCREEN_KEY_ON_BOARDING,
  SCREEN_KEY_REFERRAL_PROGRAM,
} from '@/navigation/screens/growth';
import {
  CONVERSATION_SCREEN_KEY,
  CONVERSATION_SEND_APPOINTMENT_CONFIRMATION,
  CONVERSATION_SEND_BOOK_ONLINE,
  CONVERSATION_TEMPLATES,
  MESSAGE_TEMPLATE_SCREEN_KEY,
  MESSAGES_EDIT_CUSTOM_TEMPLATE,
  MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW,
} from '@/navigation/screens/messages';
import {
  SCREEN_KEY_CHECKIN_REPORT,
  SCREEN_KEY_EDIT_MEDICAL_INFO,
  SCREEN_KEY_GALLERY,
  SCREEN_KEY_IMPORT_CONTACTS,
  SCREEN_KEY_PATIENT_ANSWERS,
  SCREEN_KEY_PATIENT_CREATE,
  SCREEN_KEY_PATIENT_DETAILS,
  SCREEN_KEY_PATIENT_EDIT,
  SCREEN_KEY_PATIENTS_SELECTION,
  SCREEN_KEY_PATIENTS_SUGGESTED,
} from '@/navigation/screens/patients';
import {
  AI_ASSISTANT_MODAL_SCREEN_KEY,
  AI_ASSISTANT_SUMMARY_SCREEN_KEY,
  SCREEN_KEY_EPISODE_CREATE,
  SCREEN_KEY_EPISODE_DETAIL,
} from '@/navigation/screens/records';
import {
  SCHEDULE_ADDRESS_DETAILS,
  SCREEN_KEY_CHAT_CONSULTATION_CHANNEL,
  SCREEN_KEY_PHONE_CONSULTATION_CHANNEL,
  SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT,
  SCREEN_KEY_SCHEDULES,
  SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL,
} from '@/navigation/screens/schedules';
import { SECURITY_SETTINGS_SCREEN_KEY } from '@/navigation/screens/security';
import {
  DAILY_REPORT_MODAL_SCREEN_KEY,
  SCREEN_KEY_READ_QR,
  TAB_NAVIGATOR,
} from '@/navigation/screens/shell';

import { covering, type ScreenTable } from './table';

/** The tab bar and every screen that opens above it. */
export const tabStack = {
  [TAB_NAVIGATOR]: {
    // preloadFirstScreens imports the same module at launch when a refresh token is stored, so the
    // tab bar's code is on its way before this row asks for it.
    load: async () => (await import('../tabBar/NavigationFooter')).NavigationFooter,
  },
  [SCREEN_KEY_READ_QR]: {
    load: async () => (await import('@/auth/qrLogin/ReadQRScreen')).ReadQRScreen,
  },
  [SECURITY_SETTINGS_SCREEN_KEY]: {
    load: async () => (await import('@/auth/lock/settings/SecuritySettings')).SecuritySettings,
  },
  [DAILY_REPORT_MODAL_SCREEN_KEY]: {
    load: async () =>
      (await import('@/features/calendar/dailyReport/DailyReportModal')).DailyReportModal,
    options: { animation: 'slide_from_bottom' },
  },

  [SCREEN_KEY_APPOINTMENT_DETAILS]: {
    // Push messages about a visit lead here, with their eventId passed as appointmentId. Visit 7
    // followed by visit 8 counts as two subjects, so details of the first don't stay under the
    // second.
    load: async () =>
      (await import('@/features/appointments/details/AppointmentDetails')).AppointmentDetails,
    newFor: 'appointmentId',
  },
  [SCREEN_KEY_APPOINTMENT_FORM]: {
    load: async () =>
      (await import('@/features/appointments/form/AppointmentForm')).AppointmentForm,
  },
  [SCREEN_VIDEO_SESSION_WEB_VIEW]: {
    // A video session belongs to one visit, and here the parameter is called eventId, not
    // appointmentId as in the details above.
    load: async () =>
      (await import('@/features/appointments/videoSession/VideoSessionWebView'))
        .VideoSessionWebView,
    newFor: 'eventId',
  },

  [SCREEN_KEY_PATIENTS_SELECTION]: {
    // Also opened by the message that an import of phone contacts has finished.
    load: async () => (await import('@/features/patients/list/PatientList')).PatientList,
  },
  [SCREEN_KEY_PATIENT_DETAILS]: {
    // The messages 'go-to-patient' and 'patient-check-in' open this page, possibly while another
    // patient's is showing; patientId keeps the two apart.
    load: async () => (await import('@/features/patients/page/PatientPage')).PatientPage,
    newFor: 'patientId',
  },
  [SCREEN_KEY_PATIENT_CREATE]: {
    // The same component as for editing below. Creating has no patient yet, so there is no
    // parameter to tell two forms apart.
    load: async () =>
      (await import('@/features/patients/form/PatientEditCreate')).PatientEditCreate,
  },
  [SCREEN_KEY_PATIENT_EDIT]: {
    // Here the form belongs to an existing patient, and what was typed for patientId 12 must not
    // be carried over to patientId 13.
    load: async () =>
      (await import('@/features/patients/form/PatientEditCreate')).PatientEditCreate,
    newFor: 'patientId',
    options: { animation: 'slide_from_bottom' },
  },
  [SCREEN_KEY_PATIENTS_SUGGESTED]: {
    load: async () =>
      (await import('@/features/patients/form/PatientsSuggested')).PatientsSuggested,
    options: { animation: 'slide_from_bottom' },
  },
  [SCREEN_KEY_EDIT_MEDICAL_INFO]: {
    // Like the patient form, it holds unsaved input about one patient, hence the same parameter.
    load: async () =>
      (await import('@/features/patients/page/medicalInfo/EditMedicalInfo')).EditMedicalInfo,
    newFor: 'patientId',
  },
  [SCREEN_KEY_IMPORT_CONTACTS]: {
    load: async () =>
      (await import('@/features/patients/importContacts/ImportContacts')).ImportContacts,
    options: { animation: 'slide_from_bottom' },
  },
  [SCREEN_KEY_GALLERY]: {
    load: async () => (await import('@/features/patients/page/gallery/Gallery')).Gallery,
    newFor: 'patientId',
  },
  [SCREEN_KEY_CHECKIN_REPORT]: {
    // Goes by the check-in and not by the patient: two check-ins of one patient are two reports.
    load: async () =>
      (await import('@/features/patients/page/visitAnswers/CheckInReport')).CheckInReport,
    newFor: 'checkinId',
  },
  [SCREEN_KEY_PATIENT_ANSWERS]: {
    load: async () =>
      (await import('@/features/patients/page/visitAnswers/BookingAnswers')).BookingAnswers,
  },

  [SCREEN_KEY_EPISODE_CREATE]: {
    // One parameter isn't enough to tell two drafts apart. Patient 12 with eventId 7 and patient
    // 12 with eventId 8 share the patientId, yet notes for the one visit don't belong in the
    // other.
    load: async () => (await import('@/features/records/editor/EpisodeEditor')).EpisodeEditor,
    newFor: ['patientId', 'ehrId', 'eventId'],
  },
  [SCREEN_KEY_EPISODE_DETAIL]: {
    // A patient can have several episodes, so the episode itself is the subject here.
    load: async () => (await import('@/features/records/reading/EpisodeDetails')).EpisodeDetails,
    newFor: 'episodeId',
  },
  [AI_ASSISTANT_MODAL_SCREEN_KEY]: {
    // Takes its presentation from the shared covering options, as the stories at the end of this
    // table do; changing them in table.ts affects both.
    load: async () =>
      (await import('@/features/records/aiNotes/introduction/AIAssistantModal')).AIAssistantModal,
    options: covering,
  },
  [AI_ASSISTANT_SUMMARY_SCREEN_KEY]: {
    // The summary belongs to one episode, so a summary for another episodeId starts afresh.
    load: async () =>
      (await import('@/features/records/aiNotes/summary/AIAssistantSummary')).AIAssistantSummary,
    newFor: 'episodeId',
    options: { animation: 'slide_from_bottom' },
  },

  [CONVERSATION_SCREEN_KEY]: {
    // A message sent by a patient opens this screen whatever its type. It may arrive while another
    // conversation is open, and a text begun for one patient must not appear in the other's.
    load: async () =>
      (await import('@/features/chat/conversation/ConversationScreen')).ConversationScreen,
    newFor: 'patientId',
  },
  [CONVERSATION_TEMPLATES]: {
    load: async () =>
      (await import('@/features/templates/lists/ConversationTemplates')).ConversationTemplates,
  },
  [CONVERSATION_SEND_BOOK_ONLINE]: {
    // Prepares something to send to one patient, so the choices made go with that patientId. The
    // appointment confirmation below follows the same rule.
    load: async () =>
      (await import('@/features/templates/reminders/ConversationSendBookOnline'))
        .ConversationSendBookOnline,
    newFor: 'patientId',
  },
  [CONVERSATION_SEND_APPOINTMENT_CONFIRMATION]: {
    load: async () =>
      (await import('@/features/templates/reminders/ConversationSendAppointmentConfirmation'))
        .ConversationSendAppointmentConfirmation,
    newFor: 'patientId',
  },
  [MESSAGES_EDIT_CUSTOM_TEMPLATE]: {
    // This row and the next also serve messageSettingsStack.ts, which refers to these very
    // objects. Removing or renaming either key breaks that table at compile time.
    load: async () =>
      (await import('@/features/templates/editors/MessagesEditCustomTemplate'))
        .MessagesEditCustomTemplate,
    newFor: 'id',
  },
  [MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW]: {
    // The kind of template is the subject here, named by backendType, while the custom editor
    // above goes by the template's id.
    load: async () =>
      (await import('@/features/templates/editors/MessagesEditTemplateWithPreview'))
        .MessagesEditTemplateWithPreview,
    newFor: 'backendType',
  },
  [MESSAGE_TEMPLATE_SCREEN_KEY]: {
    load: async () =>
      (await import('@/features/templates/editors/MessageTemplateScreen')).MessageTemplateScreen,
    newFor: 'id',
  },

  [SCREEN_KEY_SCHEDULES]: {
    // The message 'enable-calendar-doctor' leads to this list.
    load: async () => (await import('@/features/schedules/list/SchedulesScreen')).SchedulesScreen,
  },
  [SCHEDULE_ADDRESS_DETAILS]: {
    // This screen, the booking editor and the three consultation channels below each belong to one
    // schedule. Moving from scheduleId 3 to scheduleId 4 therefore calls for a new screen, and
    // settings changed for the first aren't offered for the second.
    load: async () =>
      (await import('@/features/schedules/details/ScheduleAddressDetails')).ScheduleAddressDetails,
    newFor: 'scheduleId',
  },
  [SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT]: {
    load: async () =>
      (await import('@/features/schedules/booking/ScheduleOnlineBookingEdit'))
        .ScheduleOnlineBookingEdit,
    newFor: 'scheduleId',
  },
  [SCREEN_KEY_PHONE_CONSULTATION_CHANNEL]: {
    load: async () =>
      (await import('@/features/schedules/channels/PhoneConsultationChannel'))
        .PhoneConsultationChannel,
    newFor: 'scheduleId',
  },
  [SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL]: {
    load: async () =>
      (await import('@/features/schedules/channels/VideoConsultationChannel'))
        .VideoConsultationChannel,
    newFor: 'scheduleId',
  },
  [SCREEN_KEY_CHAT_CONSULTATION_CHANNEL]: {
    load: async () =>
      (await import('@/features/schedules/channels/ChatConsultationChannel'))
        .ChatConsultationChannel,
    newFor: 'scheduleId',
  },

  [SCREEN_KEY_NOTIFICATIONS_CENTER]: {
    load: async () => (await import('@/features/alerts/NotificationsCenter')).NotificationsCenter,
  },
  [SCREEN_KEY_OPINIONS]: {
    // The message 'new-opinion-notify-doctor' leads to this list; replying and reporting have
    // their own screens below.
    load: async () => (await import('@/features/reviews/ReviewsScreen')).ReviewsScreen,
  },
  [SCREEN_KEY_OPINION_REPLY]: {
    // A reply is written to one opinion, so a draft for opinionId 5 must not turn up under
    // opinionId 6. The report below keeps to the same rule.
    load: async () => (await import('@/features/reviews/ReplyScreen')).ReplyScreen,
    newFor: 'opinionId',
  },
  [SCREEN_KEY_OPINION_REPORT]: {
    load: async () => (await import('@/features/reviews/ReportScreen')).ReportScreen,
    newFor: 'opinionId',
  },

  [SCREEN_KEY_PAYMENTS]: {
    load: async () => (await import('@/features/account/payments/PaymentsScreen')).PaymentsScreen,
  },
  [SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY]: {
    load: async () =>
      (await import('@/features/account/payments/PaymentsOnboardingEntry')).PaymentsOnboardingEntry,
  },
  [SCREEN_KEY_PAYMENTS_ONBOARDING_WEB_VIEW]: {
    load: async () =>
      (await import('@/features/account/payments/PaymentsOnboardingPage')).PaymentsOnboardingPage,
  },
  [SCREEN_KEY_FEEDBACK]: {
    load: async () => (await import('@/features/account/support/FeedbackScreen')).FeedbackScreen,
  },
  [SCREEN_KEY_VOICEMAIL]: {
    load: async () => (await import('@/features/account/support/VoicemailScreen')).VoicemailScreen,
  },
  [LIVE_AGENT_SCREEN_KEY]: {
    load: async () => (await import('@/features/account/support/LiveAgentScreen')).LiveAgentScreen,
  },

  [SCREEN_KEY_ON_BOARDING]: {
    load: async () => (await import('@/features/startGuide/ChecklistScreen')).ChecklistScreen,
  },
  [SCREEN_KEY_REFERRAL_PROGRAM]: {
    load: async () => (await import('@/features/referral/ReferralProgram')).ReferralProgram,
  },
  [QV_WRAPPED_STORIES_SCREEN_KEY]: {
    load: async () => (await import('@/features/stories/QvWrappedStories')).QvWrappedStories,
    options: covering,
  },
} satisfies ScreenTable;
