import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { loc } from '@/core/localisation';
import { showToast } from '@/core/logger';
import { hideToast } from '@/core/toastChannel';

import { shouldShowToast } from '../response/exclusions';
import { isOld, letGrowOld, type Question } from './answers';
import { followChanges, untilKnown } from './changes';
import { isReference, kindOf } from './kinds';
import { isMissing } from './missing';
import { readAddresses } from './subjects';
import { pauseBefore } from './useTryingAgain';

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** The toast that something on screen is still old or missing. */
export const NOT_REFRESHED = 'not refreshed';

interface Shown extends Question {
  skip?: boolean;
  isLoading: () => boolean;
  ask: () => unknown;
}

/**
 * What is on screen is asked for anew while its answer is old or missing: at once after a change of what it is
 * about and on a return to its screen, then after ever longer pauses until a new one has come.
 */
export function useAskingAnew(shown: Shown) {
  const { document, variables } = shown;
  // What lies over the screens, as a sheet does, is always shown.
  const screen = useContext(NavigationContext);
  const isNeeded = useEffectEvent(
    () => (!screen || screen.isFocused()) && kindOf(document) !== 'local' && isOld(shown),
  );
  const isLoading = useEffectEvent(() => shown.isLoading());
  const ask = useEffectEvent(() => shown.ask());
  /** Whoever comes back to what is gone has to learn it; a page that is about to close has not. */
  const isClosing = useEffectEvent(() => isMissing(document, variables));
  const isTold = useEffectEvent(() => readAddresses(document, variables).every(shouldShowToast));
  /** Much may have changed unheard since an earlier view asked, or an answer came behind another screen. */
  const letAnswerGrowOld = useEffectEvent(() => {
    if (!isReference(document)) letGrowOld(shown);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another question begins anew
  useEffect(() => {
    if (shown.skip) return;
    let isThere = true;
    let timer: ReturnType<typeof setTimeout> | undefined;

    function lookLater(tries: number) {
      clearTimeout(timer);
      timer = setTimeout(() => !isClosing() && update(tries + 1), pauseBefore(tries));
    }

    async function update(tries = 0) {
      if (!isNeeded()) return;
      const lag = untilKnown(document);
      if (lag > 0) await pause(lag);
      if (!isThere || !isNeeded()) return;
      // What is on its way has been started anew by the change.
      if (isLoading()) return lookLater(tries);
      await ask();
      if (!isThere) return;
      if (!isNeeded()) {
        if (tries > 0) hideToast(NOT_REFRESHED);
        return;
      }
      if (tries === 1 && isTold()) {
        showToast({
          message: loc.t('may_not_be_up_to_date'),
          type: 'warning',
          id: NOT_REFRESHED,
          isMinor: true,
        });
      }
      lookLater(tries);
    }

    // The first answer may fail to come, or come too early.
    letAnswerGrowOld();
    lookLater(0);
    const stops = [
      followChanges(() => (isClosing() ? undefined : update())),
      screen?.addListener('focus', () => {
        letAnswerGrowOld();
        void update();
      }),
    ];
    return () => {
      isThere = false;
      clearTimeout(timer);
      for (const stop of stops) stop?.();
    };
  }, [document, JSON.stringify(variables), shown.skip, screen]);
}
