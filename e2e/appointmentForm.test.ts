import type { Page } from 'playwright-core';

import { loseAnswer, openAgenda, openApp, openFreeSlot, signIn } from './support/app';
import { backend } from './support/backend';
import { seeBounce } from './support/bounce';

const APPOINTMENTS = '/api/V3/appointments';

const PATIENT = 'Antonio García López';

async function pickPatient(page: Page) {
  await page.getByTestId('select_patient_action').click();
  await page.getByTestId('search-patient').fill('garcia lopez');
  await page.getByTestId('select-patient').filter({ hasText: PATIENT }).click();
  await page.getByTestId('edit_patient_button').waitFor();
}

async function moveTo(page: Page, minute: string) {
  await page.getByTestId('appointment-start').getByText('Time').click();
  await page.getByText(minute, { exact: true }).click();
}

test('a known patient gets a free slot in four presses; a double press books once, and a lost refresh is no failure', async () => {
  const page = await openAgenda();
  await openFreeSlot(page);
  await pickPatient(page);
  const isAskedAnew = page.waitForResponse((response) => response.url().includes('overlaps'));
  await page.route('**/slots-agenda/mobile', (route) => route.abort(), { times: 1 });
  await page.getByTestId('SaveButton').dblclick();
  // What stands at that time now is no reason to warn of the new visit itself.
  await isAskedAnew;
  expect(await page.getByTestId('same-time').getByText(PATIENT).count()).toBe(0);
  await seeBounce(page, 'agenda-appointment', PATIENT);
  expect(await page.getByText(/error/i).count()).toBe(0);
  const sent = await backend.sentTo(APPOINTMENTS);
  expect(sent).toMatchObject([{ method: 'POST', body: { isEditing: false } }]);
});

test('a visit whose answer got lost is not booked twice, and takes what was typed since', async () => {
  const page = await openAgenda();
  await openFreeSlot(page);
  await pickPatient(page);
  await page.route(`**${APPOINTMENTS}`, loseAnswer, { times: 1 });
  await page.getByTestId('SaveButton').click();
  await page.getByText('Connection error occurred').first().waitFor();
  await page.getByTestId('appointment-comments').fill('Typed since');
  await page.getByTestId('SaveButton').click();
  await seeBounce(page, 'agenda-appointment', PATIENT);
  const sent = await backend.sentTo(APPOINTMENTS);
  expect(sent.map(({ method }) => method)).toEqual(['POST', 'PUT']);
  expect(sent[1]?.body).toMatchObject({ comments: 'Typed since' });
});

test('a series whose answer got lost makes way for the single visit that was meant', async () => {
  const page = await openAgenda();
  await openFreeSlot(page);
  await pickPatient(page);
  await page.getByText('This appointment is not repeated').click();
  await page.getByText('It is repeated weekly').click();
  // The slot is on a Monday: the series begins two days later.
  await page.getByTestId('recursivity-options-repeat-days').click();
  await page.getByText('Monday', { exact: true }).last().click();
  await page.getByText('Wednesday', { exact: true }).last().click();
  await page.getByText('Save', { exact: true }).last().click();
  await page.route(`**${APPOINTMENTS}`, loseAnswer, { times: 1 });
  await page.getByTestId('SaveButton').click();
  await page.getByText('Connection error occurred').first().waitFor();
  await page.getByText('It is repeated weekly').click();
  await page.getByText('This appointment is not repeated').click();
  await page.getByTestId('SaveButton').click();
  await seeBounce(page, 'agenda-appointment', PATIENT);
  const [{ body } = { body: {} }] = await backend.sentTo(APPOINTMENTS);
  const visits = Object.values<{ patientId: number; start: string; status: number }>(
    (await backend.state()).appointments,
  );
  const booked = visits.filter(
    ({ patientId, start, status }) =>
      patientId === body.patientId && start >= body.startDateTime && status !== 1,
  );
  expect(booked).toHaveLength(1);
});

test('a visit that the patient already had at that time is left alone when an answer gets lost', async () => {
  const times = { start: '2026-05-06T10:50:00', end: '2026-05-06T11:10:00' };
  await backend.change({ appointments: { 5002: times } });
  const page = await openAgenda();
  await page.getByTestId('add-button').click();
  await page.getByTestId('add-appointment').click();
  await pickPatient(page);
  await moveTo(page, ':50');
  await page.getByTestId('same-time').getByText(PATIENT).waitFor();
  await page.route(`**${APPOINTMENTS}`, (route) => route.abort(), { times: 1 });
  await page.getByTestId('SaveButton').click();
  await page.getByText('Connection error occurred').first().waitFor();
  await page.getByTestId('SaveButton').click();
  await seeBounce(page, 'agenda-appointment', PATIENT);
  expect(await backend.sentTo(APPOINTMENTS)).toMatchObject([{ method: 'POST' }]);
});

