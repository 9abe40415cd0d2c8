import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Runs each time that the user comes back to the screen, not when it opens. */
export function useOnReturn(action: () => unknown) {
  const hasBeenShown = useRef(false);
  const run = useEffectEvent(action);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenShown.current) run();
      hasBeenShown.current = true;
    }, []),
  );
}
