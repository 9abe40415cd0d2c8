/*
 * Tests the screens reached from the settings: replies to reviews, the payment account, feedback
 * and the list of settings itself. Each test opens the app through openAgenda, while the backend
 * helper plays the server: it changes state, holds or drops answers, and tells what it was sent.
 * Much of this concerns timing, so the order in which answers are held, released and awaited is
 * what the tests are about.
 */
import { goTo, loseAnswer, openAgenda } from './support/app';
import { backend } from './support/backend';

test('a reply to a review can be taken back, each time', async () => {
  const page = await openAgenda();
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('opinions').click();
  const card = page.locator('[data-testid^=opinion-card-]').first();

  // The second round shows that a deleted reply leaves the card ready for another one.
  for (const reply of ['Thank you!', 'Thank you, Ana!']) {
    await card.getByTestId('reply-review').click();
    await page.getByTestId('review-reply').fill(reply);
    await page.getByTestId('send-button').click();
    await card.getByText(reply).waitFor();
    await card.getByTestId('review-menu').click();
    await page.getByText('Delete reply').click();
    // The next round must not begin while the old reply is still drawn.
    await card.getByText(reply).waitFor({ state: 'detached' });
  }
  const sent = await backend.sentTo('/api/v3/opinions');
  // The exact list also rules out a request sent twice.
  expect(sent.map(({ method }) => method)).toEqual(['POST', 'DELETE', 'POST', 'DELETE']);
});

test('a reply whose answer was lost is replaced by what the next try says', async () => {
  const page = await openAgenda();
  await goTo(page, '/go-to-path?route=SCREEN_KEY_OPINIONS');
  await page.getByTestId('reply-review').first().click();
  await page.getByTestId('review-reply').fill('Thank you!');
  // Only the answer route is caught, so the rest of the app keeps its connection.
  await page.route('**/api/v3/opinions/*/answer', loseAnswer);
  await page.getByTestId('send-button').click();
  await page.getByText('Connection error').waitFor();
  // From here the same request goes through, so the second try gets a real answer.
  await page.unrouteAll();
  await page.getByTestId('review-reply').fill('Thank you, Ana!');
  await page.getByTestId('send-button').click();
  await page.getByTestId('opinions-list').getByText('Thank you, Ana!').waitFor();
  // The text of the first try must not stay beside that of the second.
  expect(await page.getByText('Thank you!', { exact: true }).count()).toBe(0);
});

test('an answered review stays in its place with its reply, though it awaits none any more', async () => {
  const page = await openAgenda();
  await goTo(page, '/go-to-path?route=SCREEN_KEY_OPINIONS');
  const filter = async (status: string) => {
    await page.getByTestId('opinions-filters-icon-key').click();
    await page.getByRole('radio', { name: status }).click();
    await page.getByText('Apply filters').click();
  };
  await filter('Awaiting reply');
  // Locators are looked up anew at each use, so nth(1) means whichever card is second at that
  // moment. Finding the reply there later proves that the card has not moved or left.
  const cards = page.locator('[data-testid^=opinion-card-]');
  await cards.getByText('Very good doctor.').first().waitFor();
  await cards.nth(1).getByTestId('reply-review').click();
  await page.getByTestId('review-reply').fill('Thank you!');
  await page.getByTestId('send-button').click();
  await cards.nth(1).getByText('Thank you!').waitFor();
  // Applying the same filter again fetches afresh, and only then may the answered review go.
  await filter('Awaiting reply');
  await page.getByText('Thank you!').waitFor({ state: 'detached' });
});

test('a payment account is opened, verified and used', async () => {
  // Set before the app opens, so that it first meets an account that does not exist yet.
  await backend.payments('notOnboarded');
  const page = await openAgenda();
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('payments').click();
  await page.getByTestId('open-payment-account').click();
  await page.frameLocator('iframe').getByText('Finish').click();
  await page.getByTestId('payments-pending').click();

  // The account changes on the server while the app is open. Pressing the payments row again has
  // to lead to the schedules without a restart.
  await backend.payments('onboarded');
  await page.getByTestId('payments').click();
  const schedule = page.getByTestId('payments-schedule-11-switch');
  await schedule.click();
  // The switch must show its new state before the backend is asked, or the request might not have
  // arrived.
  await page.locator('[data-testid=payments-schedule-11-switch][aria-checked=true]').waitFor();
  const sent = await backend.sentTo('/api/payments');
  expect(sent.map(({ path }) => path)).toEqual(['/api/payments/activate-schedule/11']);
});

test('an answer that comes late leaves alone what the user has begun meanwhile', async () => {
  const page = await openAgenda();
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('feedback').click();
  await page.getByTestId('comment-textarea').fill('The printer');
  // Only the feedback is held back, so the reviews can still be opened and answered meanwhile.
  await backend.hold({ path: '/api/feedback' });
  await page.getByTestId('send-button').click();
  await page.goBack();

  await page.getByTestId('opinions').click();
  await page.getByTestId('reply-review').first().click();
  await page.getByTestId('review-reply').fill('Thank you');
  // The held feedback is answered now, while another form is open and half filled in.
  await backend.answerTruly();
  await page.getByText('Feedback received').waitFor();
  // The late answer may show its message, but must neither close this form nor empty it.
  expect(await page.getByTestId('review-reply').inputValue()).toBe('Thank you');
});

test('the way out waits for no other service, and a row that could not be fetched says so', async () => {
  // Two different troubles at once: one service that does not answer and one request whose
  // connection is dropped. The way to log out has to appear in spite of both.
  await backend.hold({ service: 'marketplace', path: '/*' });
  await backend.answerAlways({ path: '/api/payments/profile', drop: true });
  const page = await openAgenda();
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('logout').waitFor();
  const payments = page.getByTestId('payments');
  await payments.getByText("We couldn't load this: Payments").waitFor();
  // While the marketplace is held, the referral row is simply left out, unlike the payments row,
  // which reports its failure.
  expect(await page.getByTestId('referral-program').count()).toBe(0);

  // The server has to recover before the row is tried again, or the second try would fail like the
  // first.
  await backend.answerTruly();
  await payments.getByText('Try again').click();
  await page.getByTestId('part-failed').waitFor({ state: 'detached' });
  await payments.click();
  await page.getByTestId('payments-schedule-11-switch').waitFor();
});
