import { useRef, useState } from 'react';

import { hideToast } from '@/core/toastChannel';

/**
 * Runs an action once: further presses do nothing. Only a failure frees it again, since after a
 * success the view that asked for it goes.
 */
export function useOneAtATime() {
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  async function run(action: () => Promise<unknown>, onFailure: (failure: unknown) => void) {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    // The failure of the last try is no news any more.
    hideToast();
    try {
      await action();
    } catch (failure) {
      onFailure(failure);
      isBusy.current = false;
      setIsRunning(false);
    }
  }

  return { isRunning, run };
}
