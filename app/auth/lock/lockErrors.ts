import { useEffect } from 'react';

import { showToast, TOAST_DURATION, TOAST_POSITION } from '@/core/logger';
import { hideToast } from '@/core/toastChannel';

const LOCK_ERROR = 'lock-error';

/** At the top: on small phones the keys reach down to where other messages stand. */
const showLockError = (message: string, toastDuration?: number) =>
  showToast({
    id: LOCK_ERROR,
    message,
    type: 'danger',
    position: TOAST_POSITION.top,
    toastDuration,
  });

/** Short: the next try may be right. */
export const showPinError = (message: string) => showLockError(message, TOAST_DURATION.SHORT);

export const showLaunchError = (message: string) => showLockError(message);

/** Whoever has got on no longer reads what was wrong before. */
export function useHideLockErrorsOnLeaving() {
  useEffect(
    () => () => {
      hideToast(LOCK_ERROR);
    },
    [],
  );
}
