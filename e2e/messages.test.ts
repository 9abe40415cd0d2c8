/*
 * Follows conversations, templates, reminders and feedback from the page to the backend's record
 * of requests. Much of it turns on sending twice or not at all: answers are failed, delayed or
 * lost, the button is pressed again, and `sentTo` tells how many requests arrived. The dialogs'
 * texts are collected where the number of questions matters. Waits for an element come before such
 * counts, since a count taken too early would prove nothing.
 */
import type { Page } from 'playwright-core';

import { goTo, loseAnswer, openAgenda } from './support/app';
import { backend } from './support/backend';

const REMINDERS = '/api/chat/patient-notifications/quick-action';

const openMessages = async () => {
  const page = await openAgenda();
  await page.getByTestId('tab-conversationList').click();
  await page.getByTestId('conversation-item').first().waitFor();
  return page;
};

/**
 * Matches the text of the whole row, so a message finds its conversation as well as a name does.
 */
const rowOf = (page: Page, name: string) =>
  page.getByTestId('conversation-item').filter({ hasText: name });

test('a conversation is read, done and found again; the counter follows', async () => {
  const page = await openMessages();
  const badge = page.getByTestId('tab-conversationList');
  // The counter starts at 2, falls to 1 when Lucía's conversation is read and rises again when a
  // new message comes in.
  await badge.getByText('2').waitFor();
  await rowOf(page, 'Lucía').getByTestId('list-item-dot').waitFor();
  await rowOf(page, 'Lucía').click();
  await page.getByTestId('messages').waitFor();
  await page.getByTestId('header-back-button').click();
  await rowOf(page, 'Lucía').getByTestId('list-item-dot').waitFor({ state: 'detached' });
  await badge.getByText('1').waitFor();
  await backend.chat({ patientId: 1001, message: 'I am on my way' });
  await rowOf(page, 'I am on my way').getByTestId('list-item-dot').waitFor();
  await badge.getByText('2').waitFor();

  page.on('dialog', (dialog) => dialog.accept());
  await rowOf(page, 'Lucía').click();
  await page.getByTestId('navigation-bar-move-button').click();
  await rowOf(page, 'Lucía').waitFor({ state: 'detached' });
  // The row has left the inbox for the conversations that are done; the selector in the header
  // switches to these, and later back to the inbox.
  await page.getByTestId('conversation-header-button').click();
  await page.getByTestId('conversation-message-selector-done-btn').click();
  await rowOf(page, 'Lucía').click();
  await page.getByTestId('navigation-bar-move-button').click();
  await page.getByTestId('no-conversations').waitFor();
  await page.getByTestId('conversation-header-button').click();
  await page.getByTestId('conversation-message-selector-inbox-btn').click();
  await rowOf(page, 'Lucía').waitFor();
});

test('a long list comes page by page, each asked for once; who answers keeps the place in it', async () => {
  const ids = Array.from({ length: 25 }, (_, index) => 1040 + index);
  // Sent one after another, so 1064 is the newest and on top, and 1040 is the last of them.
  for (const patientId of ids) await backend.chat({ patientId, message: `From ${patientId}` });
  const page = await openMessages();
  await page.getByText('From 1064').waitFor();
  await page.getByTestId('conversation-item').first().hover();
  // Scrolls until the oldest row is there, with pauses for the next page to load. The limit of 40
  // turns ends the loop, and the wait after it then reports a missing row.
  for (let turn = 0; turn < 40 && !(await page.getByText('From 1040').count()); turn += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(200);
  }
  await page.getByText('From 1040').waitFor();
  const asked = (await backend.requests()).filter(({ query }) => query.includes('category=Main'));
  // A request without a token asks for the first page and counts as null here; a repeated value,
  // null included, makes the set smaller than the list.
  const tokens = asked.map(({ query }) => new URLSearchParams(query).get('providerNextToken'));
  expect(new Set(tokens).size).toBe(tokens.length);

  await rowOf(page, 'From 1041').click();
  await page.getByTestId('message-input').fill('Thank you');
  await page.getByTestId('send-message').click();
  await page.getByText(/Not read$/).waitFor();
  await page.getByTestId('header-back-button').click();
  await rowOf(page, 'From 1041').waitFor({ state: 'detached' });
  await page.waitForTimeout(500);
  // 1042 was next to the answered row. If it is still in view, the list has not jumped to another
  // place.
  expect(await rowOf(page, 'From 1042').isVisible()).toBe(true);
});

test('a template is written, picked and sent, and can be picked again', async () => {
  const page = await openMessages();
  await rowOf(page, 'Lucía').click();
  await page.getByTestId('open-templates').click();
  await page.getByTestId('add-template').click();
  await page.getByTestId('template-title').fill('Thanks');
  await page.getByTestId('template-text').fill('Thank you, {{PatientName}} & all');
  // `answer` holds for one request, unlike `answerAlways`, so the second press saves the template.
  await backend.answer({ path: '/api/chat/user-templates', method: 'POST', status: 500 });
  await page.getByTestId('save-template').click();
  await page.getByText('The changes could not be saved.').waitFor();
  await page.getByTestId('save-template').click();
  // The placeholder has become the patient's full name, and the `&` has stayed a plain character.
  const text = 'Thank you, Lucía Sánchez Romero & all';
  // In the second turn `nth(1)` asks for a second message with that text, as the first one would
  // satisfy a plain search.
  for (const count of [1, 2]) {
    await page.getByTestId('template-item').getByText('Thanks').click();
    await page.getByTestId('send-message').click();
    await page
      .getByText(text)
      .nth(count - 1)
      .waitFor();
    await page.getByTestId('open-templates').click();
  }
});

