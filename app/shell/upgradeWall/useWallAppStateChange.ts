import { useEffect } from 'react';

import { setupAppState } from '@/core/listeners';
import { resetScreen } from '@/navigation';
import { LAUNCH_SCREEN_KEY } from '@/navigation/screens/shell';

import { checkUpgradeWall } from './checkUpgradeWall';

/** Whoever comes back with a version that is welcome again goes on; two answers start it once. */
export function useWallAppStateChange() {
  useEffect(() => {
    let isOver = false;
    const onChange = async () => {
      if ((await checkUpgradeWall()) || isOver) return;
      isOver = true;
      resetScreen(LAUNCH_SCREEN_KEY);
    };
    const unsubscribe = setupAppState({ onChange });
    return () => {
      isOver = true;
      unsubscribe();
    };
  }, []);
}
