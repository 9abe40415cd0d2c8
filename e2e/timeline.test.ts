import { closeBrowser, openApp, signIn } from './support/app';
import { backend } from './support/backend';

beforeEach(() => backend.reset());
afterAll(closeBrowser);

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

  const hour = await page.evaluate(() => new Date().getHours());
  if (hour > 1 && hour < 20) await page.getByText(`${String(hour).padStart(2, '0')}:00`).waitFor();

  const reminder = page.getByTestId('timeline-reminder').first();
  await reminder.scrollIntoViewIfNeeded();
  const box = await reminder.boundingBox();
  if (!box) throw new Error('The reminder is not in view');
  // The reminder at 08:45 has the free minutes of the early morning above it.
  await page.mouse.click(box.x + box.width / 2, box.y - 40);
  await page.getByTestId('new-appointment-placeholder').waitFor();
});
