import { getDefaultStore } from 'jotai';

import { useOnMount } from '@/core/effects';

import { lockedFormAtom, setLockedForm, showForm } from './formPlace';

/** The first screen is built anew once the user has unlocked the app, and gives back what they typed. */
export function useLockedForm() {
  useOnMount(() => {
    const form = getDefaultStore().get(lockedFormAtom);
    setLockedForm(undefined);
    if (form) showForm(form);
  });
}
