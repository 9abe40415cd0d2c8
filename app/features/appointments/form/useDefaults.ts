import { useRef } from 'react';

import { useOnChange } from '@/core/effects';

/**
 * Sets what follows from other choices, at the start and after each change of them. A form that comes back
 * after a failed save brings its own.
 */
export function useDefaults(reason: string, isRestored: boolean, apply: () => void) {
  const isKept = useRef(isRestored);
  useOnChange(reason, () => {
    if (!isKept.current) apply();
    isKept.current = false;
  });
}
