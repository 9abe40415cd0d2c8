/*
 * Plays the year's stories for 20 seconds and gives the share of frames that did not come,
 * measured against 60 a second.
 */
import { openCalendar } from './browser';
import type { Result } from './results';

const FRAMES_A_SECOND = 60;
const SECONDS = 20;

/** The year's stories while they play and follow one another. */
export async function measureStories(): Promise<Result[]> {
  const { device, page } = await openCalendar('agenda-appointment');
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('year-review-banner').getByText('Start review').click();
  await page
    .getByTestId(/^story-/)
    .first()
    .waitFor();
  const frames = await page.evaluate(async (seconds) => {
    let frames = 0;
    // The first frame only sets the start. Later ones count until one comes 20 seconds or more
    // after it.
    const start = await new Promise<number>(requestAnimationFrame);
    while ((await new Promise<number>(requestAnimationFrame)) < start + seconds * 1000) frames++;
    return frames;
  }, SECONDS);
  await device.close();
  // Of 1,200 expected frames, 1,176 would give 0.02 and miss the goal. A faster screen yields more
  // than 1,200, and Math.max then keeps the share at 0.
  return [
    {
      name: `stories: share of ${FRAMES_A_SECOND} frames a second that is missing`,
      value: Math.max(0, 1 - frames / (FRAMES_A_SECOND * SECONDS)),
      goal: 0.01,
    },
  ];
}
