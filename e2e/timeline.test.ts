import { openApp, signIn } from './support/app';
import { backend } from './support/backend';

test('the day grid shows the visits, opens around now and offers a new one where it is pressed', async () => {
  const page = await openApp();
  await signIn(page);
  await page.getByTestId('calendar-screen').waitFor();
  await page.evaluate(() =>
    localStorage.setItem(
      'calendarSettings',
      JSON.stringify({ selectedCalendar: 'day', showWorkWeek: false }),
    ),
  );
  await page.reload();
  await page.getByTestId('timeline-appointment').first().waitFor({ state: 'attached' });

  // The hour that is running is in view, wherever in the day the test runs.
  await page.waitForFunction(() => {
    const hour = `${String(new Date().getHours()).padStart(2, '0')}:00`;
    const labels = [...document.querySelectorAll('*')].filter(
      ({ childElementCount, textContent }) => childElementCount === 0 && textContent === hour,
    );
    return labels.some((label) => {
      const { top, width } = label.getBoundingClientRect();
      return width > 0 && top > 50 && top < window.innerHeight;
    });
  });

  const reminder = page.getByTestId('timeline-reminder').first();
  await reminder.scrollIntoViewIfNeeded();
  const box = await reminder.boundingBox();
  if (!box) throw new Error('The reminder is not in view');
  // The reminder at 08:45 has the free minutes of the early morning above it.
  await page.mouse.click(box.x + box.width / 2, box.y - 40);
  await page.getByTestId('new-appointment-placeholder').waitFor();
});

test('a swipe turns one week, and only a week that is not loaded asks the server', async () => {
  const page = await openApp();
  await signIn(page);
  await page.getByTestId('calendar-screen').waitFor();
  await page.evaluate(() =>
    localStorage.setItem(
      'calendarSettings',
      JSON.stringify({ selectedCalendar: 'week', showWorkWeek: false }),
    ),
  );
  await page.reload();
  await page.getByTestId('timeline-appointment').first().waitFor({ state: 'attached' });

  const requests = async () =>
    (await backend.requests()).filter(({ path }) => path.endsWith('/calendarevents/mobile')).length;
  const swipe = async () => {
    await page.mouse.move(250, 500);
    await page.mouse.wheel(200, 0);
    await page.waitForTimeout(900);
  };
  const before = await requests();
  await swipe();
  expect(await requests()).toBe(before);
  await swipe();
  expect(await requests()).toBe(before + 1);
});
