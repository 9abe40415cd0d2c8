import { useEffect, useRef } from 'react';

import { useActivationModal } from '@/auth/lock/activation/useActivationModal';
import { navigationRef, openScreenWithPush } from '@/navigation';
import { SECURITY_ACTIVATION_MODAL_STACK } from '@/navigation/screens/security';

/** The user sees where the app opens before something covers it. */
const DELAY = 400;

/** A link has opened the camera meanwhile: the next launch introduces. */
const isCovered = () => (navigationRef.getRootState()?.index ?? 0) > 0;

/** Opens at most one introduction while the tab stack is there. */
export function useModalStackForLoggedInUser({ isReady = true } = {}) {
  const { shouldShowActivationModal } = useActivationModal();
  const target = isReady && shouldShowActivationModal ? SECURITY_ACTIVATION_MODAL_STACK : undefined;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!target || timer.current) return;
    timer.current = setTimeout(() => {
      if (!isCovered()) openScreenWithPush(target);
    }, DELAY);
  }, [target]);

  // A session that ends meanwhile takes its introduction with it.
  useEffect(() => () => clearTimeout(timer.current), []);
}
