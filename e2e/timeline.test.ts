/*
 * Works the calendar's grid with mouse, wheel and touch input, and judges it mostly by where
 * elements stand on the screen. Every test uses the page that openGrid gives, which is signed in
 * and shows the wanted view. The grid may go on moving after an input ends, so places are read at
 * rest, after a short wait, or polled until they fit. Prepared errors and aborted requests stand
 * for a failing server and a lost connection.
 */
import type { Page } from 'playwright-core';

import { openApp, PHONE, signIn } from './support/app';
import { backend } from './support/backend';
import { seeAtRest } from './support/rest';

async function openGrid(selectedCalendar: string, device?: Parameters<typeof openApp>[0]) {
  const page = await openApp(device);
  await signIn(page);
  await page.getByTestId('calendar-screen').waitFor();
  // Local storage belongs to the address of the open page, so the settings can be written only
  // after the app has been opened.
  await page.evaluate(
    (settings) => localStorage.setItem('calendarSettings', settings),
    JSON.stringify({ selectedCalendar, showWorkWeek: false }),
  );
  // The app that is running has started without these settings; loading it again lets it start
  // with them.
  await page.reload();
  // Being in the document is enough; the default would also demand that the first visit has a size
  // and is not hidden.
  await page.getByTestId('timeline-appointment').first().waitFor({ state: 'attached' });
  return page;
}

test('the day grid shows the visits, opens around now and offers a new one where it is pressed', async () => {
  // Here the clocks go forward at midnight, so that one day of the year has none.
  const page = await openGrid('day', { timezoneId: 'America/Santiago' });

  // The hour that is running is in view, wherever in the day the test runs.
  await page.waitForFunction(() => {
    // At 9:05 the label looked for is 09:00.
    const hour = `${String(new Date().getHours()).padStart(2, '0')}:00`;
    const labels = [...document.querySelectorAll('*')].filter(
      ({ childElementCount, textContent }) => childElementCount === 0 && textContent === hour,
    );
    // Several elements may carry the text, and a hidden one has no width. One whose top lies
    // between 50 px and the lower edge of the window is enough.
    return labels.some((label) => {
      const { top, width } = label.getBoundingClientRect();
      return width > 0 && top > 50 && top < window.innerHeight;
    });
  });

  const reminder = page.getByTestId('timeline-reminder').first();
  // In the middle of the screen there is room for the click 40 px above the reminder.
  await reminder.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  // The grid may still be on its way to the hour that is running.
  const { x = 0, y = 0 } = (await seeAtRest(page, () => reminder.boundingBox())) ?? {};
  // The reminder at 08:45 has the free minutes of the early morning above it.
  await page.mouse.click(x + 20, y - 40);
  await page.getByTestId('new-appointment-placeholder').waitFor();
});

test('a mouse that drags the grid sideways turns its page and takes a pressed time along', async () => {
  const page = await openGrid('day', { viewport: { width: 1024, height: 768 } });
  const placeholder = page.getByTestId('new-appointment-placeholder');
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the grid first.
  await page.mouse.move(500, 400);
  // Far enough up that the place pressed next does not depend on the hour at which the grid
  // opened.
  await page.mouse.wheel(0, -9000);
  await page.waitForTimeout(400);
  await page.mouse.click(500, 400);
  await placeholder.waitFor();
  // The pointer still rests at 500, 400 after the click, so the drag starts on the placeholder's
  // column and goes 200 px to the left.
  await page.mouse.down();
  await page.mouse.move(300, 400, { steps: 5 });
  await page.mouse.up();
  await placeholder.waitFor({ state: 'detached' });
  await page.waitForFunction(() => {
    // On a Wednesday the name looked for is Thursday. Days beside the window may be in the
    // document as well, hence the check of the left edge.
    const tomorrow = new Date(Date.now() + 24 * 60 * 60 * 1000);
    const name = tomorrow.toLocaleDateString('en', { weekday: 'long' });
    return [...document.querySelectorAll('[data-testid=timeline] [dir]')].some((day) => {
      const { left } = day.getBoundingClientRect();
      return day.textContent === name && left > 0 && left < window.innerWidth;
    });
  });
});

