import { chooseDoctor, openAgenda, openApp, signIn } from './support/app';
import { backend } from './support/backend';

/** As on a busy machine, what one window stores reaches the others later than its lock. */
function learnLate() {
  const late = new Map<string, string | null>();
  const { getItem, setItem } = Storage.prototype;
  Object.assign(Storage.prototype, {
    getItem(this: Storage, key: string) {
      return late.has(key) ? late.get(key) : getItem.call(this, key);
    },
    setItem(this: Storage, key: string, text: string) {
      late.delete(key);
      setItem.call(this, key, text);
    },
  });
  window.addEventListener('storage', ({ key, oldValue }) => {
    if (!key || late.has(key)) return;
    late.set(key, oldValue);
    setTimeout(() => late.delete(key), 400);
  });
}

test('windows that open together all stay signed in', async () => {
  const page = await openAgenda();
  await page.context().addInitScript(learnLate);
  const windows = [page, await page.context().newPage()];
  // Each renewal takes long enough for the other window to be launching meanwhile.
  await backend.answerAlways({ service: 'sso', path: '/oauth/v2/token', delayMs: 300 });
  for (let time = 0; time < 3; time++) {
    await Promise.all(windows.map((each) => each.goto(page.url())));
    for (const each of windows) await each.getByTestId('agenda-appointment').first().waitFor();
  }
});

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
