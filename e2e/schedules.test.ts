/*
 * Follows changes to a doctor's schedules through the whole app: weekly hours, other hours for a
 * date, and closed days. The tests start with openSchedule, which signs in and walks from an empty
 * calendar to one schedule, and then check both what the screen shows and what the backend was
 * sent. Refused saves, lost answers and double clicks are provoked on purpose, to see that input
 * stays and nothing is saved twice.
 */
import type { Page } from 'playwright-core';

import { loseAnswer, openApp, signIn } from './support/app';
import { backend } from './support/backend';
import { seeAtRest } from './support/rest';

const AGENDA = '/api/slots-agenda/mobile';

/** From an empty calendar, whose button leads to the schedules. */
async function openSchedule(id: number, device: Parameters<typeof openApp>[0] = {}) {
  // Has to be set before the app opens, or the first agenda would hold visits and the button of
  // the empty one would not be there. True answers come back once that button is pressed, as a
  // later look at the agenda needs them.
  await backend.answerAlways({ path: AGENDA, body: { items: [], dayIndexes: [], todayIndex: -1 } });
  const page = await openApp(device);
  await signIn(page);
  await page.getByTestId('agenda-empty').getByRole('button').click();
  await backend.answerTruly();
  await page.getByTestId(`schedule-${id}`).click();
  await page.getByTestId('schedule-address-detail-wrapper').waitFor();
  return page;
}

/**
 * Several screens of the stack can be in the page at once, each with a back button; the last is
 * the one on top.
 */
const goBack = (page: Page) => page.getByTestId('header-back-button').last().click();

async function pickTime(page: Page, hour: string, minute = '00') {
  await page.getByTestId(`time-picker-hour-${hour}`).click();
  await page.getByTestId(`time-picker-minute-${minute}`).click();
}

test('a new working day outlasts a refused save, is saved once and shows in the agenda', async () => {
  const page = await openSchedule(11);
  await page.getByTestId('edit-week').click();
  const sunday = page.getByTestId('edit-weekday-0');
  await sunday.getByTestId('add-period').click();
  await sunday.getByTestId('add-period').click();
  // Two periods are added and the second is removed, so one remains, from 08:00 to 12:00.
  await sunday.getByTestId('remove-period').last().click();

  const week = '/api/v2/schedules/11/workperiods';
  await backend.answer({ path: week, method: 'PUT', status: 500, body: {} });
  await page.getByTestId('save').click();
  await page.getByText('There was an error').waitFor();
  // After the refusal the form must still hold the period that was typed in.
  await sunday.getByText('12:00').waitFor();
  // Two clicks may send one request only: with the refused save before it, the list of statuses is
  // 500, 200.
  await page.getByTestId('save').dblclick();
  await page.getByTestId('weekday-0').getByText('08:00 - 12:00').waitFor();

  const saves = await backend.sentTo(week);
  expect(saves.map(({ status }) => status)).toEqual([500, 200]);
  // Takes the body of the first save, the refused one. The whole week is sent though only Sunday
  // changed, and Sunday comes first, at index 0.
  const [days] = saves.map(({ body }) => body);
  expect(days).toHaveLength(7);
  expect(days[0].workPeriodItems).toMatchObject([{ services: [21, 22, 23, 26, 33] }]);

  await goBack(page);
  await goBack(page);
  // A list that has just come goes back to today for a moment, also from a day chosen meanwhile.
  await seeAtRest(page, () => page.getByTestId('agenda-appointment').first().boundingBox());
  await page.getByTestId('calendar-title').click();
  // 10 May 2026 is a Sunday, the day that has just got its hours.
  await page.getByTestId('date-picker-2026-05-10').click();
  await page.getByText('08:00', { exact: true }).waitFor();
});

