/*
 * Takes blocks, and in two shared tables reminders, from the form through saving, editing and
 * deletion in a page driven by Playwright. The tests decide beforehand how the backend or a page
 * route will treat the coming request, press, and then compare the screen with what the backend
 * received or holds. That setup has to stand before the press, or the request would pass it by.
 * Waits come before `count()` and `allTextContents()`, which read the page as it is at that
 * moment.
 */
import type { Page } from 'playwright-core';

import { loseAnswer, loseFirstAnswer, openAgenda } from './support/app';
import { backend } from './support/backend';
import { seeBounce } from './support/bounce';
import { shiftDates } from './support/clock';

const BLOCKS = '/api/blocks';

/**
 * Waiting for the form between the two presses makes the second Enter reach the form and not the
 * menu entry. Callers get a form that is open and still unsaved.
 */
async function openNewBlock(page: Page) {
  await page.getByTestId('add-button').click();
  await page.getByTestId('add-block').press('Enter');
  await page.getByTestId('block-form').waitFor();
  // Pressed twice, it must not save what nobody has filled in.
  await page.keyboard.press('Enter');
}

test('a new block is saved once, shows its details and bounces in the calendar', async () => {
  const page = await openAgenda();
  // An agenda that was asked for before the save doesn't hold the block, and must not be waited for.
  await page.route('**/slots-agenda/mobile', () => undefined, { times: 1 });
  // This press asks for the agenda that the route leaves pending: its handler neither continues
  // nor answers the request. With `times: 1`, the later requests go through.
  await page.getByTestId('calendar-today').click();
  await openNewBlock(page);
  await page.getByTestId('block-schedule').click();
  await page.getByText('Clínica Alameda').last().click();
  await page.getByTestId('block-comments').fill('Dentist');
  // The double click would make two blocks if both presses were taken. `toMatchObject` below
  // compares the length of the list, so a second request fails the test, while further fields in
  // the body are ignored.
  await page.getByTestId('event-save').dblclick();
  await seeBounce(page, 'agenda-block', 'Dentist');
  await page.getByTestId('event-details').getByText('Calle de Alcalá 112').waitFor();

  const sent = await backend.sentTo(BLOCKS);
  const block = { comments: 'Dentist', allDay: false, doctorId: 101, schedules: [13] };
  expect(sent).toMatchObject([{ body: block }]);
  const { start, end } = sent[0]?.body ?? {};
  expect(Date.parse(end) - Date.parse(start)).toBe(60 * 60_000);
});

// A case gives the time to start at and the texts expected in the agenda. An hour from 23:30 ends
// at 0:30 the next day, so the one block is listed under both days with the same full text.
test.each([
  [
    '2026-12-31T23:30:00',
    ['31-12-2026 23:30 - 01-01-2027 0:30', '31-12-2026 23:30 - 01-01-2027 0:30'],
  ],
  // The clocks go forward at two: this is one hour.
  ['2026-03-29T01:30:00', ['1:30 - 3:30']],
])('a block that is made at %s lasts an hour and shows on each of its days', async (now, rows) => {
  await backend.reset(now);
  const page = await openAgenda();
  await openNewBlock(page);
  await page.getByTestId('block-comments').fill('Dentist');
  await page.getByTestId('event-save').click();
  const shown = page.getByTestId('agenda-block').filter({ hasText: 'Dentist' });
  // `allTextContents` doesn't wait, so the last expected row has to be there first: with two rows,
  // that is `nth(1)`. The comparison then also fails on a row too many.
  await shown.nth(rows.length - 1).waitFor();
  expect(await shown.allTextContents()).toEqual(
    rows.map((times) => expect.stringContaining(times)),
  );
});

