/*
 * Drives the agenda in a browser against the test backend: moving between days and weeks, blocking
 * slots, filtering schedules and choosing colours. The tests act on a page from openAgenda, then
 * check what it shows, what the backend was sent or what it now holds. Special answers are set
 * before the step that fetches them. Some tests press by screen position on purpose, because a
 * locator would follow its element and hide a shift of the rows.
 */
import type { Page } from 'playwright-core';

import { openAgenda } from './support/app';
import { backend } from './support/backend';
import { USUAL_MOMENT } from './support/clock';
import { seeAtRest } from './support/rest';

const AGENDA = '/api/slots-agenda/mobile';
const BLOCKS = '/api/blocks';

async function showEvents(page: Page) {
  await page.getByTestId('action-hamburger').click();
  await page.getByTestId('calendar-view-allEvents').click();
}

/**
 * The open screen may offer either way back. If both match, the one later in the document is
 * taken.
 */
const leave = (page: Page) =>
  page.getByText('Go back').or(page.getByTestId('header-back-button')).last();

/** A point on a visit that is in view: the list also holds rows above and below. */
const findVisit = (page: Page) =>
  page.getByTestId('agenda-appointment').evaluateAll((visits) => {
    const boxes = visits.map((visit) => visit.getBoundingClientRect());
    // Takes the topmost visit that starts below 200 px: of tops at -40, 150, 260 and 340 it is the
    // one at 260, and the point lies at 270. With none there the point is (20, 10).
    const { x, y } = boxes.sort((a, b) => a.y - b.y).find((box) => box.y > 200) ?? { x: 0, y: 0 };
    return { x: x + 20, y: y + 10 };
  });

const textAt = (page: Page, place: { x: number; y: number }) =>
  page.evaluate(({ x, y }) => document.elementFromPoint(x, y)?.textContent, place);

/**
 * Puts a time on the day of USUAL_MOMENT, whose first ten characters are the date.
 */
const at = (time: string) => `${USUAL_MOMENT.slice(0, 10)}T${time}:00`;

test('the agenda starts at today and keeps its place while a visit is open', async () => {
  const page = await openAgenda();
  const header = page.getByTestId('agenda-day').last();
  expect(await header.textContent()).toContain('06');

  await page.getByTestId('next-week').click();
  await page.getByText('Monday').first().waitFor();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 1000);
  const place = await seeAtRest(page, () => findVisit(page));
  // The text under the point is kept, and the same point must show it again after the way back. A
  // list that returned even one row off would fail.
  const row = await textAt(page, place);
  await page.mouse.click(place.x, place.y);
  await leave(page).click();
  await page.getByTestId('agenda-appointment').first().waitFor();
  // The rows find their places within the first moments.
  await page.waitForFunction(
    ({ x, y, text }) => document.elementFromPoint(x, y)?.textContent === text,
    { ...place, text: row },
  );
});

test('two quick presses block a free slot once, and the block can be taken back', async () => {
  const page = await openAgenda();
  await page.getByTestId('next-week').click();
  await page.getByText('Monday').first().waitFor();
  const blocks = page.getByTestId('agenda-block');
  // Counted after the week has changed, since the blocks of another week would spoil the
  // comparison.
  const before = await blocks.count();
  await page.getByTestId('block-free-slot').first().dblclick();
  await page.getByText('Block', { exact: true }).first().waitFor();
  // The array must match in length too, so a second POST from the second press would fail here.
  expect(await backend.sentTo(BLOCKS)).toMatchObject([{ method: 'POST' }]);
  expect(await blocks.count()).toBe(before + 1);

  await showEvents(page);
  const block = blocks.filter({ hasText: /^Block/ }).first();
  await block.getByTestId('delete-block').click();
  await block.waitFor({ state: 'detached' });
  expect(await backend.sentTo(BLOCKS)).toMatchObject([{ method: 'POST' }, { method: 'DELETE' }]);
});

test("two quick presses on a day's arrow lead two days on", async () => {
  const page = await openAgenda();
  await page.getByTestId('next-week').click();
  const arrow = page.getByLabel('Tuesday').first();
  await arrow.waitFor();
  // The place is read once, and both presses go to it. After the first, the rows have moved on by
  // a day, so the second press meets whatever arrow lies there now.
  const { x = 0, y = 0 } = (await arrow.boundingBox()) ?? {};
  for (let press = 0; press < 2; press++) await page.mouse.click(x + 10, y + 10);
  // From Monday the first press leads to Tuesday and the second to Wednesday, whose name must then
  // stand at that height.
  await page.waitForFunction(
    (place) =>
      document.elementFromPoint(60, place)?.parentElement?.textContent?.includes('Wednesday'),
    y + 10,
  );
});

