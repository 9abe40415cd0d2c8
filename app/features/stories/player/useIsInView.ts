import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { onAppStateChange } from '@/platform/appState';

/** False while another screen, another app or another window covers this one. */
export function useIsInView() {
  const isFocused = useIsFocused();
  const [isActive, setIsActive] = useState(true);
  useEffect(() => onAppStateChange((state) => setIsActive(state === 'active')), []);
  return isFocused && isActive;
}
