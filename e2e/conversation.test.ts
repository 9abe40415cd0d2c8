import type { Page } from 'playwright-core';

import { openAgenda } from './support/app';
import { backend } from './support/backend';

const LUCIA = 1003;
const MIGUEL = 1010;
const MARIA = 1001;

const goTo = (page: Page, patientId: number) =>
  page.goto(
    new URL(`/go-to-path?route=conversationScreen&patientId=${patientId}`, page.url()).href,
  );

async function openConversation(patientId: number) {
  const page = await openAgenda();
  await goTo(page, patientId);
  await page.getByTestId('messages').waitFor();
  return page;
}

/** Thumbs often press twice. */
async function send(page: Page, text: string) {
  await page.getByTestId('message-input').fill(text);
  await page.getByTestId('send-message').dblclick();
}

const textsOf = async (patientId: number) =>
  (await backend.state()).chats[patientId].messages.map(
    ({ message }: { message: string }) => message,
  );

test('a text is sent, read and answered; what comes after leaving stays unread', async () => {
  const page = await openConversation(LUCIA);
  await send(page, 'Yes, please.');
  await page.getByText('Yes, please.').waitFor();
  await page.getByText(/Not read$/).waitFor();
  await backend.chat({ patientId: LUCIA, read: true });
  await page.getByText(/Not read$/).waitFor({ state: 'detached' });
  await backend.chat({ patientId: LUCIA, message: '120 to 80' });
  await page.getByText('120 to 80').waitFor();

  await backend.chat({ patientId: LUCIA, frozen: true });
  await page.getByTestId('chat-input-blocked').waitFor();
  await backend.chat({ patientId: LUCIA, frozen: false });
  await page.getByTestId('message-input').waitFor();

  await page.getByTestId('header-back-button').click();
  await page.getByTestId('messages').waitFor({ state: 'detached' });
  await page.waitForTimeout(300);
  await backend.chat({ patientId: LUCIA, message: 'One more thing' });
  expect((await backend.state()).chats[LUCIA].unread).toBe(1);
});

test('a lost connection loses nothing: an unsent text is back, missed messages follow', async () => {
  const page = await openConversation(LUCIA);
  await backend.chat({ patientId: LUCIA, connectionLost: true });
  await send(page, 'Are you there?');
  await page.getByTestId('message-on-its-way').waitFor();
  for (let count = 1; count <= 25; count += 1) {
    await backend.chat({ patientId: LUCIA, message: `Missed ${count}.` });
  }
  await page.getByTestId('message-on-its-way').waitFor({ state: 'detached' });
  expect(await page.getByTestId('message-input').inputValue()).toBe('Are you there?');
  const notice = page.getByText("We couldn't send this message");
  await notice.waitFor();

  await backend.chat({ patientId: LUCIA, connectionLost: false });
  await page.getByText('Missed 25.').waitFor();
  await page.getByTestId('send-message').click();
  await page.getByText('Are you there?').waitFor();
  await page.getByTestId('message-on-its-way').waitFor({ state: 'detached' });
  await notice.waitFor({ state: 'detached' });
  const texts = await textsOf(LUCIA);
  expect(texts.filter((text: string) => text === 'Are you there?')).toHaveLength(1);
  await page.getByTestId('messages').hover();
  await page.mouse.wheel(0, -700);
  await page.getByText('Missed 10.').waitFor();
  await backend.chat({ patientId: LUCIA, message: 'Hello?' });
  await page.getByTestId('new-message-hint').click();
  await page.getByText('Hello?').waitFor();
  await page.getByTestId('new-message-hint').waitFor({ state: 'detached' });
});

test('texts that could not be sent keep their order, and the list says that they wait', async () => {
  const page = await openConversation(LUCIA);
  await backend.chat({ patientId: LUCIA, connectionLost: true });
  for (const text of ['First', 'Second']) await send(page, text);
  await page.getByTestId('message-input').fill('Third');
  await page.getByTestId('message-on-its-way').first().waitFor();
  await page.getByTestId('message-on-its-way').first().waitFor({ state: 'detached' });
  expect(await page.getByTestId('message-input').inputValue()).toBe('First\nSecond\nThird');

  await page.getByTestId('header-back-button').click();
  await page.getByTestId('tab-conversationList').click();
  await page.getByTestId('unsent-message').waitFor();
  await page.getByTestId(/^tab-settings/).click();
  page.once('dialog', (dialog) => dialog.dismiss());
  await page.getByTestId('logout').click();
  await page.getByTestId('settings-screen').waitFor();
});

test('of two conversations opened one after the other, each keeps its own', async () => {
  const page = await openAgenda();
  const path = `/channels/patient-chat-${LUCIA}/messages`;
  await backend.hold({ path });
  await goTo(page, LUCIA);
  await page.getByTestId('message-input').fill('For Lucía');
  await goTo(page, MIGUEL);
  await page.getByText('May I come half an hour later today?').waitFor();
  expect(await page.getByTestId('message-input').inputValue()).toBe('');
  await send(page, 'Yes, Miguel.');
  await backend.answerTruly();
  await page.waitForTimeout(500);
  expect(await page.getByText('blood pressure').count()).toBe(0);
  expect((await textsOf(MIGUEL)).at(-1)).toBe('Yes, Miguel.');
  expect(await textsOf(LUCIA)).not.toContain('Yes, Miguel.');
});

test("a visit's card follows the visit", async () => {
  const page = await openConversation(MARIA);
  await backend.chat({
    patientId: MARIA,
    message: 'Your visit',
    customType: 'CREATED_BOOKING',
    data: { event_id: 5001 },
  });
  await page.getByText('Manage the visit').last().waitFor();
  await backend.change({ appointments: { 5001: { status: 2 } } });
  await backend.chat({
    patientId: MARIA,
    message: 'It was cancelled',
    customType: 'CANCELLED_BOOKING',
    data: { event_id: 5001 },
  });
  await page.getByTestId('visit-details-status-cancelled').nth(1).waitFor();
  expect(await page.getByText('Manage the visit').count()).toBe(0);
});

test('who is there no more can not be written to, and what was typed for others stays', async () => {
  const page = await openConversation(MIGUEL);
  await page.getByTestId('message-input').fill('Of course, Miguel');
  await goTo(page, LUCIA);
  await page.getByTestId('messages').waitFor();
  await backend.change({ patients: { [LUCIA]: null } });
  await goTo(page, LUCIA);
  await page.getByTestId('patient-missing').waitFor();
  expect(await page.getByTestId('message-input').count()).toBe(0);
  await goTo(page, MIGUEL);
  await page.getByTestId('messages').waitFor();
  expect(await page.getByTestId('message-input').inputValue()).toBe('Of course, Miguel');
});
