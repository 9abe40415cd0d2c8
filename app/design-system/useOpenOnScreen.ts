import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

/** True also where there is no screen around, as in a sheet. */
export function useIsOnTop() {
  const navigation = useContext(NavigationContext);

  function subscribe(listener: () => void) {
    const stops = (['focus', 'blur'] as const).map((event) =>
      navigation?.addListener(event, listener),
    );
    return () => {
      for (const stop of stops) stop?.();
    };
  }
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/**
 * Whether a window or list of choices that is asked for may be open. A question belongs to the screen that
 * asks it: once another one covers that, it ends as if the user had thought better of it, and doesn't come
 * back by itself.
 */
export function useOpenOnScreen(isAskedFor: boolean, close?: () => void) {
  const isOnTop = useIsOnTop();
  const end = useEffectEvent(() => close?.());

  useEffect(() => {
    if (isAskedFor && !isOnTop) end();
  }, [isAskedFor, isOnTop]);

  return isAskedFor && isOnTop;
}
