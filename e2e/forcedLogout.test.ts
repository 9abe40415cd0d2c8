/*
 * Has the server disown a signed-in user while a save is still held, then signs in another user on
 * the same page. The login must show the server's reason, the browser's storage must not keep the
 * old name, and the next agenda request must carry the newly chosen market.
 */
import { openAgenda, signIn } from './support/app';
import { backend } from './support/backend';

test('a user whom the server no longer knows is logged out, and the next one starts clean', async () => {
  const page = await openAgenda();
  await page.getByTestId('add-button').click();
  await page.getByTestId('add-block').click();
  await backend.hold({ path: '/api/blocks' });
  // The reason for the logout is the last word, also where a save is under way.
  await page.getByTestId('event-save').click();
  await page.mouse.click(200, 20);
  await page.getByTestId('block-form').waitFor({ state: 'detached' });

  const headers = { 'x-authenticate-error': 'user-not-found' };
  const body = { message: 'This account was closed' };
  await backend.answerAlways({ service: 'nuvo', path: '/*', status: 401, headers, body });
  await page.getByTestId('next-week').click();
  await page.getByTestId('login-button').waitFor();
  await page.getByText('This account was closed').waitFor();
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).not.toContain('Martín Soler');
  await backend.reset();

  await page.getByTestId('change-market').click();
  await page.getByTestId('pl').click();
  await signIn(page, 'secretary@example.com');
  await page.getByTestId('agenda-appointment').first().waitFor();
  // `find` takes the first match, so this relies on `reset` having emptied the record of the first
  // user's requests.
  const agenda = (await backend.requests()).find(({ path }) => path.includes('slots-agenda'));
  expect(agenda).toMatchObject({ market: 'pl', status: 200 });
});
