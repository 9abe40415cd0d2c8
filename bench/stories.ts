import { openCalendar } from './browser';
import type { Result } from './results';

const FRAMES_A_SECOND = 60;
const SECONDS = 20;

const countFrames = (seconds: number) =>
  new Promise<number>((resolve) => {
    let frames = 0;
    let end = 0;
    requestAnimationFrame(function draw(now) {
      end ||= now + seconds * 1000;
      if (now >= end) return resolve(frames);
      frames++;
      requestAnimationFrame(draw);
    });
  });

/** The year's stories while they play and follow one another. */
export async function measureStories(): Promise<Result[]> {
  const { device, page } = await openCalendar('agenda-appointment');
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('year-review-banner').getByText('Start review').click();
  await page
    .getByTestId(/^story-/)
    .first()
    .waitFor();
  const frames = await page.evaluate(countFrames, SECONDS);
  await device.close();
  return [
    {
      name: `stories: share of ${FRAMES_A_SECOND} frames a second that is missing`,
      value: Math.max(0, 1 - frames / (FRAMES_A_SECOND * SECONDS)),
      goal: 0.01,
    },
  ];
}