test('a failed save keeps every choice, even in a form that was left', async () => {
  const page = await openAgenda();
  await openFreeSlot(page);
  await pickPatient(page);
  await page.getByTestId('appointment-comments').fill('Typed with care');
  const confirmation = page.getByTestId('notifyAdminBooking');
  await confirmation.click();

  async function seeChoices() {
    expect(await page.getByTestId('appointment-comments').inputValue()).toBe('Typed with care');
    expect(await confirmation.getByRole('switch').isChecked()).toBe(false);
  }
  await backend.answer({ path: APPOINTMENTS, method: 'POST', status: 500, body: {} });
  await page.getByTestId('SaveButton').click();
  await page.getByText('There was an error').waitFor();
  await seeChoices();

  await backend.hold({ path: APPOINTMENTS, method: 'POST', status: 500, body: {} });
  await page.getByTestId('SaveButton').click();
  await page.goBack();
  await page.getByTestId('form-container').waitFor({ state: 'detached' });
  await backend.answerTruly();
  await page.getByTestId('form-container').waitFor();
  await seeChoices();
  await page.getByTestId('SaveButton').click();
  await seeBounce(page, 'agenda-appointment', PATIENT);
  const [, , { body } = { body: {} }] = await backend.sentTo(APPOINTMENTS);
  expect(body).toMatchObject({
    comments: 'Typed with care',
    notifications: { notifyAdminBooking: false },
  });
});

test('a moved visit asks whom to tell; neither a look at another one nor a colleague loses a change', async () => {
  const page = await openAgenda();
  await page.getByTestId('agenda-appointment').filter({ hasText: 'Javier' }).click();
  await page.getByTestId('edit-button').click();
  await moveTo(page, ':50');
  await page.getByTestId('appointment-comments').fill('Typed with care');
  await page.getByTestId('same-time').getByTestId('agenda-appointment').first().click();
  await page.getByTestId('form-container').waitFor({ state: 'hidden' });
  await page.goBack();
  await backend.change({ appointments: { 5005: { roomId: 72 } } });
  await page.getByTestId('SaveButton').click();
  await page.getByTestId('notify-patient').click();
  const confirm = page.getByTestId('notify-patient-confirmation-modal-confirm-button');
  await confirm.click();
  await seeBounce(page, 'agenda-appointment', 'Javier');
  const [{ body } = { body: {} }] = await backend.sentTo(APPOINTMENTS);
  expect(body).toMatchObject({
    notifyPatient: false,
    comments: 'Typed with care',
    roomId: 72,
  });
  expect(body.startDateTime).toMatch(/T10:50$/);
});

test('a visit that a colleague has moved is not moved back by who only comments on it', async () => {
  const page = await openAgenda();
  await page.getByTestId('agenda-appointment').filter({ hasText: 'Javier' }).click();
  await page.getByTestId('edit-button').click();
  await page.getByTestId('appointment-comments').fill('Typed with care');
  const times = { start: '2026-05-06T16:00:00', end: '2026-05-06T16:20:00' };
  await backend.change({ appointments: { 5005: times } });
  await page.getByTestId('SaveButton').click();
  await page.getByTestId('form-container').waitFor({ state: 'detached' });
  const [{ body } = { body: {} }] = await backend.sentTo(APPOINTMENTS);
  expect(body).toMatchObject({ startDateTime: '2026-05-06T16:00', comments: 'Typed with care' });
});

test('who edits a visit that was cancelled meanwhile is told so, and then sees it', async () => {
  const page = await openAgenda();
  await page.getByTestId('agenda-appointment').filter({ hasText: 'Javier' }).click();
  await page.getByTestId('edit-button').click();
  await page.getByTestId('appointment-comments').waitFor();
  await backend.change({ appointments: { 5005: { status: 1 } } });
  await page.getByTestId('SaveButton').click();
  await page.getByText('Someone else has cancelled').first().waitFor();
  expect(await backend.sentTo(APPOINTMENTS)).toEqual([]);
  await page.goBack();
  await page.getByText('Visit cancelled').waitFor();
});

test("a secretary who edits another doctor's visit changes neither its calendar nor its channel", async () => {
  // It is paid online, and by a channel that the calendar no longer offers.
  const visit = { scheduleId: 15, channel: 4, services: [{ id: 25, duration: 20, price: 50 }] };
  await backend.change({ appointments: { 5005: visit }, schedules: { 15: { channels: [1, 5] } } });
  const page = await openApp();
  await signIn(page, 'secretary@example.com', 'Dr. Elena');
  await page.getByTestId('agenda-appointment').first().waitFor();
  await backend.openPush({ type: 'new-event-alert', eventId: '5005' });
  await page.getByTestId('edit-button').click();
  await page.getByTestId('appointment-comments').fill('Typed with care');
  await page.getByText("Why can't I edit some of the fields?").waitFor();
  await page.getByTestId('SaveButton').click();
  await page.getByTestId('form-container').waitFor({ state: 'detached' });
  expect(await backend.sentTo(APPOINTMENTS)).toMatchObject([
    { body: { scheduleId: 15, communicationChannelId: 4, comments: 'Typed with care' } },
  ]);
});

test('a form says what is missing, and what it could not find out', async () => {
  await backend.answerAlways({ path: '/api/schedules-overlaps', status: 500, body: {} });
  const page = await openAgenda();
  await page.getByTestId('add-button').click();
  await page.getByTestId('add-appointment').click();
  await page.getByTestId('form-container').waitFor();
  // The browser tests' own wait for a link that isn't disabled would never end.
  await page.getByTestId('SaveButton').click({ force: true });
  await page.getByText('This field is mandatory').waitFor();
  const failure = page.getByText('Other visits at this time');
  await failure.waitFor();
  await backend.answerTruly();
  await page.getByText('Try again', { exact: true }).click();
  await failure.waitFor({ state: 'detached' });
});
