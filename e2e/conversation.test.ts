/*
 * Checks that messages and files in patient conversations arrive once, in order and in the right
 * conversation, even when connections, sessions or answers fail. The tests send through the page,
 * while `backend` plays the patient, holds or fails requests, and tells what really arrived. Much
 * depends on the moment of failure: a request that didn't arrive must bring its text back to the
 * input, and one that arrived without an answer must not. Fixed pauses stand before checks that
 * something did not happen, as there is nothing to wait for.
 */
import type { Page } from 'playwright-core';

import {
  chooseDoctor,
  goTo,
  loseAnswer,
  openAgenda,
  openApp,
  returnToApp,
  signIn,
} from './support/app';
import { backend } from './support/backend';

const LUCIA = 1003;
const MIGUEL = 1010;
const MARIA = 1001;

const goToConversation = (page: Page, patientId: number) =>
  goTo(page, `/go-to-path?route=conversationScreen&patientId=${patientId}`);

async function openConversation(patientId: number) {
  const page = await openAgenda();
  await goToConversation(page, patientId);
  await page.getByTestId('messages').waitFor();
  return page;
}

/** Thumbs often press twice. */
async function send(page: Page, text: string) {
  // `fill` replaces what the input holds, so a text that was returned there would be lost. Tests
  // that send such a text again press the button themselves.
  await page.getByTestId('message-input').fill(text);
  await page.getByTestId('send-message').dblclick();
}

/**
 * Reads what the backend holds, in its order, not what the screen shows. A text that is drawn but
 * still on its way is therefore not taken for one that arrived.
 */
const textsOf = async (patientId: number) =>
  (await backend.state()).chats[patientId].messages.map(
    ({ message }: { message: string }) => message,
  );

const messagesOf = (patientId: number) => `/channels/patient-chat-${patientId}/messages`;
const filesOf = (patientId: number) => `/channels/patient-chat-${patientId}/files`;

/** What is sent arrives, and the app never learns of it. */
const loseAnswers = (page: Page, path: string) =>
  page.route(`**${path}*`, (route) =>
    route.request().method() === 'GET' ? route.continue() : loseAnswer(route),
  );

async function attach(page: Page, name: string) {
  await page.getByTestId('attach-file').click();
  // The wait for the chooser has to begin before the click that opens it, or the event could pass
  // unseen. It is awaited after the click, since it can't resolve earlier.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Document', { exact: true }).click();
  const file = { name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF') };
  await (await chooser).setFiles(file);
  await page.getByTestId('attached-files').getByText(name).last().waitFor();
}

/**
 * Passes at once when nothing is on its way, so callers first wait until the message itself is
 * shown.
 */
const isSent = (page: Page) =>
  page.getByTestId('message-on-its-way').waitFor({ state: 'detached' });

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
  // The screen is gone, but the app may still be leaving the conversation. A message that came in
  // that gap could count as read, and the 1 expected below would be 0.
  await page.waitForTimeout(300);
  await backend.chat({ patientId: LUCIA, message: 'One more thing' });
  expect((await backend.state()).chats[LUCIA].unread).toBe(1);
});

