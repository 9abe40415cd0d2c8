import { readStoredTokens } from '@/core/session/storedTokens';
import {
  LOGGED_IN_SCREEN_STACK_KEY,
  LOGGED_OUT_SCREEN_STACK_KEY,
  STACK_MAIN,
  TAB_NAVIGATOR,
} from '@/navigation/screens/shell';

import { preloadScreen } from './screens/table';

/** From the launch to the calendar. Asked for together, since these files would ask for one another. */
const loadLoggedIn = () => [
  preloadScreen(LOGGED_IN_SCREEN_STACK_KEY),
  preloadScreen(STACK_MAIN),
  preloadScreen(TAB_NAVIGATOR),
  import('./launch/refreshAndRedirect'),
  import('./tabBar/NavigationFooter'),
  import('@/features/calendar/CalendarScreen'),
];

/** Has them draw at once. A screen that could not be loaded says so when it is opened. */
export const preloadFirstScreens = () =>
  Promise.allSettled(
    readStoredTokens().refreshToken ? loadLoggedIn() : [preloadScreen(LOGGED_OUT_SCREEN_STACK_KEY)],
  );
