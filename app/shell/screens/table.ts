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

const preloads = new Map<string, () => Promise<unknown>>();

function declareComponent({ key, load }: ScreenEntry) {
  if (!load) return PlannedScreen;
  const screen = lazyScreen(load as () => Promise<ComponentType>);
  preloads.set(key, screen.preload);
  return screen;
}

/** The screens of a table as a navigator declares them. */
export const declareScreens = (entries: ScreenEntry[]) =>
  entries.map((entry) => ({
    name: entry.key,
    component: declareComponent(entry),
    options: entry.options,
  }));

/** Has a declared screen draw at once on its first visit. */
export const preloadScreen = (key: string) => preloads.get(key)?.();
