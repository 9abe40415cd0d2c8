import { useEffect, useState } from 'react';

/** True for `delay` ms: after a save the server may still tell the old state. */
export function useShowSkeleton(delay = 0) {
  const [isShown, setIsShown] = useState(delay !== 0);

  useEffect(() => {
    if (!isShown) return;
    if (delay <= 0) return setIsShown(false);
    const timer = setTimeout(() => setIsShown(false), delay);
    return () => clearTimeout(timer);
  }, [isShown, delay]);

  return isShown;
}
