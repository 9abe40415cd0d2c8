import { trackOpenScreen } from '@/analytics';

import { open, replace, reset } from './moves';
import { getPreviousRouteName, move, navigationRef } from './reference';
import type { Params } from './tree';

export { navigationRef } from './reference';

/** Opens a screen, or goes back to it when it is open already. */
export function openScreenWithPush(screenId: string, params: Params = {}, reportView = true) {
  if (reportView) trackOpenScreen({ screenId });
  move(open, screenId, params);
}

/** Returns to a screen of the history, with new parameters. */
export const popToScreen = (screenId: string, params: Params = {}) => move(open, screenId, params);

export function popScreen() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** The screens below the focused one stay. */
export const replaceScreen = (screenId: string, params: Params = {}) =>
  move(replace, screenId, params);

/** Leaves the screen alone: no way back leads to what was there before. */
export function resetScreen(screenId: string, params: Params = {}, reportView = true) {
  if (reportView) trackOpenScreen({ screenId });
  move(reset, screenId, params);
}

/** The focused innermost screen. */
export const getCurrentScene = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

/** The key of the screen that had the focus before. */
export const getPreviousScene = getPreviousRouteName;

interface RouteWithParams {
  params?: object;
}

export function getNavigationParam<Value = unknown>({
  route,
  param,
  fallback,
}: {
  route?: RouteWithParams;
  param: string;
  fallback?: Value;
}): Value {
  const params = route?.params as Params | undefined;
  return (params?.[param] || fallback) as Value;
}

export const getAllNavigationParams = ({
  route,
  fallback,
}: {
  route?: RouteWithParams;
  fallback?: object | string;
}): Params => ({ ...route?.params, ...(fallback as object) });
