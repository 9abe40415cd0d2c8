import {
  REMOVE_SECURITY_SCREEN_KEY,
  RESET_PIN_STACK,
  SECURITY_ACTIVATION_MODAL_STACK,
  SECURITY_ACTIVATION_SETTINGS_STACK,
} from '@/auth/lock/screenKeys';
import {
  CLINIC_SELECT_DOCTOR_SCREEN,
  MESSAGE_SETTINGS_STACK,
  SELECT_DOCTOR_SCREEN,
  STACK_MAIN,
} from '@/navigation/screenKeys';
import type { ScreenEntry } from './table';

/** Flows that cover the whole app while someone is signed in; the first one shows the tab stack. */
export const loggedInStack: ScreenEntry[] = [
  { key: STACK_MAIN, load: async () => (await import('../loggedIn/TabStack')).TabStack },
  {
    key: SECURITY_ACTIVATION_MODAL_STACK,
    load: async () =>
      (await import('@/auth/lock/activation/SecurityActivationModalStack'))
        .SecurityActivationModalStack,
  },
  {
    key: RESET_PIN_STACK,
    load: async () => (await import('@/auth/lock/settings/ResetPinStack')).ResetPinStack,
  },
  {
    key: SECURITY_ACTIVATION_SETTINGS_STACK,
    load: async () =>
      (await import('@/auth/lock/settings/SecurityActivationSettingsStack'))
        .SecurityActivationSettingsStack,
  },
  {
    key: REMOVE_SECURITY_SCREEN_KEY,
    load: async () => (await import('@/auth/lock/settings/RemoveSecurity')).RemoveSecurity,
  },
  { key: MESSAGE_SETTINGS_STACK },
  { key: 'replyTimeScreen' },
  {
    key: SELECT_DOCTOR_SCREEN,
    load: async () =>
      (await import('@/auth/doctorChoice/SecretaryChooseDoctorScreen')).SecretaryChooseDoctorScreen,
  },
  {
    key: CLINIC_SELECT_DOCTOR_SCREEN,
    load: async () =>
      (await import('@/auth/doctorChoice/ClinicChooseDoctorScreen')).ClinicChooseDoctorScreen,
  },
  { key: 'scheduleAddressEditScreen' },
  { key: 'workPeriodsEditScreen' },
  { key: 'SCREEN_KEY_SCHEDULE_EXCEPTION_ADD' },
  { key: 'SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL', options: { presentation: 'card' } },
  { key: 'SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT', options: { presentation: 'containedModal' } },
  { key: 'PATIENT_DATA_EDIT_SECTION' },
  { key: 'tutorial', options: { presentation: 'fullScreenModal' } },
  { key: 'aiAssistantRecorderScreen' },
];
