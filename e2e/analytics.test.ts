import { openAgenda } from './support/app';
import { backend } from './support/backend';

/** The events so far, each with what it tells beside its name. */
async function getEvents() {
  const records = (await backend.events()).filter(({ params }) => params.category);
  return records.map(({ name, params: { category, action, mobile, ...told } }) => [name, told]);
}

test('what a doctor does is reported once, and never whom they looked for', async () => {
  const page = await openAgenda();
  const printed: string[] = [];
  page.on('console', (message) => printed.push(message.text()));

  await page.getByTestId('action-hamburger').click();
  await page.getByTestId('colors-by-service').click();
  await page.getByTestId('calendar-view-allEvents').click();

  await page.getByTestId('add-button').click();
  await page.getByTestId('add-block').click();
  await page.getByTestId('block-comments').fill('Dentist');
  await page.getByTestId('event-save').click();
  await page.getByTestId('agenda-block').filter({ hasText: 'Dentist' }).waitFor();
  await page.getByTestId('event-delete').click();
  await page.getByTestId('event-details').waitFor({ state: 'detached' });

  await page.getByTestId('add-button').click();
  await page.getByTestId('add-reminder').click();
  await page.getByTestId('link-patient').click();
  await page.getByTestId('select-patient').first().waitFor();
  const headers = { 'x-authenticate-error': 'user-not-found' };
  await backend.answer({ path: '/api/patients', status: 401, headers, body: {} });
  await page.getByTestId('search-patient').fill('garcia');
  await page.getByTestId('login-button').waitFor();

  const expected = [
    ['DAPP_AUTH__login', { label: 'sso' }],
    ['DAPP_AUTH__login', { label: 'loginAsHost' }],
    ['DAPP_AGENDA__color_filter', {}],
    [
      'DAPP_EVENTS__block_create',
      {
        label: 'From_calendar__lightbox_',
        object_type: 'selected_calendar_view',
        object_value: 'allEvents',
      },
    ],
    ['DAPP_EVENTS__block_cancel', {}],
    ['DAPP_REMINDERS__link_patient', {}],
    [
      'DAPP_AUTH__logout_user_not_found_saas',
      { origin: expect.stringMatching(/\/api\/patients$/) },
    ],
  ];
  for (let tries = 0; tries < 100 && (await getEvents()).length < expected.length; tries++) {
    await page.waitForTimeout(50);
  }
  expect(await getEvents()).toEqual(expected);
  // A browser prints what phones tell the error tracker.
  expect(printed).toContainEqual(expect.stringMatching(/^Breadcrumb Request: .*patients/));
  expect(printed.join()).not.toContain('garcia');
});