test('a failed save keeps what was typed, even in a form that was closed', async () => {
  const page = await openAgenda();
  await openNewBlock(page);
  await page.getByTestId('block-comments').fill('Typed with care');
  await backend.answer({ path: BLOCKS, method: 'POST', status: 500, body: {} });
  await page.getByTestId('event-save').click();
  await page.getByText('There was an error').waitFor();
  expect(await page.getByTestId('block-comments').inputValue()).toBe('Typed with care');

  await backend.hold({ path: BLOCKS, method: 'POST', status: 500, body: {} });
  await page.getByTestId('event-save').click();
  // This click lands beside the form and closes it while the save is still held. The 500 therefore
  // arrives with no form on the screen, and the form has to come back by itself with the text in
  // it.
  await page.mouse.click(200, 20);
  await page.getByTestId('block-form').waitFor({ state: 'detached' });
  await backend.answerTruly();
  await page.getByTestId('block-form').waitFor();
  expect(await page.getByTestId('block-comments').inputValue()).toBe('Typed with care');
  await page.getByTestId('event-save').click();
  await page.getByTestId('event-details').waitFor();
});

test('who closes a block that had no answer makes another one the next time', async () => {
  const page = await openAgenda();
  const save = async (comments: string) => {
    await openNewBlock(page);
    expect(await page.getByTestId('block-comments').inputValue()).toBe('');
    await page.getByTestId('block-comments').fill(comments);
    await page.getByTestId('event-save').click();
  };
  // The block reaches the backend, but the app gets no answer. That is why it shows up in the
  // agenda after going back, and why the next form must start empty.
  await page.route(`**${BLOCKS}`, loseAnswer, { times: 1 });
  await save('Dentist');
  await page.getByText('Connection error').first().waitFor();
  await page.goBack();
  await page.getByTestId('agenda-block').filter({ hasText: 'Dentist' }).waitFor();
  await save('Congress');
  await page.getByTestId('event-details').waitFor();
  // A second request with another method would mean that 'Congress' was written over 'Dentist'
  // instead of becoming a block of its own.
  expect((await backend.sentTo(BLOCKS)).map(({ method }) => method)).toEqual(['POST', 'POST']);
});

test.each([
  ['block', '/api/blocks', 'block-comments'],
  ['reminder', '/api/reminders', 'reminder-title'],
])('a %s that was begun yesterday is found again, but is for today', async (kind, path, field) => {
  const page = await openAgenda();
  const open = async () => {
    await page.getByTestId('add-button').click();
    await page.getByTestId(`add-${kind}`).click();
    await page.getByTestId(field).waitFor();
  };
  await open();
  if (kind === 'block') await page.getByRole('switch').click();
  await page.getByTestId(field).fill('Dentist');
  await page.mouse.click(200, 20);
  await page.getByTestId(field).waitFor({ state: 'detached' });

  // 26 hours are a day and two hours more, so both the date and the time of the draft are out of
  // date. A start at 12:2x on 7 May means that it was begun at about 10:2x on the 6th.
  await page.evaluate(shiftDates, 26 * 60 * 60_000);
  await open();
  expect(await page.getByTestId(field).inputValue()).toBe('Dentist');
  await page.getByTestId('event-save').click();
  await page.getByTestId('event-details').waitFor();
  const [saved] = await backend.sentTo(path);
  // The last digit of the minutes is left open, which gives the test from 12:20 to 12:29 to get
  // here.
  expect(saved?.body.start).toMatch(/^2026-05-07T12:2/);
});

