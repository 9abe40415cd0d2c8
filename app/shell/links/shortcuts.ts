/*
 * Ties the app's shortcuts to the screens they open: installEvents hands over ids and titles,
 * setupShortcuts the callbacks under the same ids, so a new shortcut needs an entry in both.
 */
import { loc } from '@/core/localisation';
import { openFromOutside } from '@/navigation/openFromOutside';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';
import { SCREEN_KEY_PATIENT_CREATE } from '@/navigation/screens/patients';
import { installShortcuts, registerShortcuts } from '@/platform/shortcuts';

import { actThroughRelaunch } from './actThroughRelaunch';
import { whenSignedIn } from './whenSignedIn';

/**
 * A function, so that the titles are looked up at each install and not when the module loads.
 */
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

/**
 * Returns the callback and opens nothing yet. The wait for sign-in lies inside the act that is
 * repeated after a relaunch.
 */
const open =
  (screenId: typeof SCREEN_KEY_APPOINTMENT_FORM | typeof SCREEN_KEY_PATIENT_CREATE) => () =>
    actThroughRelaunch(() => whenSignedIn(() => openFromOutside(screenId)));

const callbacks = {
  'new-appointment': open(SCREEN_KEY_APPOINTMENT_FORM),
  'new-patient': open(SCREEN_KEY_PATIENT_CREATE),
};

export const setupShortcuts = () => registerShortcuts(callbacks);
export const installEvents = () => installShortcuts(getRegistry());
