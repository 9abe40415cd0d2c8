/*
 * Checks that two windows of one browser stay in step over the session, the chosen doctor and
 * messages not yet sent. Both pages come from one context and so share its storage. Answers that
 * are delayed, held or aborted make the windows overlap at the critical moment. `learnLate` runs
 * inside the pages and can therefore use nothing defined outside itself.
 */
import type { Page } from 'playwright-core';

import { chooseDoctor, goTo, openAgenda, openApp, signIn } from './support/app';
import { backend } from './support/backend';
import { seeAtRest } from './support/rest';

/** As on a busy machine, what one window stores reaches the others later than its lock. */
function learnLate() {
  const late = new Map<string, string | null>();
  // The browser's own methods are kept first; the replacements call them and would otherwise call
  // themselves.
  const { getItem, setItem } = Storage.prototype;
  Object.assign(Storage.prototype, {
    getItem(this: Storage, key: string) {
      // Asks with `has`, because null is a proper old value: it stands for a key that did not
      // exist before.
      return late.has(key) ? late.get(key) : getItem.call(this, key);
    },
    setItem(this: Storage, key: string, text: string) {
      // A window reads its own writing at once; only that of others comes late.
      late.delete(key);
      setItem.call(this, key, text);
    },
  });
  // The browser sends this event to the other windows, not to the one that wrote.
  window.addEventListener('storage', ({ key, oldValue }) => {
    // The key is null when the whole storage was cleared. A key that is already late keeps its
    // first old value: after a change from a to b, and to c 300 ms later, a is read until 400 ms
    // and then c.
    if (!key || late.has(key)) return;
    late.set(key, oldValue);
    setTimeout(() => late.delete(key), 400);
  });
}

test('windows that open together all stay signed in', async () => {
  const page = await openAgenda();
  // The script takes effect when a page next loads, so the first window gets it with the `goto`
  // below.
  await page.context().addInitScript(learnLate);
  const windows = [page, await page.context().newPage()];
  // Each renewal takes long enough for the other window to be launching meanwhile.
  await backend.answerAlways({ service: 'sso', path: '/oauth/v2/token', delayMs: 300 });
  for (let time = 0; time < 3; time++) {
    await Promise.all(windows.map((each) => each.goto(page.url())));
    for (const each of windows) await each.getByTestId('agenda-appointment').first().waitFor();
  }
});

test('a change of doctor reaches the other windows', async () => {
  const page = await openApp();
  await signIn(page, 'secretary@example.com', 'Dr. Elena');
  await page.getByTestId('calendar-screen').waitFor();
  const other = await page.context().newPage();
  await other.goto(page.url());
  // The other window must show the first doctor before the change; otherwise it might simply have
  // loaded the second one.
  await other.getByText('Consulta Chamberí').first().waitFor();

  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('change-host').click();
  await chooseDoctor(page, 'Dr. Jorge');
  for (const each of [other, page]) {
    await each.getByText('Centro Dermatológico Goya').first().waitFor();
    // Both names side by side would mean that data of the first doctor had stayed.
    expect(await each.getByText('Consulta Chamberí').count()).toBe(0);
  }
});

const CONVERSATION = '/go-to-path?route=conversationScreen&patientId=1003';

async function openConversation(window: Page) {
  await goTo(window, CONVERSATION);
  await window.getByTestId('messages').waitFor();
}

/** A second window with the same session. */
async function openOther(page: Page) {
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByTestId('agenda-appointment').first().waitFor();
  return other;
}

test('what one window sends to a patient, no other offers again', async () => {
  const page = await openAgenda();
  const other = await openOther(page);
  const path = '/channels/patient-chat-1003/messages';
  const inputs = [page, other].map((each) => each.getByTestId('message-input'));
  const readInputs = () => Promise.all(inputs.map((input) => input.inputValue()));

  await openConversation(page);
  await page.getByTestId('message-input').fill('Once');
  // Opened after the typing, so the second window has to take the text from what the first has
  // stored.
  await openConversation(other);
  expect(await readInputs()).toEqual(['Once', 'Once']);
  // Held before the click, so that the message is still on its way while the other window is
  // looked at.
  await backend.hold({ path, method: 'POST' });
  await page.getByTestId('send-message').click();
  await other.getByTestId('send-message').waitFor({ state: 'detached' });
  // Opening the conversation afresh must not bring the text back while its sending is undecided.
  await openConversation(other);
  await backend.answerTruly();
  for (const each of [page, other]) await each.getByText('12:20 · Not read').waitFor();
  expect(await readInputs()).toEqual(['', '']);
  expect(await backend.sentTo(path)).toHaveLength(1);
});

test('a message that fails in one window outlasts what is typed in another', async () => {
  const page = await openAgenda();
  const other = await openOther(page);
  for (const each of [page, other]) await openConversation(each);
  const inputs = [page, other].map((each) => each.getByTestId('message-input'));
  const next = 'The next message, which is typed meanwhile and takes its time';
  // Set on the first page only, so the other window's requests are untouched. The failure comes
  // after 200 ms, while typing some 60 characters at 8 ms each takes nearly half a second.
  await page.route('**/messages?client*', async (route) => {
    await page.waitForTimeout(200);
    await route.abort();
  });
  for (let time = 0; time < 4; time++) {
    await page.getByTestId('message-input').fill('First');
    // Sooner, it would count as a double tap.
    await page.waitForTimeout(400);
    await page.getByTestId('send-message').click();
    await other.getByTestId('send-message').waitFor({ state: 'detached' });
    await other.getByTestId('message-input').pressSequentially(next, { delay: 8 });
    await page.getByTestId('message-on-its-way').waitFor({ state: 'detached' });
    const readInputs = () => Promise.all(inputs.map((input) => input.inputValue()));
    // Both windows have to end with the failed text first and the newly typed one on the line
    // below.
    expect(await seeAtRest(page, readInputs)).toEqual(Array(2).fill(`First\n${next}`));
    // Emptying one window has to empty the other too; the next round starts only when its link for
    // sending is gone.
    await page.getByTestId('message-input').fill('');
    await other.getByTestId('send-message').waitFor({ state: 'detached' });
  }
});
