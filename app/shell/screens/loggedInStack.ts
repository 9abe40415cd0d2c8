/*
 * Maps the keys of screens that cover the app during a session to functions that import them on
 * demand, so that a screen's code is fetched only when its load is called. Some rows add newFor,
 * the name of the parameter that tells one subject from another, or options for how the screen is
 * presented. Because the table is checked with satisfies, its type keeps the exact keys, and
 * screens.test.ts relies on them to prove that each screen key stands in one table.
 */
import { TUTORIAL_SCREEN_KEY } from '@/navigation/screens/growth';
import { MESSAGE_SETTINGS_STACK, SCREEN_KEY_REPLY_TIME } from '@/navigation/screens/messages';
import { SCREEN_KEY_PATIENT_DATA_EDIT_SECTION } from '@/navigation/screens/patients';
import { AI_ASSISTANT_RECORDER_SCREEN_KEY } from '@/navigation/screens/records';
import {
  SCREEN_KEY_SCHEDULE_ADDRESS_EDIT,
  SCREEN_KEY_SCHEDULE_EXCEPTION_ADD,
  SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL,
  SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT,
  SCREEN_KEY_WORK_PERIODS_EDIT,
} from '@/navigation/screens/schedules';
import {
  REMOVE_SECURITY_SCREEN_KEY,
  RESET_PIN_STACK,
  SECURITY_ACTIVATION_MODAL_STACK,
  SECURITY_ACTIVATION_SETTINGS_STACK,
} from '@/navigation/screens/security';
import {
  CLINIC_SELECT_DOCTOR_SCREEN,
  SELECT_DOCTOR_SCREEN,
  STACK_MAIN,
} from '@/navigation/screens/shell';

import type { ScreenTable } from './table';

/** Flows that cover the whole app while someone is signed in; the first one shows the tab stack. */
export const loggedInStack = {
  [STACK_MAIN]: { load: async () => (await import('../loggedIn/TabStack')).TabStack },
  [SECURITY_ACTIVATION_MODAL_STACK]: {
    // Comes from the same module as the settings variant below, so whichever is opened first loads
    // the code for both.
    load: async () =>
      (await import('@/auth/lock/activation/activationStacks')).SecurityActivationModalStack,
  },
  [RESET_PIN_STACK]: {
    load: async () => (await import('@/auth/lock/settings/ResetPinStack')).ResetPinStack,
  },
  [SECURITY_ACTIVATION_SETTINGS_STACK]: {
    load: async () =>
      (await import('@/auth/lock/activation/activationStacks')).SecurityActivationSettingsStack,
  },
  [REMOVE_SECURITY_SCREEN_KEY]: {
    load: async () => (await import('@/auth/lock/settings/RemoveSecurity')).RemoveSecurity,
  },
  [SELECT_DOCTOR_SCREEN]: {
    load: async () =>
      (await import('@/auth/doctorChoice/SecretaryChooseDoctorScreen')).SecretaryChooseDoctorScreen,
  },
  [CLINIC_SELECT_DOCTOR_SCREEN]: {
    load: async () =>
      (await import('@/auth/doctorChoice/ClinicChooseDoctorScreen')).ClinicChooseDoctorScreen,
  },
  [MESSAGE_SETTINGS_STACK]: {
    load: async () => (await import('../loggedIn/MessageSettingsStack')).MessageSettingsStack,
  },
  [SCREEN_KEY_REPLY_TIME]: {
    // The module also exports MessagesProfile, which messageSettingsStack.ts loads under a key of
    // its own.
    load: async () =>
      (await import('@/features/templates/settings/ReplyTimeScreen')).ReplyTimeScreen,
  },
  [SCREEN_KEY_SCHEDULE_ADDRESS_EDIT]: {
    // With scheduleId 3 open, a request for scheduleId 4 calls for a new screen, so that edits
    // begun for one schedule don't end up in the other.
    load: async () =>
      (await import('@/features/schedules/address/ScheduleAddressEditScreen'))
        .ScheduleAddressEditScreen,
    newFor: 'scheduleId',
  },
  [SCREEN_KEY_WORK_PERIODS_EDIT]: {
    load: async () =>
      (await import('@/features/schedules/week/WorkPeriodsEditScreen')).WorkPeriodsEditScreen,
    newFor: 'scheduleId',
  },
  [SCREEN_KEY_SCHEDULE_EXCEPTION_ADD]: {
    // An exception is added to one schedule, so what was filled in belongs to that scheduleId
    // alone.
    load: async () =>
      (await import('@/features/schedules/exceptions/ScheduleExceptionAdd')).ScheduleExceptionAdd,
    newFor: 'scheduleId',
  },
  [SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL]: {
    load: async () =>
      (await import('@/features/schedules/exceptions/ScheduleExceptionDetail'))
        .ScheduleExceptionDetail,
    options: { animation: 'default', gestureEnabled: true },
  },
  [SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT]: {
    load: async () =>
      (await import('@/features/schedules/exceptions/ScheduleExceptionEdit')).ScheduleExceptionEdit,
  },
  [SCREEN_KEY_PATIENT_DATA_EDIT_SECTION]: {
    // A half-edited section holds one patient's data and must not be shown for the next patientId.
    load: async () => (await import('@/features/patients/page/data/EditSection')).EditSection,
    newFor: 'patientId',
  },
  [AI_ASSISTANT_RECORDER_SCREEN_KEY]: {
    load: async () =>
      (await import('@/features/records/aiNotes/AIAssistantRecorder')).AIAssistantRecorder,
  },
  [TUTORIAL_SCREEN_KEY]: {
    load: async () => (await import('@/features/tutorial/Tutorial')).Tutorial,
  },
} satisfies ScreenTable;
