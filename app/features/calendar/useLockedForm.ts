import { getDefaultStore } from 'jotai';
import { useEffect } from 'react';

import { showBottomSheet } from '@/components/sheets/show';

import { lockedFormAtom } from './state/atoms';

/** The calendar is built anew once the user has unlocked the app, and gives back what they typed. */
export function useLockedForm() {
  useEffect(() => {
    const store = getDefaultStore();
    const form = store.get(lockedFormAtom);
    if (!form) return;
    store.set(lockedFormAtom, undefined);
    showBottomSheet(form);
  }, []);
}
