import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { unlessUnsaved } from './leaving';

/**
 * For work that takes its time: closes the screen that began it, also below another one that was opened
 * meanwhile. Where the user has left it, nothing happens. Who is still there can be led on instead, unless that
 * would close what they have begun to fill in below.
 */
export function useCloseScreen() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  return (leadOn?: () => void) => {
    if (!isThere.current) return;
    if (leadOn && navigation.isFocused() && unlessUnsaved(leadOn)) return;
    navigation.dispatch(({ key: target, routes }) =>
      // A navigator goes with its first screen.
      routes[0]?.key === source
        ? CommonActions.goBack()
        : { ...CommonActions.goBack(), source, target },
    );
  };
}
