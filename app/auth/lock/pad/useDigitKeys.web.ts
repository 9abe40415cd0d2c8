import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { DigitKeys } from './digitKeys';

/** Takes the PIN from the keyboard too, for the pad of the screen on top. */
export function useDigitKeys({ onDigit, onDelete }: DigitKeys): void {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
    function onKeyDown({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) {
      if (ctrlKey || metaKey || altKey) return;
      if (/^\d$/.test(key)) onDigit(key);
      if (key === 'Backspace') onDelete();
    }
    window.addEventListener('keydown', onKeyDown);
    return () => window.removeEventListener('keydown', onKeyDown);
  });
}
