import type { Screens } from '@/platform/systemBack.types';

import { popScreen } from '.';
import type { Navigator } from './moves';
import { navigationRef } from './reference';

/** Stacks go back to their first screen, tabs through those visited before. */
function countSteps({ type, index = 0, routes, history }: Navigator): number {
  const own = type === 'stack' ? index : (history?.length ?? 1) - 1;
  const inner = routes[index]?.state;
  return own + (inner ? countSteps(inner) : 0);
}

/** The screens that the user can go back through, the focused one's navigators all counted. */
export const screenHistory: Screens = {
  countSteps: () =>
    navigationRef.isReady() ? countSteps(navigationRef.getRootState() as Navigator) : 0,
  goBack: popScreen,
  onChange: (listener) => navigationRef.addListener('state', listener),
};
