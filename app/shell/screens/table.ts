import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { lazyScreen } from '@/components/loading/lazyScreen';
import { PlannedScreen } from './PlannedScreen';

export interface ScreenEntry {
  key: string;
  /**
   * Loads the screen on its first visit: `async () => (await import('...')).TheScreen`.
   * Until a feature has this, a page in its place says so.
   */
  load?: () => Promise<ComponentType<never>>;
  options?: NativeStackNavigationOptions;
}

/** The screens of a table as a navigator declares them. */
export const declareScreens = (entries: ScreenEntry[]) =>
  entries.map(({ key, load, options }) => ({
    name: key,
    component: load ? lazyScreen(load as () => Promise<ComponentType>) : PlannedScreen,
    options,
  }));
