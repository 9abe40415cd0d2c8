import { useEffect, useEffectEvent } from 'react';

import { onSystemBack } from '@/platform/systemBack';

/** While active, the system's or browser's back button does this instead of leaving the screen. */
export function useSystemBack(isActive: boolean, goBack: () => void) {
  const onPress = useEffectEvent(goBack);

  useEffect(() => {
    if (isActive) return onSystemBack(() => onPress());
  }, [isActive]);
}
