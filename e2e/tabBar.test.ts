/*
 * Works the tab bar in a browser against the local back end. A test prepares state or answers
 * there, opens the agenda and finds the tabs by role and name. What the app reported is read from
 * the back end's log of events, not from the page.
 */
import { goTo, openAgenda } from './support/app';
import { backend } from './support/backend';

const getSwitches = async () =>
  (await backend.events())
    .filter(({ name }) => name.startsWith('APP_FOOTER'))
    .map(({ name, params }) => [name, params.doctor_country]);

test('tabs tell what is unread, change the screen at once and report it', async () => {
  // 150 unread alerts appear in the tab's name as +100.
  await backend.change({ unreadAlerts: 150 });
  const page = await openAgenda();
  await page.getByRole('tab', { name: '+100 Notifications' }).click();
  await page.getByRole('tab', { name: 'Notifications', selected: true }).waitFor();
  await page.getByTestId('calendar-screen').waitFor({ state: 'hidden' });
  await page.getByRole('tab', { name: 'Calendar' }).click();
  await page.getByTestId('calendar-screen').waitFor();

  // The log is filled apart from the clicks, so it is polled until both events are there;
  // comparing at once could meet a shorter list.
  while ((await getSwitches()).length < 2) await page.waitForTimeout(50);
  expect(await getSwitches()).toEqual([
    ['APP_FOOTER__click_notifications_button', 'es'],
    ['APP_FOOTER__calendar_agenda', 'es'],
  ]);
});

test('tabs that the account may not open are absent, and failed counts disturb nobody', async () => {
  const userAccesses = [{ accessId: 0, enabled: false }];
  await backend.change({
    accounts: { 'doctor@example.com': { profile: { userAccesses } } },
    features: { DoctorIntegratedWithQvPhone: true },
  });
  // Prepared before the app opens, so that its first question about the count fails too.
  await backend.answerAlways({ path: '/api/alerts/unread/count', status: 500 });
  const page = await openAgenda();
  await page.getByRole('tab', { name: 'Messages' }).waitFor({ state: 'detached' });
  const keys = await page
    .getByRole('tab')
    .evaluateAll((tabs) => tabs.map((tab) => tab.getAttribute('data-testid')));
  expect(keys).toEqual(['tab-calendarScreen', 'tab-alertsScreen_list', 'tab-settingsScreen_list']);
  expect(await page.getByText('Close').count()).toBe(0);
});

test('a link to a tab waits for the tab', async () => {
  const page = await openAgenda();
  // Set once the agenda is open: its own launch is not slowed, but a profile asked for from here
  // on takes 1500 ms longer.
  await backend.answerAlways({ path: '/api/profile', method: 'GET', delayMs: 1500 });
  await goTo(page, '/go-to-path?route=conversationList');
  await page.getByRole('tab', { name: 'Messages', selected: true }).waitFor();
});
