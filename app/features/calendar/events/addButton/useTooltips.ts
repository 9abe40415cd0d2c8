/*
 * Times the guide's tooltips and ends the guide, whose flag lives in a shared atom. The first
 * tooltip appears by itself, the next when the caller asks for it.
 */
import { useAtom, useSetAtom } from 'jotai';
import { useEffect, useRef, useState } from 'react';

import {
  showCreateVisitGuideAtom,
  showGoBackTooltipAtom,
} from '@/features/startGuide/shared/atoms';

/**
 * The steps are consecutive numbers because nextTooltip adds 1 to move on.
 */
export const TOOLTIPS = { NONE: 0, ON_BUTTON: 1, ON_APPOINTMENT: 2 };

/** Lets the calendar come to rest first. */
const FIRST_DELAY = 1300;

/** The steps that lead a new doctor to the first visit. */
export function useTooltips() {
  const [isGuided, setIsGuided] = useAtom(showCreateVisitGuideAtom);
  const showWayBack = useSetAtom(showGoBackTooltipAtom);
  const [visibleTooltip, setVisibleTooltip] = useState(TOOLTIPS.NONE);

  useEffect(() => {
    if (!isGuided) return setVisibleTooltip(TOOLTIPS.NONE);
    const timer = setTimeout(() => setVisibleTooltip(TOOLTIPS.ON_BUTTON), FIRST_DELAY);
    // Stops a pending first tooltip when the guide ends or the component unmounts.
    return () => clearTimeout(timer);
  }, [isGuided]);

  // Kept in a ref so that a new call, or the unmount, can cancel the pending step.
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(next.current), []);

  function nextTooltip(delay: number) {
    clearTimeout(next.current);
    next.current = setTimeout(() => setVisibleTooltip(visibleTooltip + 1), delay);
  }

  function hideTooltip({ finishOnboarding = false } = {}) {
    if (!finishOnboarding) return setVisibleTooltip(TOOLTIPS.NONE);
    // Clearing the flag also hides the tooltip at once, as the returned value is NONE without a
    // guide.
    setIsGuided(false);
    showWayBack(true);
  }

  return {
    isGuided,
    visibleTooltip: isGuided ? visibleTooltip : TOOLTIPS.NONE,
    nextTooltip,
    hideTooltip,
  };
}