async function swipeToNextWeek(page: Page) {
  await page.mouse.move(250, 500);
  await page.mouse.wheel(200, 0);
  // Waits for the days to settle, so that a following swipe starts from a whole week. The function
  // is defined further down, which works because it is called only when a test runs.
  await seeAtRest(page, () => findDays(page));
}

test('a swipe turns one week, and only a week that is not loaded asks the server', async () => {
  const page = await openGrid('week');

  // Mere GET requests are left out by `sentTo`, so this counts the fetching of events only because
  // the app does not use GET for it. Addresses below this one count too.
  const requests = async () => (await backend.sentTo('/api/calendarevents')).length;
  const before = await requests();
  await swipeToNextWeek(page);
  // The next week was loaded along with the first, so one swipe asks nothing; the second swipe
  // reaches a week that has to be fetched, with exactly one request.
  expect(await requests()).toBe(before);
  await swipeToNextWeek(page);
  while ((await requests()) === before) await page.waitForTimeout(50);
  expect(await requests()).toBe(before + 1);
});

/** Where the numbers of the days in view stand. */
const findDays = (page: Page) =>
  page.getByTestId('timeline').evaluate((timeline) => {
    // Takes elements that hold nothing but one or two digits, in the top 64 px of the grid,
    // without its first 50 px and without days cut off at the right. It gives their middles: a box
    // at 100 that is 31 wide gives 115.5, rounded to 116.
    const { top, left, right } = timeline.getBoundingClientRect();
    return [...timeline.querySelectorAll('*')]
      .filter((element) => /^\d{1,2}$/.test(element.innerHTML))
      .map((element) => element.getBoundingClientRect())
      .filter((box) => box.top < top + 64 && box.left > left + 50 && box.right < right)
      .map((box) => Math.round(box.left + box.width / 2));
  });

test('the days stay above their columns when the browser scrolls on its own', async () => {
  const page = await openGrid('week', { viewport: { width: 1024, height: 768 } });
  const before = await seeAtRest(page, () => findDays(page));
  expect(before).toHaveLength(7);

  // The browser scrolls to whatever gets the focus; a visit of the next week has its day there.
  const visits = page.getByTestId('timeline-appointment');
  // The window is 1024 px wide, so a visit that starts beyond that is not in view yet.
  const places = await visits.evaluateAll((all) => all.map((one) => one.getBoundingClientRect().x));
  const nextWeeks = visits.nth(places.findIndex((x) => x > 1024));
  await nextWeeks.evaluate((visit) => visit.closest<HTMLElement>('[tabindex]')?.focus());
  await seeAtRest(page, () => findDays(page));
  // The visit has to be outside the window again: the grid must not stay where the focus has
  // scrolled it.
  expect((await nextWeeks.boundingBox())?.x).toBeGreaterThan(1024);

  await page.mouse.move(250, 500);
  // Eight turns of 60 px, about a frame apart, make 480 px in small steps as a trackpad would; a
  // turn downwards then follows at once.
  for (let turn = 0; turn < 8; turn++) {
    await page.mouse.wheel(60, 0);
    await page.waitForTimeout(16);
  }
  await page.mouse.wheel(0, 60);
  // Places are compared, not dates, so it does not matter which week is in view as long as its
  // days stand over the same columns.
  expect(await seeAtRest(page, () => findDays(page))).toEqual(before);
});

test('weeks whose events could not be fetched say so instead of looking free', async () => {
  const page = await openGrid('week');
  // Set after the grid has loaded, so the weeks it already has stay good; the second swipe is the
  // one that meets the error.
  await backend.answerAlways({ path: '/api/calendarevents/mobile', status: 500, body: {} });
  await swipeToNextWeek(page);
  await swipeToNextWeek(page);
  const tryAgain = page.getByTestId('fetch-failed').getByRole('button');
  await tryAgain.waitFor();
  // Has to come before the click, or the new attempt would get the error as well.
  await backend.answerTruly();
  await tryAgain.click();
  await page.getByTestId('timeline-appointment').first().waitFor({ state: 'attached' });
});

