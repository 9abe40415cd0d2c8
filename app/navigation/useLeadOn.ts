import { useNavigation, useRoute } from '@react-navigation/native';

import { getCurrentScene } from '.';

/**
 * For work that takes its time: leads on from the screen that began it. Who has opened another one
 * meanwhile stays there, with all that they type, and is led on when they come back. Where the user has
 * left the screen, nothing happens.
 */
export function useLeadOn() {
  const navigation = useNavigation();
  const { key } = useRoute();

  return function leadOn(go: () => void) {
    if (getCurrentScene()?.key === key) return go();
    const stopWaiting = navigation.addListener('focus', () => {
      stopWaiting();
      go();
    });
  };
}