test('a block that a colleague has deleted leaves the list once it has been pressed', async () => {
  const page = await openAgenda();
  await showEvents(page);
  const block = page.getByTestId('agenda-block').first();
  await block.waitFor();
  const { blocks } = await backend.state();
  // Changed straight in the backend, so the open list still shows the blocks when one is pressed.
  await backend.change({
    blocks: Object.fromEntries(Object.keys(blocks).map((id) => [id, null])),
  });
  await block.click();
  await block.waitFor({ state: 'detached' });
});

test('a failed refresh keeps the rows, and a week that failed can be loaded again', async () => {
  const page = await openAgenda();
  await backend.answerAlways({ path: AGENDA, status: 500, body: {} });
  // The wait for the response begins before the press, or a quick answer could slip by unseen.
  await Promise.all([
    page.waitForResponse((response) => response.status() === 500),
    page.getByTestId('calendar-today').click(),
  ]);
  expect(await page.getByTestId('agenda-appointment').count()).toBeGreaterThan(3);

  // The failing answer still stands, so the next week has no rows of its own to fall back on and
  // must offer another try.
  await page.getByTestId('next-week').click();
  const tryAgain = page.getByTestId('fetch-failed').getByRole('button');
  await tryAgain.waitFor();
  await backend.answerTruly();
  await tryAgain.click();
  await page.getByTestId('agenda-appointment').first().waitFor();
});

test('the filter hides a schedule but never the last one', async () => {
  const page = await openAgenda();
  await page.getByTestId('action-hamburger').click();
  const schedules = page.getByTestId(/^schedule-filter-/);
  await schedules.first().waitFor();
  const count = await schedules.count();
  // Each schedule is pressed once, the last one too. Of three, the first two would be hidden and
  // the third press would change nothing, leaving 1/3.
  for (const schedule of await schedules.all()) await schedule.click({ force: true });
  await page.getByText(`Calendars displayed: 1/${count}`).first().waitFor();
  const countAskedFor = async () => (await backend.sentTo(AGENDA)).at(-1)?.body.schedules.length;
  // The text can change before the request goes out, so the latest request is looked at until it
  // names one schedule.
  while ((await countAskedFor()) !== 1) await page.waitForTimeout(50);
});

test('rows without a schedule, a colour, an end or a name still show', async () => {
  // Each item lacks something: the visit has no patient and no end, the block no end and a colour
  // id of 999, and the reminder no time at all.
  const items = [
    { type: 'day', date: at('00:00') },
    { type: 'appointment', id: 1, start: at('09:00'), patient: null },
    { type: 'freeSlot', start: at('10:00'), end: at('10:30') },
    { type: 'holiday', externalId: 'h', start: at('11:00'), name: 'Away' },
    { type: 'block', id: 2, start: at('12:00'), colorSchemaId: 999 },
    { type: 'reminder', id: 3, title: 'Call back' },
  ];
  await backend.answerAlways({ path: AGENDA, body: { items, dayIndexes: [0], todayIndex: 0 } });
  const page = await openAgenda();
  // "Create appointment" and "Block" are not in the items, so the app must supply these words
  // itself.
  for (const text of ['9:00', 'Create appointment', 'Away', 'Block', 'Call back']) {
    await page.getByText(text, { exact: true }).first().waitFor();
  }
});

test('of two quick choices of colours the server keeps the last', async () => {
  const page = await openAgenda();
  const path = '/api/settings/calendarColorsByType';
  // The delay keeps a save under way while the next choice is made, which is when an older one
  // could win.
  await backend.answer({ path, method: 'POST', delayMs: 800 });
  await page.getByTestId('action-hamburger').click();
  let saved = 0;
  // Listening starts before the presses and ends with the second POST's answer. The state read
  // after only one might not be final.
  const areBothSaved = page.waitForResponse((response) => {
    if (response.url().endsWith(path) && response.request().method() === 'POST') saved += 1;
    return saved === 2;
  });
  await page.getByTestId('colors-by-service').click();
  await page.getByTestId('colors-by-service').click();
  await areBothSaved;
  // The second press on the same entry takes the first one back, so "service" must not be what
  // remains stored.
  expect(JSON.stringify(await backend.state())).not.toContain('"calendarColorsByType":"service"');
});
