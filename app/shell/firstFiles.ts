import { readStoredTokens } from '@/auth/storedTokens';
import { setupLocale } from '@/core/localisation';

/** The screens from the launch to the calendar, which would ask for one another. */
const loadLoggedIn = () =>
  Promise.all([
    import('./launch/refreshAndRedirect'),
    import('./loggedIn/LoggedInStack'),
    import('./loggedIn/TabStack'),
    import('./tabBar/NavigationFooter'),
    import('@/features/calendar/CalendarScreen'),
  ]);

async function loadFirstScreens() {
  const { refreshToken } = readStoredTokens();
  // Phones read code at once, and that of screens builds on what the start has yet to read.
  await undefined;
  await (refreshToken ? loadLoggedIn() : import('@/auth/LoggedOutStack'));
}

/** What the first picture needs. Where that fails, the start asks again and says so. */
export const firstFiles = Promise.all([setupLocale(), loadFirstScreens()]);