test('a lost connection loses nothing: an unsent text is back, missed messages follow', async () => {
  const page = await openConversation(LUCIA);
  await backend.chat({ patientId: LUCIA, connectionLost: true });
  await send(page, 'Are you there?');
  await page.getByTestId('message-on-its-way').waitFor();
  // These arrive while the app is cut off, so it has to fetch them once it is connected again.
  // There are enough of them to push the end of the list out of sight when it is scrolled up
  // later.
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
  // The text was given back to the input and sent by hand. A copy still waiting inside the app
  // would have gone out too on reconnecting and made this two.
  expect(texts.filter((text: string) => text === 'Are you there?')).toHaveLength(1);
  await page.getByTestId('messages').hover();
  await page.mouse.wheel(0, -700);
  await page.getByText('Missed 10.').waitFor();
  // Drawn, it may still be on its way into the picture.
  await page.waitForFunction(() => {
    const texts = Array.from(document.querySelectorAll('[dir]'));
    const last = texts.find(({ textContent }) => textContent === 'Missed 25.');
    // Either the row has been removed from the document or it lies below the window. Both mean
    // that the end of the list is out of sight, without which the next message would need no hint.
    return !last || last.getBoundingClientRect().top > window.innerHeight;
  });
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
  // `first()` is looked up anew while waiting, so this lasts until no message is on its way, not
  // just until the first one is gone.
  await page.getByTestId('message-on-its-way').first().waitFor({ state: 'detached' });
  // Returned texts go before what has been typed since, each on its own line.
  expect(await page.getByTestId('message-input').inputValue()).toBe('First\nSecond\nThird');

  await page.getByTestId('header-back-button').click();
  await page.getByTestId('tab-conversationList').click();
  await page.getByTestId('unsent-message').waitFor();
  await page.getByTestId(/^tab-settings/).click();
  // Logging out with unsent texts asks first. Refusing has to leave the user signed in, on the
  // settings screen.
  page.once('dialog', (dialog) => dialog.dismiss());
  await page.getByTestId('logout').click();
  await page.getByTestId('settings-screen').waitFor();
});

test('of two conversations opened one after the other, each keeps its own', async () => {
  const page = await openAgenda();
  const path = `/channels/patient-chat-${LUCIA}/messages`;
  // Without a method the hold also covers loading the list, so Lucía's messages are still
  // outstanding when Miguel's conversation opens.
  await backend.hold({ path });
  await goToConversation(page, LUCIA);
  await page.getByTestId('message-input').fill('For Lucía');
  await goToConversation(page, MIGUEL);
  await page.getByText('May I come half an hour later today?').waitFor();
  expect(await page.getByTestId('message-input').inputValue()).toBe('');
  await send(page, 'Yes, Miguel.');
  await backend.answerTruly();
  // Gives Lucía's late answer time to show up in the wrong conversation before the texts are
  // checked.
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
  // Both messages carry event 5001, so there are two cards for one visit. `nth(1)` waits until the
  // older card shows the cancellation too, and neither may still offer to manage the visit.
  await page.getByTestId('visit-details-status-cancelled').nth(1).waitFor();
  expect(await page.getByText('Manage the visit').count()).toBe(0);
});

test('who is there no more can not be written to, and what was typed for others stays', async () => {
  const page = await openConversation(MIGUEL);
  await page.getByTestId('message-input').fill('Of course, Miguel');
  await goToConversation(page, LUCIA);
  await page.getByTestId('messages').waitFor();
  await backend.change({ patients: { [LUCIA]: null } });
  await goToConversation(page, LUCIA);
  await page.getByTestId('patient-missing').waitFor();
  expect(await page.getByTestId('message-input').count()).toBe(0);
  await goToConversation(page, MIGUEL);
  await page.getByTestId('messages').waitFor();
  expect(await page.getByTestId('message-input').inputValue()).toBe('Of course, Miguel');
});

test('each text arrives once: its answer lost, its request lost, and the same one sent twice', async () => {
  const page = await openConversation(LUCIA);
  const input = page.getByTestId('message-input');
  // These two texts reach the backend without the app being told. It has to recognise them among
  // the arrived messages, and still take the second 'ok' for a new text and not for the first one
  // again.
  await loseAnswers(page, messagesOf(LUCIA));
  for (const count of [1, 2]) {
    await send(page, 'ok');
    await page
      .getByText('ok', { exact: true })
      .nth(count - 1)
      .waitFor();
    await isSent(page);
  }
  expect(await input.inputValue()).toBe('');
  await page.unrouteAll();

  // Now the request itself is broken off, so nothing arrives and the text has to come back to the
  // input.
  await page.route(`**${messagesOf(LUCIA)}?client*`, (route) => route.abort());
  await send(page, 'ok');
  await page.getByText("Lucía Sánchez Romero: We couldn't send this message").waitFor();
  expect(await input.inputValue()).toBe('ok');
  await page.unrouteAll();
  // Sooner, it would count as the double tap's end.
  await page.waitForTimeout(400);
  await page.getByTestId('send-message').click();
  await page.getByText('ok', { exact: true }).nth(2).waitFor();
  await isSent(page);
  // Two texts whose answers were lost and one that was sent again after its request failed make
  // three. A needless repeat would give four, and equal texts merged into one would give fewer.
  expect((await textsOf(LUCIA)).filter((text: string) => text === 'ok')).toHaveLength(3);
});

