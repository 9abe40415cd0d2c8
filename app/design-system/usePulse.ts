import { Easing } from 'react-native';

import { useSwing } from '@/design-system/useSwing';

const easing = Easing.inOut(Easing.ease);

/** Breathes slowly, to tell that something is on its way. */
export const usePulse = () => useSwing({ from: 1, to: 0.45, duration: 700, easing });
