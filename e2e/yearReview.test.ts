/*
 * Goes through the review of the year with the mouse, then compares the events that the app has
 * reported. A tap is aimed at the story that the step before has brought up, so the order of the
 * stories matters. The second test lets the fetch fail and leaves by the closing button.
 */
import { goTo, openAgenda } from './support/app';
import { backend } from './support/backend';

const ACCOUNT = 'doctor@example.com';

test('the year plays by itself, waits under a finger, follows taps and ends with a button', async () => {
  await backend.change({
    accounts: { [ACCOUNT]: { wrapped: { reviewsReceived: 0, canBeUpsold: false } } },
  });
  const page = await openAgenda();
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('year-review-banner').getByText('Start review').click();
  const shows = (text: string) => page.getByRole('heading', { name: text }).waitFor();

  await shows('Let’s look back on 2023...');
  await page.mouse.move(300, 500);
  await page.mouse.down();
  // After 8 s under the pressed button the first story must still be there; once released, the
  // next comes without a tap.
  await page.waitForTimeout(8000);
  await shows('Let’s look back on 2023...');
  await page.mouse.up();
  await shows('Elena, your profile got 18,450 views');

  const tap = (story: string, x: number) =>
    page.getByTestId(`story-${story}`).click({ position: { x, y: 500 } });
  // A tap near the left edge goes back, here to the opening story; those at 300 in the loop go
  // forward.
  await tap('profileViews', 100);
  for (const [story, next] of [
    ['presentation', '18,450 views'],
    ['profileViews', '1,284 patients'],
    ['patientsAttended', '2,310 visits'],
    ['visitsPerformed', 'rating of 4.9'],
    ['averageRating', 'Thank you'],
  ] as const) {
    await tap(story, 300);
    // Without this wait the next tap could come before its story is there.
    await shows(next);
  }
  await page.getByTestId('year-review-finish').click();
  await page.getByTestId('year-review-close').waitFor({ state: 'detached' });

  const told = (await backend.events()).filter(({ name }) => name.startsWith('YEAR_WRAP'));
  // The opening page and the views appear twice because of the one step back.
  expect(told.map(({ name }) => name.replace('YEAR_WRAP__', ''))).toEqual([
    'start',
    'start_page',
    'profile_views',
    'start_page',
    'profile_views',
    'patients',
    'visits',
    'rating',
    'end',
    'finish',
  ]);
});

test('a year that can’t be fetched still lets the doctor out', async () => {
  await backend.answerAlways({ path: '/api/kelvora-wrapped', status: 500 });
  const page = await openAgenda();
  await goTo(page, '/?showWrapped');
  await page.getByTestId('fetch-failed').waitFor();
  await page.getByTestId('year-review-close').click();
  await page.getByTestId('year-review-close').waitFor({ state: 'detached' });
});
