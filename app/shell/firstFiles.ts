import { setupLocale } from '@/core/localisation';
import { readStoredTokens } from '@/core/session/storedTokens';

/** The screens from the launch to the calendar, which would ask for one another. */
const loadLoggedIn = () =>
  Promise.all([
    import('./launch/refreshAndRedirect'),
    import('./loggedIn/LoggedInStack'),
    import('./loggedIn/TabStack'),
    import('./tabBar/NavigationFooter'),
    import('@/features/calendar/CalendarScreen'),
  ]);

const loadFirstScreens = () =>
  readStoredTokens().refreshToken ? loadLoggedIn() : import('@/auth/LoggedOutStack');

async function loadFirstFiles() {
  // What the later imports of the start prepare is needed here.
  await undefined;
  await Promise.all([setupLocale(), loadFirstScreens()]);
}

/** What the first picture needs. Where that fails, the start asks again and says so. */
export const firstFiles = loadFirstFiles();
