import { getDefaultStore } from 'jotai';
import { Keyboard } from 'react-native';

import { getIsAccessTokenExpired } from '@/auth/expiredFlag';
import type { SheetId } from '@/components/sheets/ids';
import { rememberSession, untilClosed } from '@/components/sheets/openSheets';
import { showBottomSheet } from '@/components/sheets/show';

import { lockedFormAtom, rememberDoctor } from '../state/atoms';
import { tellFailedSave } from './tellFailedSave';
import { useIsShown } from './useIsShown';
import { useOneAtATime } from './useOneAtATime';

/**
 * Saves the form of an event's sheet. When that fails, one that the user or the app lock has closed
 * meanwhile opens again: `payload` shows it with all that was typed.
 */
export function useFormSave(sheetId: SheetId) {
  const { isRunning, run } = useOneAtATime();
  const isShown = useIsShown();

  function save(send: () => Promise<unknown>, payload: object) {
    // What is typed from now on would not be saved.
    Keyboard.dismiss();
    const isSameSession = rememberSession();
    const isSameDoctor = rememberDoctor();
    return run(send, async (failure) => {
      tellFailedSave(failure);
      if (getIsAccessTokenExpired() && isSameDoctor()) {
        getDefaultStore().set(lockedFormAtom, { sheetId, payload });
        return;
      }
      if (isShown()) return;
      await untilClosed(sheetId);
      if (isSameSession() && isSameDoctor()) showBottomSheet({ sheetId, payload });
    });
  }

  return { isSaving: isRunning, save };
}
