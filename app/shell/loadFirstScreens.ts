import { readStoredTokens } from '@/auth/storedTokens';

import {
  LOGGED_IN_SCREEN_STACK_KEY,
  LOGGED_OUT_SCREEN_STACK_KEY,
  STACK_MAIN,
  TAB_NAVIGATOR,
} from './screenKeys';
import { preloadScreen } from './screens/table';

async function loadLoggedIn() {
  await Promise.all([
    import('./launch/refreshAndRedirect'),
    import('./loggedIn/LoggedInStack'),
    import('./loggedIn/TabStack'),
    import('./tabBar/NavigationFooter'),
    import('@/features/calendar/CalendarScreen'),
  ]);
  for (const key of [LOGGED_IN_SCREEN_STACK_KEY, STACK_MAIN, TAB_NAVIGATOR]) preloadScreen(key);
}

/** Each screen would otherwise be asked for only once the one around it is drawn. */
export function loadFirstScreens() {
  if (!readStoredTokens().refreshToken) return void preloadScreen(LOGGED_OUT_SCREEN_STACK_KEY);
  // A screen that could not be loaded says so when it is opened.
  loadLoggedIn().catch(() => undefined);
}
