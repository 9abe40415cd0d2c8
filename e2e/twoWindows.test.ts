import { openAgenda } from './support/app';
import { backend } from './support/backend';

test('windows that open together all stay signed in', async () => {
  const page = await openAgenda();
  const windows = [page, await page.context().newPage(), await page.context().newPage()];
  await backend.answer({ service: 'sso', path: '/oauth/v2/token', delayMs: 300, times: 20 });
  for (let time = 0; time < 4; time++) {
    await Promise.all(windows.map((each) => each.goto(page.url())));
    await Promise.all(
      windows.map((each) => each.getByTestId('agenda-appointment').first().waitFor()),
    );
  }
}, 60_000);
