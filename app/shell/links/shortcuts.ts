import { loc } from '@/core/localisation';
import { installShortcuts, registerShortcuts } from '@/platform/shortcuts';

import { openScreenWithPush } from '../navigation';
import { SCREEN_KEY_APPOINTMENT_FORM, SCREEN_KEY_PATIENT_CREATE } from '../screenKeys';
import { whenSignedIn } from './whenSignedIn';

export { clearShortcuts } from '@/platform/shortcuts';

const getRegistry = () => [
  {
    id: 'new-appointment',
    title: loc.t('app_shortcuts_android_ios_title_create_appointment'),
  },
  {
    id: 'new-patient',
    title: loc.t('app_shortcuts_android_ios_title_create_patient'),
  },
];

const callbacks = {
  'new-appointment': () => whenSignedIn(() => openScreenWithPush(SCREEN_KEY_APPOINTMENT_FORM)),
  'new-patient': () => whenSignedIn(() => openScreenWithPush(SCREEN_KEY_PATIENT_CREATE)),
};

export const setupShortcuts = () => registerShortcuts(callbacks);
export const installEvents = () => installShortcuts(getRegistry());
