import {
  CLINIC_SELECT_DOCTOR_SCREEN,
  GLOBAL_MODAL_STACK,
  LOGGED_IN_SCREEN_STACK_KEY,
  MOBILE_QUICK_ASSISTANCE_MODAL_KEY,
  SCREEN_KEY_CALENDAR,
  SELECT_DOCTOR_SCREEN,
  STACK_MAIN,
  TAB_NAVIGATOR,
  UPGRADE_WALL_SCREEN_KEY,
} from '@/navigation/screens/shell';

export type Params = Record<string, unknown>;

/** The navigator of each screen that the app resets to while that navigator isn't mounted. */
export const declaredBy: Record<string, string | undefined> = {
  [STACK_MAIN]: LOGGED_IN_SCREEN_STACK_KEY,
  [SELECT_DOCTOR_SCREEN]: LOGGED_IN_SCREEN_STACK_KEY,
  [CLINIC_SELECT_DOCTOR_SCREEN]: LOGGED_IN_SCREEN_STACK_KEY,
  [TAB_NAVIGATOR]: STACK_MAIN,
  [SCREEN_KEY_CALENDAR]: TAB_NAVIGATOR,
  [UPGRADE_WALL_SCREEN_KEY]: GLOBAL_MODAL_STACK,
  [MOBILE_QUICK_ASSISTANCE_MODAL_KEY]: GLOBAL_MODAL_STACK,
};

/**
 * Completes a nested target {screen, params} that stands more than one navigator down. A navigator
 * that is mounted already goes back to the screen when it has it.
 */
export function withWayTo(name: string, params: Params): Params {
  const { screen } = params;
  if (typeof screen !== 'string') return params;
  const parent = declaredBy[screen];
  if (!parent || parent === name) return { ...params, pop: true };
  return withWayTo(name, { screen: parent, params: { ...params, pop: true } });
}
