import type { Screens } from '@/platform/systemBack.types';

import { popScreen } from '.';
import type { Navigator } from './moves';
import { navigationRef } from './reference';

/** Stacks go back to their first screen, tabs through those visited before. */
function countSteps({ type, index = 0, routes, history }: Navigator): number {
  const own = type === 'stack' ? index : (history?.length ?? 1) - 1;
  return routes.reduce((steps, { state }) => steps + (state ? countSteps(state) : 0), own);
}

/** The screens that the user can go back through, those inside covered ones included. */
export const screenHistory: Screens = {
  countSteps: () =>
    navigationRef.isReady() ? countSteps(navigationRef.getRootState() as Navigator) : 0,
  goBack: popScreen,
  onChange: (listener) => navigationRef.addListener('state', listener),
};
