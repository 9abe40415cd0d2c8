/*
 * Checks the list in which a reminder's patient is picked, in two awkward cases. In one, the
 * second page of the unfiltered list is held back until the answer to a search is there, so that
 * it arrives last. In the other, fetching fails until the backend answers truly again, and the
 * button beside the message has to bring the list.
 */
import { openAgenda } from './support/app';
import { backend } from './support/backend';

test('a page of patients that comes late stays out of the next search', async () => {
  // So high a list asks for its second page by itself.
  const page = await openAgenda({ viewport: { width: 390, height: 2400 } });
  const found = page.waitForResponse(/filter=garcia/);
  await page.route(/pageNumber=2/, async (route) => {
    await found;
    await route.continue();
  });

  await page.getByTestId('add-button').click();
  await page.getByTestId('add-reminder').click();
  await Promise.all([
    page.waitForRequest(/pageNumber=2/),
    page.getByTestId('link-patient').click(),
  ]);
  await page.getByTestId('search-patient').fill('garcia lopez');
  await found;
  // An absence can't be waited for, so the late page gets half a second to show up wrongly.
  await page.waitForTimeout(500);
  const patients = await page.getByTestId('select-patient').allTextContents();
  expect(patients).toEqual([expect.stringContaining('Antonio')]);
});

test('a list that could not be fetched says so instead of being empty', async () => {
  const page = await openAgenda();
  await page.getByTestId('add-button').click();
  await page.getByTestId('add-reminder').click();
  await backend.answerAlways({ path: '/api/patients', status: 500, body: {} });
  await page.getByTestId('link-patient').click();
  const tryAgain = page.getByTestId('fetch-failed').getByRole('button');
  await tryAgain.waitFor();
  await backend.answerTruly();
  await tryAgain.click();
  await page.getByTestId('select-patient').first().waitFor();
});
