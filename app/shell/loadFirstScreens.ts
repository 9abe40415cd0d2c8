import { readStoredTokens } from '@/auth/storedTokens';

/** Each screen would otherwise be asked for only once the one around it is drawn. */
export function loadFirstScreens() {
  const screens = readStoredTokens().refreshToken
    ? [
        import('./loggedIn/LoggedInStack'),
        import('./loggedIn/TabStack'),
        import('./tabBar/NavigationFooter'),
        import('@/features/calendar/CalendarScreen'),
      ]
    : [import('@/auth/LoggedOutStack')];
  // A screen that could not be loaded says so when it is opened.
  for (const screen of screens) screen.catch(() => undefined);
}
