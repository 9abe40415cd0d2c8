import { getDefaultStore } from 'jotai';

import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { error } from '@/core/logger';

import { lockedFormAtom, setLockedForm, showForm } from './formPlace';

/** The first screen is built anew once the user has unlocked the app, and gives back what they typed. */
export function useLockedForm() {
  useOnMount(() => {
    const form = getDefaultStore().get(lockedFormAtom);
    setLockedForm(undefined);
    if (!form) return;
    showForm(form);
    // Not earlier: it would have covered the keys of the PIN.
    error({ message: loc.t('mobile_app_doctors_general_error_message'), asToast: true });
  });
}