test('the end of the app loses no text under way, and none arrives twice', async () => {
  const page = await openConversation(LUCIA);
  const input = page.getByTestId('message-input');
  // `route.fetch()` passes the request on to the backend, but the route is never fulfilled, so the
  // page goes on waiting for its answer.
  await page.route(`**${messagesOf(LUCIA)}?client*`, (route) => void route.fetch());
  await send(page, 'Arrived');
  // The request needs time to reach the backend before the page is left. Opening the conversation
  // anew then stands for the app's end and its next start.
  await page.waitForTimeout(500);
  await goToConversation(page, LUCIA);
  await page.unrouteAll();
  await page.getByText('Arrived', { exact: true }).waitFor();
  await isSent(page);
  expect(await input.inputValue()).toBe('');

  await backend.hold({ path: messagesOf(LUCIA), method: 'POST' });
  await send(page, 'Slow');
  await input.fill('Half a');
  await goToConversation(page, LUCIA);
  await page.getByText("We couldn't send this message").waitFor();
  // At the restart the held text can't be found among the arrived ones, so it is offered again, in
  // front of the draft.
  expect(await input.inputValue()).toBe('Slow\nHalf a');
  // The request was still on its way.
  await backend.answerTruly();
  // Once the late request arrives, 'Slow' has to leave the input again and the draft has to stay.
  // Otherwise the next press would send it twice.
  await page.getByText('Slow', { exact: true }).waitFor();
  await page.waitForFunction(() =>
    [...document.querySelectorAll('textarea')].some(({ value }) => value === 'Half a'),
  );
  expect((await textsOf(LUCIA)).slice(-2)).toEqual(['Arrived', 'Slow']);
});

test('a text that arrives after the server has ended the session is not offered again', async () => {
  const page = await openConversation(LUCIA);
  await backend.hold({ path: messagesOf(LUCIA), method: 'POST' });
  await send(page, 'On its way');
  await page.getByTestId('message-on-its-way').waitFor();
  // Dropping the tokens ends the session on the backend. The app finds out when the user returns
  // to it, and shows the login while the text is still held.
  await backend.change({ sso: { accessTokens: null, refreshTokens: null } });
  await returnToApp(page);
  await page.getByTestId('login-button').waitFor();
  // The text arrives while nobody is signed in, so the app can't learn of it before the next
  // login.
  await backend.answerTruly();
  await page.waitForTimeout(500);
  await signIn(page);
  await page.getByTestId('agenda-appointment').first().waitFor();
  await backend.openPush({ type: 'message', patientId: String(LUCIA), sender: 'patient' });
  await page.getByTestId('messages').getByText('On its way', { exact: true }).waitFor();
  await isSent(page);
  expect(await page.getByTestId('message-input').inputValue()).toBe('');
  expect(await page.getByText("We couldn't send").count()).toBe(0);
});