test('an edit moves no block, not even where the clocks go forward at midnight', async () => {
  const page = await openAgenda({ timezoneId: 'America/Santiago' });
  // In Santiago this day begins at 1:00, so midnight doesn't exist as a local time. A `Date` made
  // from it comes out an hour later, and a form that sent that back would move the start. The
  // stored times have to return unchanged.
  const times = { start: '2027-09-05T00:00:00', end: '2027-09-05T23:59:59', schedules: [12, 13] };
  await backend.change({ blocks: { 701: { ...times, allDay: true } } });
  await page.getByTestId('agenda-block').filter({ hasText: 'Team meeting' }).click();
  await page.getByTestId('event-edit').click();
  await page.getByTestId('block-comments').fill('Day off');
  await page.getByTestId('event-save').click();
  await page.getByTestId('event-details').getByText('Day off').first().waitFor();
  expect((await backend.state()).blocks[701]).toMatchObject({ ...times, comments: 'Day off' });

  await page.getByTestId('event-edit').click();
  // Turning off the whole day must keep the stored times as well, not replace them with others.
  await page.getByRole('switch').click();
  await page.getByTestId('event-save').click();
  await page.getByTestId('event-details').waitFor();
  expect((await backend.state()).blocks[701]).toMatchObject({ ...times, allDay: false });
});

test('a failed deletion keeps the details open; a deletion takes the row away', async () => {
  const page = await openAgenda();
  const row = page.getByTestId('agenda-block').filter({ hasText: 'Team meeting' });
  await row.click();
  // The second press on delete follows without any reset, so the test relies on this failure
  // serving one request.
  await backend.answer({ path: '/api/blocks/701', method: 'DELETE', status: 500, body: {} });
  await page.getByTestId('event-delete').click();
  await page.getByText('There was an error').waitFor();
  await page.getByTestId('event-delete').click();
  await page.getByTestId('event-skeleton').waitFor();
  await row.waitFor({ state: 'detached' });
  await page.getByTestId('event-skeleton').waitFor({ state: 'detached' });
});

test('details that do not come after a save say so in their place, and can be loaded again', async () => {
  const page = await openAgenda();
  await openNewBlock(page);
  await page.getByTestId('block-comments').fill('Dentist');
  // The pattern needs something after `/api/blocks/`, so the save itself passes and the request
  // for the new block's details is the one that breaks. It breaks once, which lets 'Try again'
  // succeed.
  await page.route('**/api/blocks/*', (route) => route.abort(), { times: 1 });
  await page.getByTestId('event-save').click();
  const failed = page.getByTestId('part-failed');
  await failed.getByText('Block details').waitFor();
  expect(await page.getByText('Connection error occurred').count()).toBe(0);
  await failed.getByText('Try again').click();
  await page.getByTestId('event-details').getByText('Dentist').first().waitFor();
});

test.each<[string, string, (page: Page) => Promise<void>, (page: Page) => Promise<void>]>([
  [
    'a quick block',
    '**/api/blocks',
    async (page) => {
      await page.getByTestId('next-week').click();
      await page.getByText('Monday').first().waitFor();
      await page.getByTestId('block-free-slot').first().click();
    },
    (page) =>
      page
        .getByTestId('agenda-block')
        .filter({ hasText: /^Block/ })
        .first()
        .waitFor(),
  ],
  [
    'a deletion',
    '**/api/blocks/701',
    async (page) => {
      const row = page.getByTestId('agenda-block').filter({ hasText: 'Team meeting' });
      await row.getByTestId('delete-block').click();
    },
    (page) => page.getByText('Team meeting').waitFor({ state: 'detached' }),
  ],
  [
    'a reminder that is done',
    '**/api/reminders/902/done',
    async (page) => {
      await page.getByTestId('agenda-reminder').filter({ hasText: 'Call the laboratory' }).click();
      await page.getByText('Mark as done').click();
    },
    (page) => page.getByTestId('event-skeleton').waitFor({ state: 'detached' }),
  ],
])('%s whose answer got lost is not told as a failure', async (_, path, press, seeDone) => {
  const page = await openAgenda({ viewport: { width: 390, height: 1400 } });
  const isLost = await loseFirstAnswer(page, path);
  await press(page);
  await seeDone(page);
  // Without this check the test would also pass if no answer had been lost at all.
  expect(isLost()).toBe(true);
  expect(await page.getByText('Connection error occurred').count()).toBe(0);
});
