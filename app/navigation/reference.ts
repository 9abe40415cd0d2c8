import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
} from '@react-navigation/native';

import type { Move, Navigator } from './moves';
import type { Params } from './tree';

/** The one reference to the navigation container: any code may move between screens. */
export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

function whenReady(action: () => void) {
  if (navigationRef.isReady()) return action();
  const stopWaiting = navigationRef.addListener('ready', () => {
    stopWaiting();
    action();
  });
}

/** Screens that stay keep their keys, and so stay as they are. */
export function move(rule: Move, name: string, params?: object) {
  whenReady(() => {
    const before = navigationRef.getRootState() as Navigator;
    const after = rule(before, name, { ...params });
    if (after === before) return;
    const action = CommonActions.reset(after as NavigationState);
    // Else the innermost navigator would take it for its own.
    navigationRef.dispatch({ ...action, target: after.key });
  });
}

let focused: { key: string; name: string } | undefined;
let previousName: string | undefined;

function rememberFocus() {
  const route = navigationRef.getCurrentRoute();
  if (!route || route.key === focused?.key) return;
  previousName = focused?.name;
  focused = route;
}

navigationRef.addListener('ready', rememberFocus);
navigationRef.addListener('state', rememberFocus);

/** Right also while the new screen draws for the first time, before the listeners hear of it. */
export function getPreviousRouteName() {
  if (navigationRef.isReady()) rememberFocus();
  return previousName;
}
