import { useAtom, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';

import {
  showCreatePatientGuideAtom,
  showGoBackTooltipAtom,
} from '@/features/startGuide/shared/atoms';

/** Lets the tab come to rest first. */
const DELAY = 1300;

/** Shows a new doctor where the first patient is added. */
export function useFirstPatientTooltip() {
  const [isGuided, setIsGuided] = useAtom(showCreatePatientGuideAtom);
  const showWayBack = useSetAtom(showGoBackTooltipAtom);
  const [isAtRest, setIsAtRest] = useState(false);

  useEffect(() => {
    if (!isGuided) return setIsAtRest(false);
    const timer = setTimeout(() => setIsAtRest(true), DELAY);
    return () => clearTimeout(timer);
  }, [isGuided]);

  function leaveGuide() {
    setIsGuided(false);
    showWayBack(true);
  }
  return { isVisible: isGuided && isAtRest, onClose: leaveGuide };
}
