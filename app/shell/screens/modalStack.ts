import {
  MOBILE_QUICK_ASSISTANCE_MODAL_KEY,
  UPGRADE_WALL_SCREEN_KEY,
} from '@/navigation/screenKeys';
import type { ScreenEntry } from './table';

/** Above everything else, whether someone is signed in or not. */
export const modalStack: ScreenEntry[] = [
  {
    key: MOBILE_QUICK_ASSISTANCE_MODAL_KEY,
    load: async () =>
      (await import('../modalStack/quickAssistance/MobileQuickAssistanceModal'))
        .MobileQuickAssistanceModal,
  },
  {
    key: UPGRADE_WALL_SCREEN_KEY,
    load: async () => (await import('../upgradeWall/UpgradeWall')).UpgradeWall,
  },
];
