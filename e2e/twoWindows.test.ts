import { chooseDoctor, openAgenda, openApp, signIn } from './support/app';
import { backend } from './support/backend';

test('windows that open together all stay signed in', async () => {
  const page = await openAgenda();
  const windows = [page, await page.context().newPage()];
  // Each renewal takes long enough for the other window to be launching meanwhile.
  await backend.answerAlways({ service: 'sso', path: '/oauth/v2/token', delayMs: 300 });
  for (let time = 0; time < 3; time++) {
    await Promise.all(windows.map((each) => each.goto(page.url())));
    for (const each of windows) await each.getByTestId('agenda-appointment').first().waitFor();
  }
}, 60_000);

test('a change of doctor reaches the other windows', async () => {
  const page = await openApp();
  await signIn(page, 'secretary@example.com', 'Dr. Elena');
  await page.getByTestId('calendar-screen').waitFor();
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByText('Consulta Chamberí').first().waitFor();

  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('change-host').click();
  await chooseDoctor(page, 'Dr. Jorge');
  for (const each of [other, page]) {
    await each.getByText('Centro Dermatológico Goya').first().waitFor();
    expect(await each.getByText('Consulta Chamberí').count()).toBe(0);
  }
});
