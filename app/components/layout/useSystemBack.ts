import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While active, Android's back button does this instead of leaving the screen. */
export function useSystemBack(isActive: boolean, goBack: () => void) {
  const onPress = useEffectEvent(() => {
    goBack();
    return true;
  });

  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', onPress);
    return () => subscription.remove();
  }, [isActive]);
}
