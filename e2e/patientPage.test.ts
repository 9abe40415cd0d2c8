/*
 * Drives the patient page in a browser against a backend whose data and answers the tests steer.
 * The tests start from patient 1001, reached by a link, and arrange a failure or a colleague's
 * change before the press that is to meet it. They then wait for what the screen shows, and some
 * also read which requests the backend has noted. Waiting comes before counting, because a count
 * looks at the page only once.
 */
import type { Page } from 'playwright-core';

import { goTo, loseFirstAnswer, openAgenda } from './support/app';
import { backend } from './support/backend';

const PATIENT = '/api/patients/1001';

async function openPatient() {
  const page = await openAgenda();
  const path = '/go-to-path?route=patientsScreen_detail&patientId=1001';
  await goTo(page, path);
  await page.getByTestId('patient-page').waitFor();
  return page;
}

test('a section saves only what was changed, once the phone number exists and the server takes it', async () => {
  const page = await openPatient();
  await page.getByRole('tab', { name: "Patient's data" }).click();
  await page.getByTestId('edit-section-contact').click();
  await page.getByTestId('edit-phone').fill('12');
  await page.getByTestId('save-patient').click();
  await page.getByText('The phone number is not valid').first().waitFor();
  // An empty list proves that the form itself stopped "12": the message alone could also have come
  // from a refusal by the server.
  expect(await backend.sentTo(PATIENT)).toEqual([]);

  // A colleague's change stays.
  await backend.change({ patients: { 1001: { email: 'new@example.com' } } });
  await page.getByTestId('edit-phone').fill('+34 600 11 22 33');
  // The form has to stay open with its text after this refusal, since the next press saves again
  // without filling anything in.
  await backend.answer({ path: PATIENT, method: 'PATCH', status: 500, body: {} });
  await page.getByTestId('save-patient').click();
  await page.getByText('There was an error').waitFor();
  await page.getByTestId('save-patient').click();
  await page.getByTestId('patient-section-form').waitFor({ state: 'detached' });
  const saves = await backend.sentTo(PATIENT);
  // Two saves are expected, the refused one and the accepted one, both with the phone alone.
  // toEqual fails on an extra key, so a form that sent its old email along, and so undid the
  // colleague's, is caught here.
  expect(saves.map(({ body }) => body)).toEqual(Array(2).fill({ phone: '+34 600 11 22 33' }));
  await page.getByTestId('section-contact').click();
  await page.getByTestId('data-phone').getByText('+34 600 11 22 33').waitFor();
  await page.getByTestId('data-email').getByText('new@example.com').waitFor();
});

test('allergies are written without undoing what a colleague has written meanwhile; of the same text the user sees both', async () => {
  const page = await openPatient();
  await page.getByTestId('edit-medical-background').click();
  await page.getByTestId('edit-patientAllergies').fill('Penicillin & "latex"');
  // The change comes while the form is open. The medications are a field the user never touched,
  // so they must survive silently; the allergies are the field being typed in, so they must lead
  // to a question.
  const patientMedications = [{ id: 1, description: 'Warfarin' }];
  const patientAllergies = [{ id: 1, description: 'Nuts' }];
  await backend.change({ patients: { 1001: { patientMedications, patientAllergies } } });
  // The handler has to stand before the press, because Playwright dismisses a dialog by itself
  // when nobody listens. The pattern wants the colleague's text first and the typed one after it,
  // and [\s\S] also spans line breaks, which a dot would not.
  page.once('dialog', (question) => {
    expect(question.message()).toMatch(/Nuts[\s\S]*Penicillin & "latex"/);
    return question.accept();
  });
  await page.getByTestId('save-patient').click();
  await page.getByTestId('patientAllergies').getByText('Penicillin & "latex"').waitFor();
  await page.getByTestId('patientMedications').getByText('Warfarin').waitFor();
});

