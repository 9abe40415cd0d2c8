import { useRef, useState } from 'react';

import { hideToast } from '@/core/toastChannel';
import { untilUpToDate } from '@/store/freshness/changes';

/**
 * Runs an action once: further presses do nothing until it has failed, or until the view that asked for it
 * shows what it has changed. Most views are gone by then.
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
      await untilUpToDate();
    } catch (failure) {
      onFailure(failure);
    }
    isBusy.current = false;
    setIsRunning(false);
  }

  return { isRunning, run };
}
