import type { Page } from 'playwright-core';

import { loseAnswer, openAgenda } from './support/app';
import { backend } from './support/backend';

const VISITS = '/api/appointments';
const WAITING = { id: 5004, name: 'Carmen Gómez' };
const WEEKLY = 'Sofía Ramos';

const rowOf = (page: Page, name: string) =>
  page.getByTestId('agenda-appointment').filter({ hasText: name }).first();

async function openVisit(page: Page, name: string) {
  await rowOf(page, name).click();
  await page.getByTestId('appointment_details').getByText(name).first().waitFor();
}

beforeEach(() => backend.reset('2026-03-11T08:00:00'));

test('a series is cancelled from a visit on, without a word to the patient, and the calendar shows it', async () => {
  const page = await openAgenda({ viewport: { width: 390, height: 1600 } });
  await openVisit(page, WEEKLY);
  await page.getByTestId('cancel-button').click();
  await page.getByText('Cancel this and all following appointments').click();
  await page.getByTestId('notify-patient').click();
  await page.getByTestId('notify-patient-confirmation-modal-confirm-button').dblclick();
  await page.waitForFunction(
    (name) =>
      [...document.querySelectorAll('[data-testid=agenda-appointment] *')].some(
        (text) =>
          text.textContent?.includes(name) &&
          getComputedStyle(text).textDecorationLine === 'line-through',
      ),
    WEEKLY,
  );
  const sent = await backend.sentTo(VISITS);
  expect(sent).toHaveLength(1);
  expect(sent[0]).toMatchObject({
    query: 'notifyPatient=false&recurrentOperationMode=1',
    body: { reason: 0 },
  });
});

test('a cancellation whose answer got lost leads to the calendar as any other', async () => {
  const page = await openAgenda();
  await openVisit(page, WAITING.name);
  await page.getByTestId('cancel-button').click();
  await page.route(`**${VISITS}/${WAITING.id}/cancel?**`, loseAnswer, { times: 1 });
  await page.getByTestId('notify-patient-confirmation-modal-confirm-button').click();
  await page.getByTestId('appointment_details').waitFor({ state: 'detached' });
  await rowOf(page, WAITING.name).locator('visible=true').waitFor();
  expect(await page.getByText('Connection error occurred').count()).toBe(0);
});

test('a question about a visit names it and ends where a message opens another one, also while the visit is cancelled', async () => {
  const page = await openAgenda();
  const question = page.getByTestId('notify-patient-confirmation-modal');
  const isOther = () => page.getByTestId('appointment_details').getByText('Javier Díaz').waitFor();
  const openOther = () => backend.openPush({ type: 'new-event-alert', eventId: '5005' });
  await openVisit(page, WAITING.name);
  await page.getByTestId('cancel-button').click();
  await question.getByText(`${WAITING.name} Herrera, 11 Mar 2026, 10:10`).waitFor();
  await openOther();
  await isOther();
  await question.waitFor({ state: 'detached' });
  // The browser's history follows a moment later: no user goes back sooner, but a test would.
  await page.waitForFunction(() => history.state?.steps === 2);
  await page.goBack();
  await page.getByTestId('cancel-button').locator('visible=true').click();

  // A refusal that comes meanwhile tells of whom.
  const cancellation = { path: `${VISITS}/${WAITING.id}/cancel`, delayMs: 3000 };
  await backend.answer({ ...cancellation, status: 500, body: {} });
  await question.getByTestId('notify-patient-confirmation-modal-confirm-button').click();
  await openOther();
  await isOther();
  await page.getByText(`Cancel appointment, ${WAITING.name} Herrera`).waitFor();
  await page.goBack();
  await page.getByTestId('cancel-button').locator('visible=true').click();

  await backend.answer(cancellation);
  const isCancelled = page.waitForResponse((response) => response.url().includes('/cancel'));
  await question.getByTestId('notify-patient-confirmation-modal-confirm-button').click();
  await openOther();
  await isOther();
  await question.waitFor({ state: 'detached' });
  await isCancelled;
  // The other visit stays, and the cancelled one is gone from below it.
  await page.getByTestId('edit-button').nth(1).waitFor({ state: 'detached' });
  await isOther();
  const sent = await backend.sentTo(VISITS);
  expect(sent.map(({ path }) => path)).toEqual(Array(2).fill(cancellation.path));
});

test('who came is marked at once, the last press wins, and a visit that a colleague has cancelled meanwhile says so', async () => {
  const page = await openAgenda();
  await openVisit(page, WAITING.name);
  await backend.answer({ path: `${VISITS}/${WAITING.id}/attendance/2`, delayMs: 1000 });
  const isSaved = page.waitForResponse((response) => response.url().includes('/attendance/1'));
  await page.getByTestId('attendance-absent').click();
  await page.getByTestId('attendance-visited').click();
  await page.locator('[data-testid=attendance-visited][aria-pressed=true]').waitFor();
  await isSaved;
  // Only then: the visit is asked for anew after the mark, and would tell of the colleague.
  await page.route('**/manuallyconfirm', async (route) => {
    await backend.change({ appointments: { [WAITING.id]: { status: 1 } } });
    await route.continue();
  });
  await page.getByTestId('can-confirm-manually').click();
  await page.getByTestId('appointment-cancelled').waitFor();
  expect(await page.getByTestId('cancel-button').count()).toBe(0);
  const { appointments } = await backend.state();
  expect(appointments[WAITING.id]).toMatchObject({ status: 1, attendance: 1 });
});

test('a visit that has been deleted meanwhile closes, and leaves the calendar', async () => {
  const page = await openAgenda();
  await backend.change({ appointments: { [WAITING.id]: null } });
  await rowOf(page, WAITING.name).click();
  await page.getByText('Someone else has deleted this appointment').waitFor();
  await rowOf(page, WAITING.name).waitFor({ state: 'detached' });
  await page.getByTestId('agenda-appointment').first().waitFor();
  expect(await page.getByTestId('appointment_details').count()).toBe(0);
});

test('who has booked a visit and did not come is reported only after a question', async () => {
  await backend.reset('2026-03-11T13:10:00');
  const page = await openAgenda({ viewport: { width: 390, height: 1600 } });
  await openVisit(page, 'Miguel Hernández');
  const didNotCome = page.getByTestId('attendance-absent');

  page.once('dialog', (question) => question.dismiss());
  await didNotCome.click();
  expect(await didNotCome.getAttribute('aria-pressed')).toBe('false');

  page.once('dialog', (question) => question.accept());
  // The mark shows before it is sent.
  const isSent = page.waitForResponse((answer) => answer.url().includes('/attendance/'));
  await didNotCome.click();
  await page.locator('[data-testid=attendance-absent][aria-pressed=true]').waitFor();
  await isSent;
  const sent = await backend.sentTo(VISITS);
  expect(sent.map(({ path }) => path)).toEqual([`${VISITS}/5007/attendance/2`]);
});

test('a video call opens from its visit, and closes when the page says that it is over', async () => {
  const page = await openAgenda({ viewport: { width: 390, height: 1600 } });
  await openVisit(page, 'Lucía Sánchez');
  await page.getByTestId('start-video-consultation').click();
  await page.frameLocator('[data-testid=video-session]').getByText('End the call').click();
  await page.getByTestId('video-session').waitFor({ state: 'detached' });
  await page.getByTestId('start-video-consultation').waitFor();
});
