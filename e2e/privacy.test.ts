/*
 * Guards that a patient's name reaches neither the log nor the reported events, and that a late
 * refusal shows nothing after the logout. The refusals carry the name in their message on purpose,
 * so code that passes a server's text on is found out. The first test gathers what the page logs
 * along a long walk through screens and compares it at the end with the backend's events. The
 * second holds an answer back until the user is signed out.
 */
import type { Page } from 'playwright-core';

import { goTo, openAgenda } from './support/app';
import { backend } from './support/backend';

const NAME = 'Sánchez Romero';
const LUCIA = 1003;

/** All that a page writes into the browser's log, where also stands what phones report. */
async function followLog(page: Page) {
  const log: string[] = [];
  // The lines are kept on the test's side, so they outlast a reload of the page.
  await page.exposeFunction('noteLine', (line: string) => log.push(line));
  // An init script runs at later page loads, not in the document that is already open.
  await page.addInitScript(() => {
    const { noteLine } = globalThis as unknown as { noteLine: (line: string) => void };
    // JSON turns an Error into {} because its message isn't enumerable. Without the replacer, a
    // name inside an error's message would go unnoticed.
    const write = (...parts: unknown[]) =>
      noteLine(
        JSON.stringify(parts, (_, part) => (part instanceof Error ? `${part.message}` : part)),
      );
    Object.assign(console, { debug: write, log: write, info: write, warn: write, error: write });
  });
  return log;
}

test('no report tells of a patient, whatever a link, a chat, a call or a logout meets', async () => {
  const page = await openAgenda({ viewport: { width: 390, height: 1600 } });
  const log = await followLog(page);
  const goToScreen = (route: string) => goTo(page, `/go-to-path?route=${route}`);
  const refusal = { status: 409, body: { message: `${NAME} has left` } };

  await goToScreen(`patientsScreen_detail&patientId=${LUCIA}&search=${NAME}`);
  await page.getByTestId('patient-page').waitFor();

  await goToScreen(`conversationScreen&patientId=${LUCIA}`);
  await page.getByTestId('messages').waitFor();
  // The name sits in the message itself, so a report that quoted a text it failed on would give it
  // away.
  await backend.chat({ patientId: LUCIA, message: `vault:${NAME}` });
  await page.getByText(`vault:${NAME}`).waitFor();
  await backend.answer({ path: '/channels/*', method: 'POST', ...refusal });
  await page.getByTestId('message-input').fill(`Dear ${NAME}`);
  await page.getByTestId('send-message').click();
  await page.getByText("We couldn't send").waitFor();

  const path = '/api/chat/users/current-user/session-token';
  // Here the refusal lasts instead of hitting one request, so asking again for the chat's session
  // can't help.
  await backend.answerAlways({ path, ...refusal });
  await goToScreen(`conversationScreen&patientId=${LUCIA}`);
  // The conversation closes by itself, and says why.
  await page.getByText("We couldn't send").waitFor();
  await page.getByTestId('agenda-appointment').first().waitFor();

  await backend.openPush({ type: 'go-to-appointment', eventId: '5012' });
  await page.getByTestId('start-video-consultation').click();
  await page.frameLocator('[data-testid=video-session]').getByText('End the call').click();
  await page.getByTestId('video-session').waitFor({ state: 'detached' });
  await page.getByTestId('header-back-button').click();

  await page.getByTestId('tab-settingsScreen_list').click();
  await backend.answer({ path: '/api/v2/pushregister', ...refusal });
  // A text that wasn't sent would go with the session.
  page.once('dialog', (dialog) => dialog.accept());
  await page.getByTestId('logout').click();
  await page.getByTestId('login-button').waitFor();

  const told = [...log, JSON.stringify(await backend.events())].join('\n');
  // These two show that the failures were really reported; with an empty log the check for names
  // would pass without proving anything.
  expect(told).toContain('message was not decrypted');
  expect(told).toContain('409');
  expect(told).not.toMatch(/Lucía|Sánchez|Romero/);
}, 90_000);

test('a save that is refused after the logout tells nobody of its patient, and brings no form back', async () => {
  const page = await openAgenda();
  await goTo(page, `/go-to-path?route=patientsScreen_detail&patientId=${LUCIA}`);
  await page.getByTestId('edit-medical-background').click();
  await page.getByTestId('edit-patientAllergies').fill('Latex');
  const save = { path: `/api/patients/${LUCIA}/medicalinfo`, method: 'PUT' };
  await backend.hold({ ...save, status: 400, body: { message: `${NAME} has left` } });
  // Not awaited here: the answer is still held, and waiting now would block the test. It is
  // awaited once answerTruly has let the answer go.
  const isRefused = page.waitForResponse((response) => response.url().endsWith(save.path));
  await page.getByTestId('save-patient').click();
  // Leaves the form while its save is under way, so the refusal finds neither the form nor, later,
  // the session.
  await backend.openPush({ type: 'go-to-alerts' });
  await page.getByTestId(/^tab-settings/).click();
  page.once('dialog', (question) => question.accept());
  await page.getByTestId('logout').click();
  await page.getByTestId('login-button').waitFor();
  expect(await page.getByText('Unauthorized').count()).toBe(0);
  await backend.answerTruly();
  await isRefused;
  // Gives the refusal time to bring up a message or the form, as nothing on the screen marks that
  // it was handled.
  await page.waitForTimeout(300);
  expect(await page.getByText(NAME).count()).toBe(0);
});
