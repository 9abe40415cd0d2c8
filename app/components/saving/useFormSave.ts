import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { Keyboard } from 'react-native';

import { rememberDoctor } from '@/core/forgetting';
import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { savedScreens } from '@/navigation/leaving';

import { rememberSession } from '../sheets/openSheets';
import { type FormPlace, setLockedForm, showForm, untilFree } from './formPlace';
import { tellFailedSave } from './tellFailedSave';
import { useIsShown } from './useIsShown';
import { useOneAtATime } from './useOneAtATime';

/**
 * For forms that `useSavedForm` doesn't hold yet. Saves a form once. A failure is told, and the form stays as it is; one that the user has left or the
 * app lock has closed meanwhile comes back with all that was typed.
 */
export function useFormSave() {
  const { isRunning, run } = useOneAtATime();
  const isShown = useIsShown();
  const screen = useContext(NavigationRouteContext)?.key ?? '';

  function save(send: () => Promise<unknown>, form: FormPlace, failureText?: string) {
    // What is typed from now on would not be saved.
    Keyboard.dismiss();
    const isSameSession = rememberSession();
    const isSameDoctor = rememberDoctor();
    savedScreens.add(screen);
    return run(send, async (failure) => {
      savedScreens.delete(screen);
      if (getIsAccessTokenExpired() && isSameDoctor()) {
        setLockedForm(form);
        return;
      }
      tellFailedSave(failure, failureText);
      if (isShown()) return;
      await untilFree(form);
      if (isSameSession() && isSameDoctor()) showForm(form);
    });
  }

  return { isSaving: isRunning, save };
}