test('a file that fails after its conversation was left waits there, and the text beside it too', async () => {
  const page = await openConversation(LUCIA);
  const input = page.getByTestId('message-input');
  await attach(page, 'report.pdf');
  await input.fill('Half a');
  await backend.hold({ path: filesOf(LUCIA), status: 500 });
  await page.getByTestId('send-message').dblclick();
  await page.getByTestId('message-on-its-way').waitFor();
  // Sending the file leaves the text beside it in the input. It is emptied next, so that what the
  // list reports as unsent is the file.
  expect(await input.inputValue()).toBe('Half a');
  await input.fill('');
  await page.getByTestId('header-back-button').click();
  await page.getByTestId('tab-conversationList').click();
  await backend.answerTruly();
  await page.getByText('Lucía Sánchez Romero: ').waitFor();
  await page.getByTestId('unsent-message').waitFor();

  await page.getByTestId('conversation-item').filter({ hasText: 'Lucía' }).click();
  await page.getByTestId('attached-files').getByText('report.pdf').waitFor();
  // The second attempt arrives but its answer is lost. As the first one ended in a 500, the
  // backend must hold exactly one message with a file.
  await loseAnswers(page, filesOf(LUCIA));
  await page.getByTestId('send-message').click();
  await page.getByTestId('messages').getByText('report.pdf').waitFor();
  await isSent(page);
  expect(await page.getByTestId('attached-files').count()).toBe(0);
  const { messages } = (await backend.state()).chats[LUCIA];
  expect(messages.filter(({ file }: { file?: object }) => file)).toHaveLength(1);
});

test('another doctor waits for what is on its way, and what fails stays with its own', async () => {
  const page = await openApp();
  await signIn(page, 'secretary@example.com');
  await page.getByTestId('agenda-appointment').first().waitFor();
  await goToConversation(page, LUCIA);
  await page.getByTestId('messages').waitFor();
  await backend.hold({ path: messagesOf(LUCIA), method: 'POST', status: 500 });
  await send(page, 'For Elena’s patient');
  await page.getByTestId('message-on-its-way').waitFor();
  await page.getByTestId('header-back-button').click();
  await page.getByTestId('tab-settingsScreen_list').click();
  const questions: string[] = [];
  // Dialogs are recorded and refused from here on. The single entry expected later is the one for
  // the logout: changing the doctor waits for the message and asks nothing.
  page.on('dialog', (dialog) => {
    questions.push(dialog.message());
    dialog.dismiss();
  });
  await page.getByTestId('logout').click();
  await page.getByTestId('change-host').click();
  await page.getByTestId('change-host').waitFor({ state: 'detached' });
  // The choice of doctor must not appear while the message is held. It comes once the backend has
  // answered.
  expect(await page.getByTestId('choose-doctor').count()).toBe(0);
  await backend.answerTruly();
  await chooseDoctor(page, 'Dr. Jorge');
  await page.getByText('Centro Dermatológico Goya').first().waitFor();
  await page.getByTestId('tab-conversationList').click();
  // Leaves time for the failure to turn up under Dr. Jorge, where it must not be seen. It waits in
  // the same patient's conversation under Dr. Elena.
  await page.waitForTimeout(1000);
  expect(await page.getByTestId('unsent-message').count()).toBe(0);

  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('change-host').click();
  await chooseDoctor(page, 'Dr. Elena');
  await page.getByTestId('agenda-appointment').first().waitFor();
  await goToConversation(page, LUCIA);
  await page.getByTestId('messages').waitFor();
  expect(await page.getByTestId('message-input').inputValue()).toBe('For Elena’s patient');
  expect(questions).toEqual([expect.stringContaining("hasn't been saved or sent yet")]);

  // After a logout, nobody is told whose message has failed.
  await backend.hold({ path: messagesOf(LUCIA), method: 'POST', status: 500 });
  await page.getByTestId('send-message').click();
  await page.getByTestId('message-on-its-way').waitFor();
  await page.getByTestId('header-back-button').click();
  await page.getByTestId('tab-settingsScreen_list').click();
  // The listener that refuses dialogs has to go first: with both in place, the same dialog would
  // be refused and accepted.
  page.removeAllListeners('dialog');
  page.once('dialog', (dialog) => dialog.accept());
  await page.getByTestId('logout').click();
  await page.getByTestId('login-button').waitFor();
  await backend.answerTruly();
  await page.waitForTimeout(1000);
  expect(await page.getByText('Lucía').count()).toBe(0);
});
