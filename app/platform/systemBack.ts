import { BackHandler } from 'react-native';

import type { Screens } from './systemBack.types';

/** Tells when the user presses the system's back button, which then does nothing else. */
export function onSystemBack(goBack: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack();
    return true;
  });
  return () => subscription.remove();
}

/** The navigation library has the button lead through the screens. */
export const followScreens = (_screens: Screens) => () => undefined;
