import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

const PORTRAIT = 'PORTRAIT';
export const LANDSCAPE = 'LANDSCAPE';

export type Orientation = typeof PORTRAIT | typeof LANDSCAPE;

/** Of the whole screen: a keyboard or a split view doesn't turn it. */
function getOrientation(): Orientation {
  const { width, height } = Dimensions.get('screen');
  return height >= width ? PORTRAIT : LANDSCAPE;
}

function subscribe(onChange: () => void) {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

export function useOrientation(): Orientation {
  return useSyncExternalStore(subscribe, getOrientation);
}
