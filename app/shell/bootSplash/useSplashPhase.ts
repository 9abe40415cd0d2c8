/*
 * Turns the shared request to hide into the phase in which the splash is drawn. Hiding starts a
 * fade-out, and the visible flag falls only once its timer has run out.
 */
import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

import { hideBootSplashAtom, isBootSplashVisibleAtom } from '@/core/bootSplashState';
import { useOnChange } from '@/core/effects';

export const FADE_DURATION = 400;

export type SplashPhase = 'visible' | 'leaving' | 'hidden';

/** Follows the request to hide or show; one that comes during the fade-out is too late. */
export function useSplashPhase(): SplashPhase {
  const isHidingWanted = useAtomValue(hideBootSplashAtom);
  const [isVisible, setIsVisible] = useAtom(isBootSplashVisibleAtom);
  const [isLeaving, setIsLeaving] = useState(false);

  useOnChange(isHidingWanted, () => {
    if (isHidingWanted && isVisible) setIsLeaving(true);
    else if (!isHidingWanted && !isVisible) setIsVisible(true);
  });

  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => {
      setIsLeaving(false);
      setIsVisible(false);
    }, FADE_DURATION);
    // Runs on unmount too, so a fade that is cut short no longer changes the shared visible flag.
    return () => clearTimeout(timer);
  }, [isLeaving, setIsVisible]);

  if (!isVisible) return 'hidden';
  return isLeaving ? 'leaving' : 'visible';
}
