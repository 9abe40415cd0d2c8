import { signIn } from '../e2e/support/app';
import { closeBrowser, median, newDevice, timeToPicture } from './browser';
import { scrollBusyWeek } from './busyWeek';

const ROUNDS = 9;
const appUrl = process.env.APP_URL ?? '';
const emptyUrl = process.env.EMPTY_APP_URL ?? '';

/** The rounds alternate, so that a busy moment of the machine slows all of them alike. */
async function measureStarts() {
  const signedIn = await newDevice();
  const page = await signedIn.newPage();
  await page.goto(appUrl);
  await signIn(page);
  await page.getByTestId('calendar-screen').waitFor();
  await page.close();

  const starts = {
    'an empty app': async () => timeToPicture(await newDevice(), emptyUrl, 'first-picture'),
    'cold start to the sign-in screen': async () =>
      timeToPicture(await newDevice(), appUrl, 'login-button'),
    "start with a stored session to the calendar's first rows": () =>
      timeToPicture(signedIn, appUrl, 'agenda-appointment'),
  };
  const results = Object.keys(starts).map((name) => ({
    name,
    times: [] as number[],
    kilobytes: 0,
  }));
  for (let round = 0; round < ROUNDS; round++) {
    for (const result of results) {
      const { milliseconds, kilobytes } = await starts[result.name as keyof typeof starts]();
      result.times.push(milliseconds);
      result.kilobytes = kilobytes;
    }
  }
  return results.map(({ name, times, kilobytes }) => ({
    name,
    milliseconds: median(times),
    kilobytes,
  }));
}

async function main() {
  const [empty, ...starts] = await measureStarts();
  if (!empty) throw new Error('Nothing was measured');
  const { name, milliseconds, kilobytes } = empty;
  console.log(`${name}: ${Math.round(milliseconds)} ms, ${kilobytes} KB of JavaScript`);
  for (const start of starts) {
    const time = `${Math.round(start.milliseconds)} ms (${(start.milliseconds / milliseconds).toFixed(1)} times)`;
    const size = `${start.kilobytes} KB (${(start.kilobytes / kilobytes).toFixed(1)} times)`;
    console.log(`${start.name}: ${time}, ${size}`);
  }
  const longTasks = await scrollBusyWeek(appUrl);
  console.log(
    `a week of 500 events scrolled to its end and back: ${longTasks.length} tasks over 50 ms${longTasks.length ? ` (longest ${Math.round(Math.max(...longTasks))} ms)` : ''}`,
  );
  await closeBrowser();
}

main();
