import {
  MOBILE_QUICK_ASSISTANCE_MODAL_KEY,
  UPGRADE_WALL_SCREEN_KEY,
} from '@/navigation/screens/shell';

import type { ScreenTable } from './table';

/** Above everything else, whether someone is signed in or not. */
export const modalStack = {
  [MOBILE_QUICK_ASSISTANCE_MODAL_KEY]: {
    load: async () =>
      (await import('../modalStack/quickAssistance/MobileQuickAssistanceModal'))
        .MobileQuickAssistanceModal,
    // Another link is another patient's: the pictures taken so far must not go there.
    newFor: 'token',
  },
  [UPGRADE_WALL_SCREEN_KEY]: {
    load: async () => (await import('../upgradeWall/UpgradeWall')).UpgradeWall,
  },
} satisfies ScreenTable;
