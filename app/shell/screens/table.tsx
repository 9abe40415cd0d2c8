import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { lazyScreen } from '@/components/loading/lazyScreen';
import type { ScreenKey, ScreenParams } from '@/navigation/screens';

/** A screen gets its parameters as props. */
type ScreenSource<Key extends ScreenKey> =
  /** Loads it on its first visit: `async () => (await import('...')).TheScreen`. */
  | { load: () => Promise<ComponentType<ScreenParams[Key]>>; component?: undefined }
  /** For what the first picture shows. */
  | { component: ComponentType<ScreenParams[Key]>; load?: undefined };

type ScreenEntry<Key extends ScreenKey> = ScreenSource<Key> & {
  /**
   * The parameters whose other values make it another screen: what was fetched and typed for one patient
   * must not stay when the screen is opened for the next.
   */
  newFor?: keyof ScreenParams[Key] | (keyof ScreenParams[Key])[];
  options?: NativeStackNavigationOptions;
};

/**
 * Covers the app until its own buttons close it. No modal of the navigator's: on an iPhone that is a
 * window of its own, outside the safe area and above toasts and sheets.
 */
export const covering = {
  animation: 'slide_from_bottom',
  gestureEnabled: false,
} satisfies NativeStackNavigationOptions;

/** The screens of a navigator; the first one is where it opens. */
export type ScreenTable = { [Key in ScreenKey]?: ScreenEntry<Key> };

const preloads = new Map<string, () => Promise<unknown>>();

interface Opened {
  route: { params?: Record<string, unknown> };
}

function loadLater(key: string, load: () => Promise<ComponentType<object>>) {
  const screen = lazyScreen(load);
  preloads.set(key, screen.preload);
  return screen;
}

function declareComponent(key: string, { load, component, newFor }: ScreenEntry<never>) {
  const names = [newFor ?? []].flat() as string[];
  const Content = (component ?? loadLater(key, load as never)) as ComponentType<object>;
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, at the start
  return function Screen({ route: { params } }: Opened) {
    return <Content key={names.map((name) => params?.[name]).join('/')} {...params} />;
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