test('a block of the whole day tells what it is for at any hour', async () => {
  const { blocks } = await backend.state();
  const [block] = Object.values<{ id: number; start: string }>(blocks);
  if (!block) throw new Error('The sample has no block');
  const [day] = block.start.split('T');
  // Keeps the block's day and stretches it from the first second to the last. This is done before
  // the app opens, so that it fetches the block in this shape.
  await backend.change({
    blocks: {
      [block.id]: { start: `${day}T00:00:00`, end: `${day}T23:59:59`, comments: 'Congress' },
    },
  });
  const page = await openGrid('day');
  await page.mouse.move(250, 500);
  // First to the top of the day, then 1500 px down: the start of the block is then well above the
  // screen, yet its name has to show in the upper half.
  await page.mouse.wheel(0, -4000);
  await page.mouse.wheel(0, 1500);
  await page.waitForFunction(() => {
    const name = document.querySelector('[data-testid=timeline-block]')?.querySelector('[dir]');
    const { top = 0 } = name?.getBoundingClientRect() ?? {};
    return name?.textContent === 'Congress' && top > 100 && top < window.innerHeight / 2;
  });
});

test('events that the device has kept show without a connection, but not as if they were new', async () => {
  const page = await openGrid('week');
  // Without this wait the reload could come before anything is stored, and there would be nothing
  // to show.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('calendarEvents'));
  await page.route('**/calendarevents/mobile', (route) => route.abort());
  await page.reload();
  await page.getByText('may not be up to date').waitFor();
  await page.getByTestId('timeline-appointment').first().waitFor({ state: 'attached' });
});

type Finger = [x: number, y: number];

/** Moves fingers over the screen, each from its first place to its second. */
async function drag(page: Page, ...ways: [from: Finger, to: Finger][]) {
  // Playwright's own touchscreen only taps, so fingers that move are sent through the browser's
  // debugging protocol.
  const session = await page.context().newCDPSession(page);
  // The share runs from 0 to 1 along each way: from 420 to 270, step 5 of 15 gives 370. A finger
  // keeps its index as id, by which the browser follows it from event to event.
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', share = 0) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: ways.map(([from, to], id) => ({
        id,
        x: from[0] + share * (to[0] - from[0]),
        y: from[1] + share * (to[1] - from[1]),
      })),
    });
  await send('touchStart');
  for (let step = 1; step <= 15; step++) await send('touchMove', step / 15);
  // The protocol wants an empty list of points when the touch ends, so `send` can't be used here.
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.waitForTimeout(600);
}

/** Where an hour's line stands; without a name, the one nearest to the middle of the screen. */
async function findHour(page: Page, wanted = '') {
  const hours = await page.getByText(/^\d\d:00$/).evaluateAll((elements) =>
    elements.map((element) => ({
      name: element.textContent ?? '',
      y: element.getBoundingClientRect().top,
    })),
  );
  // An empty name is part of every name, so without a wanted hour all labels compete and the
  // smallest distance wins.
  const fromMiddle = ({ y }: { y: number }) => Math.abs(y - PHONE.height / 2);
  const [nearest] = hours
    .filter(({ name }) => name.includes(wanted))
    .sort((a, b) => fromMiddle(a) - fromMiddle(b));
  if (!nearest) throw new Error('The grid shows no hours');
  return nearest;
}

test('a finger scrolls the hours, and two enlarge those between them', async () => {
  const page = await openGrid('day');
  const { name, y } = await findHour(page);
  await drag(page, [
    [200, 420],
    [200, 270],
  ]);
  // The finger went up by 150 px, and the same hour has to follow by more than half of that. It is
  // looked up by name, as another may be nearest to the middle now.
  expect(y - (await findHour(page, name)).y).toBeGreaterThan(75);

  const middle = await findHour(page);
  const heightOfReminder = async () =>
    (await page.getByTestId('timeline-reminder').first().boundingBox())?.height ?? 0;
  const height = await heightOfReminder();
  // The fingers start 80 px apart and end 200 px apart, 2.5 times as far, with the hour's line
  // midway between them.
  await drag(
    page,
    [
      [200, middle.y - 40],
      [200, middle.y - 100],
    ],
    [
      [200, middle.y + 40],
      [200, middle.y + 100],
    ],
  );
  expect(await heightOfReminder()).toBeGreaterThan(height * 1.3);
  // The hour between the fingers has to stay roughly in place, or the enlarging would carry away
  // what the user is looking at.
  expect(Math.abs((await findHour(page, middle.name)).y - middle.y)).toBeLessThan(40);
});
