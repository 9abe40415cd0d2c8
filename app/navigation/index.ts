import { trackOpenScreen } from '@/analytics';

import { findUnsaved, withoutQuestion } from './leaving';
import { open, openAnother, replace, reset } from './moves';
import { getPreviousRouteName, move, navigationRef } from './reference';
import type { Opening, ScreenKey } from './screens';

export { navigationRef } from './reference';

/**
 * Opens a screen, or goes back to it when it is open already. A half-filled form below keeps what was typed:
 * the next one is another.
 */
export function openScreenWithPush<Key extends ScreenKey>(
  screenId: Key,
  ...[params]: Opening<Key>
) {
  trackOpenScreen({ screenId });
  move(findUnsaved(({ name }) => name === screenId) ? openAnother : open, screenId, params);
}

/** Opens a screen of a stack on top, even where one of its kind is open below: the way back leads here. */
export function openAnotherScreen<Key extends ScreenKey>(screenId: Key, ...[params]: Opening<Key>) {
  trackOpenScreen({ screenId });
  move(openAnother, screenId, params);
}

/** Returns to a screen of the history, with new parameters. */
export const popToScreen = <Key extends ScreenKey>(screenId: Key, ...[params]: Opening<Key>) =>
  move(open, screenId, params);

export function popScreen() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** The screens below the focused one stay. */
export const replaceScreen = <Key extends ScreenKey>(screenId: Key, ...[params]: Opening<Key>) =>
  move(replace, screenId, params);

/** Leaves the screen alone: no way back leads to what was there before. */
export function resetScreen<Key extends ScreenKey>(screenId: Key, ...[params]: Opening<Key>) {
  trackOpenScreen({ screenId });
  withoutQuestion(() => move(reset, screenId, params));
}

/** The focused innermost screen. */
export const getCurrentScene = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

/** The key of the screen that had the focus before. */
export const getPreviousScene = getPreviousRouteName;
