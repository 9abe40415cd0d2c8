import { openAgenda } from './support/app';
import { backend } from './support/backend';

test('windows that open together all stay signed in', async () => {
  const page = await openAgenda();
  const windows = [page, await page.context().newPage()];
  // Each renewal takes long enough for the other window to be launching meanwhile.
  await backend.answer({ service: 'sso', path: '/oauth/v2/token', delayMs: 300, times: 20 });
  for (let time = 0; time < 3; time++) {
    await Promise.all(windows.map((each) => each.goto(page.url())));
    for (const each of windows) await each.getByTestId('agenda-appointment').first().waitFor();
  }
}, 60_000);
