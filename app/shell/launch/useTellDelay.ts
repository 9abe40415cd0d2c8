import { useEffect } from 'react';

import { loc } from '@/core/localisation';

/** Nobody waits longer for a launch without learning what is the matter. */
const PATIENCE = 20_000;

export function useTellDelay(isWaiting: boolean, tell: (message: string) => void) {
  useEffect(() => {
    if (!isWaiting) return;
    const tellDelay = () => tell(loc.t('mobile_connection_error_message'));
    const timer = setTimeout(tellDelay, PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting, tell]);
}
