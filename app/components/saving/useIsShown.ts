import { useEffect, useRef } from 'react';

/** For work that takes its time: tells whether the view that began it is still there. */
export function useIsShown() {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return () => isShown.current;
}
