import type { Page } from 'playwright-core';

import { openAgenda } from './support/app';
import { backend } from './support/backend';

const NAME = 'Sánchez Romero';
const LUCIA = 1003;

/** All that a page writes into the browser's log, where also stands what phones report. */
async function followLog(page: Page) {
  const log: string[] = [];
  await page.exposeFunction('noteLine', (line: string) => log.push(line));
  await page.addInitScript(() => {
    const { noteLine } = globalThis as unknown as { noteLine: (line: string) => void };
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
  const goTo = (route: string) => page.goto(new URL(`/go-to-path?route=${route}`, page.url()).href);
  const refusal = { status: 409, body: { message: `${NAME} has left` } };

  await goTo(`patientsScreen_detail&patientId=${LUCIA}&search=${NAME}`);
  await page.getByTestId('patient-page').waitFor();

  await goTo(`conversationScreen&patientId=${LUCIA}`);
  await page.getByTestId('messages').waitFor();
  await backend.chat({ patientId: LUCIA, message: `vault:${NAME}` });
  await page.getByText(`vault:${NAME}`).waitFor();
  await backend.answer({ path: '/channels/*', method: 'POST', ...refusal });
  await page.getByTestId('message-input').fill(`Dear ${NAME}`);
  await page.getByTestId('send-message').click();
  await page.getByText("We couldn't send").waitFor();

  const path = '/api/chat/users/current-user/session-token';
  await backend.answerAlways({ path, ...refusal });
  await goTo(`conversationScreen&patientId=${LUCIA}`);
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
  expect(told).toContain('message was not decrypted');
  expect(told).toContain('409');
  expect(told).not.toMatch(/Lucía|Sánchez|Romero/);
}, 90_000);