test('a reminder for a visit goes out once, however often it is pressed, and only a sent one closes', async () => {
  // Before the day's first visits.
  await backend.reset('2026-03-11T08:00:00');
  const page = await openAgenda();
  await page.getByTestId('agenda-appointment').filter({ hasText: 'Carmen' }).click();
  await page.getByText('Send a message').first().click();
  await page.getByText('Attendance confirmation').click();
  await backend.answer({ path: REMINDERS, status: 500 });
  await page.getByTestId('send-reminder').click();
  await page.getByTestId('button-spinner').waitFor({ state: 'detached' });
  // The delay keeps the request open while the second click of the double click comes, which must
  // not send another.
  await backend.answer({ path: REMINDERS, delayMs: 500 });
  await page.getByTestId('send-reminder').dblclick();
  await page.getByTestId('send-reminder').waitFor({ state: 'detached' });
  await page.getByTestId('messages').getByText('Attendance').first().waitFor();
  // The first one failed.
  expect(await backend.sentTo(REMINDERS)).toHaveLength(2);
});

test('a reminder whose answer was lost has arrived once, also where that shows only later', async () => {
  const page = await openAgenda();
  await page.getByTestId('agenda-appointment').filter({ hasText: 'Carmen' }).click();
  await page.getByText('Send a message').first().click();
  await page.getByText('Book online your next visit').click();
  // `fetch` passes the reminder on to the backend before the page is told of a failure. The
  // conversation is cut off as well, so the app cannot see at once that the reminder has arrived;
  // after `unrouteAll` it can.
  await page.route(`**${REMINDERS}`, async (route) => {
    await route.fetch();
    await page.route('**/channels/*/messages*', (look) => look.abort());
    await route.abort();
  });
  await page.getByTestId('send-reminder').click();
  await page.getByTestId('button-spinner').waitFor({ state: 'detached' });
  await page.unrouteAll();
  await page.getByTestId('send-reminder').click();
  await page.getByTestId('send-reminder').waitFor({ state: 'detached' });
  expect(await backend.sentTo(REMINDERS)).toHaveLength(1);
});

test('a reminder is told as failed where its conversation does not open, and never sent later', async () => {
  const page = await openAgenda();
  await backend.answerAlways({ path: '/api/v2/chat/patients/*', drop: true });
  await page.getByTestId('agenda-appointment').filter({ hasText: 'Carmen' }).click();
  await page.getByText('Send a message').first().click();
  await page.getByText('Book online your next visit').click();
  await page.getByTestId('send-reminder').click();
  await page.getByText('Connection error').locator('visible=true').first().waitFor();
  await page.getByTestId('send-reminder').click();
  await page.getByTestId('button-spinner').waitFor();
  // Left while the second attempt is still open. The conversation can load after `answerTruly`,
  // and the reminder must not follow it; the half second gives a late one time to show up.
  await page.goBack();
  await backend.answerTruly();
  await page.getByTestId('messages').waitFor();
  await page.waitForTimeout(500);
  expect(await backend.sentTo(REMINDERS)).toEqual([]);
});

test('feedback that had no answer is only sent again by who says so', async () => {
  const page = await openAgenda();
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('feedback').click();
  await page.getByTestId('comment-textarea').fill('The printer');
  await page.route('**/api/feedback', loseAnswer);
  await page.getByTestId('send-button').click();
  await page.getByText('Connection error').waitFor();
  await page.unrouteAll();
  const questions: string[] = [];
  // The count at the top of each turn is 1: before the first question nothing has been repeated,
  // and after 'dismiss' nothing may have been.
  for (const answer of ['dismiss', 'accept'] as const) {
    expect(await backend.sentTo('/api/feedback')).toHaveLength(1);
    page.once('dialog', (dialog) => {
      questions.push(dialog.message());
      void dialog[answer]();
    });
    await page.getByTestId('send-button').click();
    await page.getByTestId('send-button').or(page.getByText('Feedback received')).first().waitFor();
  }
  await page.getByText('Feedback received').waitFor();
  expect(questions).toHaveLength(2);
  expect(await backend.sentTo('/api/feedback')).toHaveLength(2);
});

test('the older editor, which only links open, changes a template and asks before it deletes one', async () => {
  const page = await openMessages();
  const openLink = async () => {
    const link = '/go-to-path?route=messageTemplateScreen&id=1101&title=Test%20results&text=Fine';
    await goTo(page, link);
    await page.getByTestId('MessageTemplateView').waitFor();
  };
  const seeClosed = () => page.getByTestId('MessageTemplateView').waitFor({ state: 'detached' });
  const questions: string[] = [];
  page.on('dialog', (dialog) => {
    questions.push(dialog.message());
    dialog.accept();
  });
  await openLink();
  // A double click on save may send one PUT and raise no question; the lists at the end would show
  // either.
  await page.getByTestId('navigation-bar-move-button').dblclick();
  await seeClosed();
  await openLink();
  await page.getByTestId('RemoveTemplateButton').click();
  await seeClosed();
  expect(questions).toEqual(['Delete this template forever?']);
  const sent = await backend.sentTo('/api/chat/user-templates');
  expect(sent.map(({ method, body }) => [method, body])).toEqual([
    ['PUT', { title: 'Test results', text: 'Fine', isCustom: true }],
    ['DELETE', undefined],
  ]);
});
