import { Keyboard } from 'react-native';

import type { SheetId } from '@/components/sheets/ids';
import { rememberSession, untilClosed } from '@/components/sheets/openSheets';
import { showBottomSheet } from '@/components/sheets/show';

import { rememberDoctor } from '../state/atoms';
import { tellFailedSave } from './tellFailedSave';
import { useIsShown } from './useIsShown';
import { useOneAtATime } from './useOneAtATime';

/**
 * Saves the form of an event's sheet. One that the user has closed meanwhile opens again when that
 * fails: `payload` shows it with all that was typed.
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
      if (isShown()) return;
      await untilClosed(sheetId);
      if (isSameSession() && isSameDoctor()) showBottomSheet({ sheetId, payload });
    });
  }

  return { isSaving: isRunning, save };
}
