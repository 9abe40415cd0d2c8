import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { lazyScreen } from '@/components/loading/lazyScreen';
import type { ScreenKey, ScreenParams } from '@/navigation/screens';
import { PlannedScreen } from './PlannedScreen';

interface ScreenEntry<Key extends ScreenKey> {
  /**
   * Loads the screen on its first visit: `async () => (await import('...')).TheScreen`. The screen gets
   * its parameters as props. Until a feature has this, a page in its place says so.
   */
  load?: () => Promise<ComponentType<ScreenParams[Key]>>;
  /** In place of `load`, for what the first picture shows. */
  component?: ComponentType<ScreenParams[Key]>;
  /**
   * The parameter whose other value makes it another screen: what was fetched and typed for one patient
   * must not stay when the screen is opened for the next.
   */
  newFor?: keyof ScreenParams[Key];
  options?: NativeStackNavigationOptions;
}

/** The screens of a navigator; the first one is where it opens. */
export type ScreenTable = { [Key in ScreenKey]?: ScreenEntry<Key> };

const preloads = new Map<string, () => Promise<unknown>>();

interface Opened {
  route: { params?: Record<string, unknown> };
}

function findContent(
  key: string,
  load: ScreenEntry<never>['load'],
  component: ScreenEntry<never>['component'] = PlannedScreen,
): ComponentType<object> {
  if (!load) return component as ComponentType<object>;
  const screen = lazyScreen(load as () => Promise<ComponentType<object>>);
  preloads.set(key, screen.preload);
  return screen;
}

function declareComponent(key: string, { load, component, newFor }: ScreenEntry<never>) {
  const Content = findContent(key, load, component);
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, at the start
  return function Screen({ route: { params } }: Opened) {
    return <Content key={newFor && String(params?.[newFor as string])} {...params} />;
  };
}

/** The screens of a table as a navigator declares them. */
export const declareScreens = (table: ScreenTable) =>
  Object.entries(table).map(([name, entry]) => ({
    name,
    component: declareComponent(name, entry as ScreenEntry<never>) as ComponentType,
    options: entry.options,
  }));

/** Has a declared screen draw at once on its first visit. */
export const preloadScreen = (key: ScreenKey) => preloads.get(key)?.();
