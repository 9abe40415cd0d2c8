/*
 * Covers how patients come into being: by the form in the patients tab, by the form reached from a
 * new appointment, and by an import of contacts. The form is filled by one shared helper and saved
 * with a double press, and the noted POST requests then tell how often a patient was really
 * created. Names with quotes, an ampersand, a plus and Arabic letters go through saving as well as
 * searching.
 */
import type { Page } from 'playwright-core';

import { openAgenda } from './support/app';
import { backend } from './support/backend';

const PATIENTS = '/api/patients';

async function openPatients() {
  const page = await openAgenda();
  await page.getByRole('tab', { name: 'Patients' }).click();
  await page.getByTestId('select-patient').first().waitFor();
  return page;
}

async function fillForm(page: Page, firstName: string, lastName: string) {
  await page.getByTestId('patient-first-name').fill(firstName);
  await page.getByTestId('patient-last-name').fill(lastName);
  await page.getByText('I am not authorized').click();
}

/**
 * Two quick presses stand for an impatient user; the tests that use this rely on the second one
 * sending nothing.
 */
const savePatient = (page: Page) => page.getByTestId('save-patient').dblclick();

/**
 * Requests to longer paths or with another method are dropped, so only the creation of a patient
 * counts.
 */
const getCreated = async () =>
  (await backend.sentTo(PATIENTS)).filter(
    ({ path, method }) => path === PATIENTS && method === 'POST',
  );

test('a failed save keeps what was typed; the patient is created once, and the tab finds them', async () => {
  const page = await openPatients();
  await page.getByTestId('create-patient-button').click();
  await fillForm(page, 'Zoë "Zo"', "O'Hara & Söhne + ليلى");
  await page.getByTestId('patient-phone').fill('12');
  await savePatient(page);
  await page.getByText('The phone number is not valid').waitFor();

  await page.getByTestId('patient-phone').fill('+34600999888');
  await backend.answer({ path: PATIENTS, method: 'POST', status: 500, body: {} });
  await savePatient(page);
  await page.getByText('There was an error').waitFor();
  await savePatient(page);
  await page.getByTestId('patient-page').waitFor();
  // The number "12" never left the form. The two double presses after it make four clicks but only
  // two requests, one refused with 500 and one accepted.
  expect((await getCreated()).map(({ status }) => status)).toEqual([500, 200]);

  await page.goBack();
  // Typed in lower case to show that case doesn't matter. The & and the + have a meaning of their
  // own in a query string: sent without encoding, they would cut the text or turn into a blank.
  await page.getByTestId('search-patient').fill('& söhne + ليلى');
  const found = page.getByTestId('select-patient');
  await found.filter({ hasText: `Zoë "Zo" O'Hara & Söhne + ليلى` }).waitFor();
});

test('who looks like another is shown first, and is created for the visit only on demand', async () => {
  const page = await openAgenda();
  await page.getByTestId('add-button').click();
  await page.getByTestId('add-appointment').click();
  await page.getByTestId('select_patient_action').click();
  await page.getByTestId('create-patient-button').click();
  await fillForm(page, 'Antonio', 'García López');
  await savePatient(page);
  await page.getByTestId('patients-suggested').waitFor();
  // The suggestions must come before anything is created, so no POST may have gone out yet.
  expect(await getCreated()).toEqual([]);

  await page.getByTestId('footer-button').dblclick();
  await page.getByTestId('edit_patient_button').waitFor();
  const created = await getCreated();
  // The array has a single entry, so the double press on the footer button created one patient,
  // not two.
  expect(created.map(({ body }) => body)).toEqual([
    expect.objectContaining({ lastName: 'García López', createdFrom: 0, facilityId: 601 }),
  ]);
});

test('an import goes on after its screen has closed, and brings the new patients', async () => {
  const page = await openPatients();
  await page.getByTestId('import-contacts').click();
  await page.getByTestId('contact').filter({ hasText: 'Mum' }).click();
  // The request is held until importing-contacts is visible; a quick answer could otherwise end
  // the import before that was seen.
  await page.route(/patients\/import$/, async (route) => {
    await page.getByTestId('importing-contacts').waitFor();
    await route.continue();
  });
  await page.getByTestId('import-contacts-button').click();
  // The second press would hit what lies below.
  await page.getByRole('button', { name: 'Continue without consent' }).dblclick();
  await page.getByText('4 contacts have been imported').waitFor();
  await page.getByTestId('select-patient').filter({ hasText: 'Adela Prieto' }).waitFor();
});
