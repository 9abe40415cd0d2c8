/*
 * Starts the app under hard conditions and watches where the launch ends: at the calendar, at the
 * login, at a message with 'Try again', behind the upgrade wall or on the screen of a link. Tokens
 * and configuration are changed in the backend, requests are stopped or slowed in the browser, and
 * storage is damaged in the page itself. Renewals are counted from the backend's record, which
 * shows whether a launch has renewed the session once, twice or not at all.
 */
import { goTo, loseAnswer, openAgenda, openApp } from './support/app';
import { backend } from './support/backend';

/**
 * Signing in uses the same path, so the grant type has to tell renewals apart.
 */
async function countRefreshes() {
  const grants = await backend.sentTo('/oauth/v2/token');
  return grants.filter(({ body }) => body.grant_type === 'refresh_token').length;
}

test('a session goes on after a restart, and when its token expires', async () => {
  const page = await openAgenda();
  await page.reload();
  await page.getByTestId('agenda-appointment').first().waitFor();
  expect(await countRefreshes()).toBe(1);

  await backend.change({ sso: { accessTokens: null } });
  // Has to listen before the click; the response could otherwise pass before anyone waits for it.
  const renewed = page.waitForResponse('**/oauth/v2/token');
  await page.getByTestId('next-week').click();
  await renewed;
  await page.getByTestId('agenda-appointment').first().waitFor();
  expect(await countRefreshes()).toBe(2);
});

test('a session that cannot be renewed ends at the login, which says so', async () => {
  const page = await openAgenda();
  await backend.change({ sso: { accessTokens: null, refreshTokens: null } });
  await page.reload();
  await page.getByTestId('login-button').waitFor();
  await page.getByTestId('toast-message').waitFor();
});

test('without a connection the launch can be tried again', async () => {
  const page = await openAgenda();
  await page.route('**/oauth/v2/token', (route) => route.abort(), { times: 1 });
  await page.reload();
  await page.getByText('Try again', { exact: true }).click();
  await page.getByTestId('agenda-appointment').first().waitFor();
});

test('a renewal whose answer got lost leaves the user signed in', async () => {
  const page = await openAgenda();
  await page.route('**/oauth/v2/token', loseAnswer, { times: 1 });
  await page.reload();
  await page.getByText('Try again', { exact: true }).click();
  await page.getByTestId('agenda-appointment').first().waitFor();
});

// The second pattern takes files under `/web/` except those that begin with `__` or `index-`:
// `/web/vendor.js` is stopped, `/web/index-1.js` is not. So the two rows stop different files.
test.each([
  ['its own code', /\/web\/index-/],
  ['what it loads first', /\/web\/(?!__|index-)/],
])('a start that lacks %s says so, and can be tried again', async (_, files) => {
  const page = await openAgenda();
  await page.route(files, (route) => route.abort());
  await page.reload();
  await page.getByText('The app could not be loaded.').waitFor();
  await page.unroute(files);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByTestId('agenda-appointment').first().waitFor();
});

test('a slow or damaged start still reaches the calendar or the login', async () => {
  const page = await openAgenda();
  await backend.answerAlways({ service: 'remote-config', path: '/*', held: true });
  await page.reload();
  await page.getByTestId('agenda-appointment').first().waitFor();

  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"damaged');
  });
  await page.reload();
  await page.getByTestId('login-button').waitFor();
});

test('a session that has lost its tokens leaves nothing to the next user', async () => {
  const page = await openAgenda();
  // The id must have been stored first, or the check at the end would pass without anything having
  // been cleared.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('90101'));
  await page.evaluate(() => localStorage.removeItem('store-mmkv-storage/AUTH_TOKENS'));
  await page.reload();
  await page.getByTestId('login-button').waitFor();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('90101');
});

test('an outdated version stays behind the wall until it is welcome again', async () => {
  const page = await openAgenda();
  const refreshes = await countRefreshes();
  await backend.change({ remoteConfig: { showUpgradeWall: 'true' } });
  await page.reload();
  await page.getByText('Update my app').waitFor();
  // Behind the wall the launch stops before it renews the session.
  expect(await countRefreshes()).toBe(refreshes);

  await backend.change({ remoteConfig: { showUpgradeWall: 'false' } });
  const comeBack = () => document.dispatchEvent(new Event('visibilitychange'));
  // The return is signalled twice in a row, yet the count below may rise by just one: both must
  // lead to a single renewal.
  await page.evaluate(comeBack);
  await page.evaluate(comeBack);
  await page.getByTestId('agenda-appointment').first().waitFor();
  expect(await countRefreshes()).toBe(refreshes + 1);
});

test('a wall that the app learns of only after its start stands in the way then', async () => {
  const page = await openAgenda();
  await backend.change({ remoteConfig: { showUpgradeWall: 'true' } });
  await backend.hold({ service: 'remote-config', path: '/*' });
  await page.reload();
  await page.getByTestId('agenda-appointment').first().waitFor();
  await backend.answerTruly();
  await page.getByText('Update my app').waitFor();
});

test.each([
  ['/go-to-path?route=patientsScreen_detail&patientId=12', 'patientsScreen_detail'],
  ['/go-to-path?route=DEVELOPMENT_SCREEN', undefined],
  ['/uploadpicture?token=one&env=es', 'GlobalModalStack'],
])('the link %s opens %s', async (path, screen) => {
  const page = await openAgenda();
  await goTo(page, path);
  // `attached` and not visible, since the screen that the link opens may cover the calendar.
  await page.getByTestId('agenda-appointment').first().waitFor({ state: 'attached' });
  const seeAfterLaunch = async () => {
    const views = (await backend.events()).map(({ params }) => params.screen_name).filter(Boolean);
    // Takes the screens after the last login: `['A', 'LoggedIn', 'B']` gives `['B']`. Without a
    // 'LoggedIn' the index is -1, and the whole list is returned.
    return views.slice(views.lastIndexOf('LoggedIn') + 1);
  };
  // A link opens its screen half a second after the launch.
  await page.waitForTimeout(1000);
  while (screen && (await seeAfterLaunch()).length === 0) await page.waitForTimeout(50);
  expect(await seeAfterLaunch()).toEqual(screen ? [screen] : []);
});

test('a screen opens in whatever order its files arrive', async () => {
  const page = await openApp();
  let [asked, late] = [0, 0];
  await page.route('**/static/js/web/*.js', async (route) => {
    asked += 1;
    // Holds back one file per load, the third to the sixth in turn, by 600 ms. Before the loop
    // `late` is 0, which `asked` cannot equal once it has been raised.
    if (asked === late) await new Promise((resolve) => setTimeout(resolve, 600));
    await route.continue();
  });
  for (const next of [3, 4, 5, 6]) {
    [asked, late] = [0, next];
    await page.reload();
    await page.getByTestId('login-button').waitFor();
  }
});