test('late in the evening in America a date keeps its day: other hours today, closed tomorrow', async () => {
  // Must come before the page opens, since openDevice sets the page's clock from this moment. At
  // 23:30 in Bogota it is already 04:30 on 7 May in UTC, so a date taken from UTC would be a day
  // too late.
  await backend.reset('2026-05-06T23:30:00');
  const page = await openSchedule(11, { timezoneId: 'America/Bogota' });
  await page.getByTestId('add-exception').click();
  await page.getByTestId('add-period').click();
  await page.getByTestId('work-period-to').click();
  // The period starts at 09:00, so an end at 08:00 is refused, and 11:00 further down is accepted.
  await pickTime(page, '08');
  await page.getByText('The start time cannot be later than the end time').waitFor();
  await page.getByTestId('work-period-to').click();
  await pickTime(page, '11');
  await page.getByTestId('save').dblclick();
  await page.getByTestId('exception-2026-05-06').getByText('09:00 - 11:00').waitFor();
  const exceptions = await backend.sentTo('/api/v2/schedules/11/exceptions');
  expect(exceptions.map(({ body }) => body)).toEqual([
    {
      exceptionDate: '2026-05-06',
      exceptions: [{ start: '09:00', end: '11:00', services: [21, 22, 23, 26, 33] }],
    },
  ]);

  // The form opens on today, which has its exception by now; hence the message, and the move to
  // the next day.
  await page.getByTestId('add-exception').click();
  await page.getByText('There is already an exception for this date').waitFor();
  await page.getByTestId('exception-date').click();
  await page.getByTestId('date-picker-2026-05-07').click();
  await page.getByTestId('block-day').click();
  await page.getByTestId('event-save').click();
  // Once is enough: the form knows that the day is closed.
  await page.getByTestId('day-block').waitFor();
  await page.getByTestId('block-day').waitFor({ state: 'detached' });
  const [block] = await backend.sentTo('/api/blocks');
  // The start is midnight by the local calendar, with no offset that could shift it to another
  // day.
  expect(block?.body).toMatchObject({
    allDay: true,
    start: '2026-05-07T00:00:00',
    schedules: [11],
  });
});

test("a block that was begun for one calendar doesn't return for another", async () => {
  const page = await openSchedule(11);
  const comments = page.getByTestId('block-comments');
  const begin = async () => {
    await page.getByTestId('add-exception').click();
    await page.getByTestId('block-day').click();
    await comments.waitFor();
  };
  await begin();
  await comments.fill('Congress');
  // This is a step back in the browser's history, not the app's own back button that goBack
  // presses.
  await page.goBack();
  await comments.waitFor({ state: 'detached' });

  await goBack(page);
  await goBack(page);
  await page.getByTestId('schedule-13').click();
  await begin();
  expect(await comments.inputValue()).toBe('');
  await page.getByTestId('event-save').click();
  await page.getByTestId('day-block').waitFor();
  const blocks = await backend.sentTo('/api/blocks');
  // One block in all, for schedule 13: the one begun for 11 was never sent, and its comment didn't
  // come along.
  expect(blocks.map(({ body }) => body.schedules)).toEqual([[13]]);
});

test('hours of a date whose answer got lost give way to what was changed since', async () => {
  const page = await openSchedule(11);
  await page.getByTestId('add-exception').click();
  await page.getByTestId('add-period').click();
  const path = '/api/v2/schedules/11/exceptions';
  // The first save does reach the server, but the app is told that the connection failed. The
  // route serves one request, so the second save passes untouched.
  await page.route(`**${path}`, loseAnswer, { times: 1 });
  await page.getByTestId('save').click();
  await page.getByText('Connection error occurred').first().waitFor();
  // Adds the afternoon, 14:00 to 18:00, to the period from before. Together with the new date this
  // makes the second save differ from the one the server already holds.
  await page.getByTestId('add-period').click();
  await page.getByTestId('exception-date').click();
  await page.getByTestId('date-picker-2026-05-07').click();
  await page.getByTestId('save').click();
  await page.getByTestId('exception-2026-05-07').getByText('14:00 - 18:00').waitFor();
  // The server had stored hours for 6 May from the lost save; they must be gone, not stand beside
  // those of 7 May.
  expect(await page.getByTestId('exception-2026-05-06').count()).toBe(0);
});

test('a week that has not come cannot be saved over', async () => {
  const page = await openSchedule(11);
  await backend.answerAlways({ path: '/api/v2/schedules/11/workperiods', status: 500 });
  await page.getByTestId('edit-week').click();
  await page.getByText('Try again', { exact: true }).last().waitFor();
  // Without the loaded week a save could only overwrite it with something else, so the button must
  // not be there at all.
  expect(await page.getByTestId('save').count()).toBe(0);
});