async function choosePicture(page: Page) {
  await page.getByTestId('upload-file').click();
  // Waiting for the chooser starts together with the click; begun after it, the event could
  // already have passed.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText('Upload a file').last().click(),
  ]);
  await chooser.setFiles('backend/data/sample/files/chest-x-ray.jpg');
}

test('a picture whose upload fails waits for another try, also after the page was left', async () => {
  const page = await openPatient();
  // Only the POST is refused, so reading the same path for the list of files is left alone.
  await backend.answer({ path: `${PATIENT}/files`, method: 'POST', status: 500, body: {} });
  await page.getByRole('tab', { name: 'Files (6)' }).click();
  await choosePicture(page);
  await page.getByTestId('upload-retry').waitFor();

  // Without exact, "Patient" would also match the tab "Patient's data", and the click would fail
  // on two hits.
  await page.getByRole('tab', { name: 'Patient', exact: true }).click();
  await page.getByRole('tab', { name: 'Files (6)' }).click();
  await page.getByTestId('upload-retry').click();
  // The tab carries the number of files: 6 while the upload has failed, 7 once the retry got
  // through.
  await page.getByRole('tab', { name: 'Files (7)' }).waitFor();
  await page.getByTestId('upload').waitFor({ state: 'detached' });

  // The server has the next one, though its answer is lost.
  await loseFirstAnswer(page, `**${PATIENT}/files`);
  await choosePicture(page);
  await page.getByTestId('upload-retry').click();
  await page.getByTestId('upload').waitFor({ state: 'detached' });
  // A retry that stored the same picture again would end at 9, not at 8.
  await page.getByRole('tab', { name: 'Files (8)' }).waitFor();
});

test('a patient is banned from booking, and removed once that is confirmed, also where an answer gets lost', async () => {
  const page = await openPatient();
  const failure = page.getByText('Connection error');
  for (const path of ['**/api/patientonlinebooking/block', `**${PATIENT}`]) {
    await loseFirstAnswer(page, path);
  }
  const choose = async (action: string) => {
    await page.getByTestId('patient-menu').click();
    await page.getByText(action, { exact: true }).click();
  };
  await choose('Ban from booking online');
  await page.getByTestId('patient-blocked').waitFor();
  await page.getByTestId('patient-menu').waitFor();
  expect(await failure.count()).toBe(0);

  // The first question is declined and the patient has to stay; otherwise the menu would be gone
  // for the second choice, which is accepted.
  page.once('dialog', (dialog) => dialog.dismiss());
  await choose('Remove patient');
  page.once('dialog', (dialog) => dialog.accept());
  await choose('Remove patient');
  await page.getByTestId('select-patient').first().waitFor();
  expect(await failure.count()).toBe(0);
  const requests = (await backend.requests()).filter(({ path }) => path.startsWith(PATIENT));
  // The lost answer may lead to a second DELETE, so counting starts after the last one. With no
  // DELETE the index is -1, and slice(0) would keep all requests of the patient.
  const removal = requests.findLastIndex(({ method }) => method === 'DELETE');
  // Nothing of the patient is asked for any more: the refusal would look like a failed removal.
  expect(requests.slice(removal + 1)).toEqual([]);
});

test('a patient whom a colleague has deleted is not shown from memory', async () => {
  const page = await openPatient();
  await page.getByTestId('edit-medical-background').click();
  await page.getByTestId('edit-patientAllergies').waitFor();
  await backend.change({ patients: { 1001: { deleted: true } } });
  await page.getByTestId('edit-patientAllergies').fill('Latex');
  await page.getByTestId('save-patient').click();
  await page.getByText('The patient was not found').waitFor();
  // Leaving with the unsaved allergies raises a question, and accepting it drops them.
  page.once('dialog', (dialog) => dialog.accept());
  await page.getByTestId('header-back-button').last().click();
  await page.getByTestId('patient-missing').getByText('The patient was not found').waitFor();
});
