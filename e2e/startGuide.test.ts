/*
 * Leads a new practice through its first steps: the guide from an empty practice to a patient and
 * a visit, and the making of an invitation link. Both tests use fillSignInPage directly, because
 * signIn would also choose a doctor for any address but the default one. Each ends by counting
 * requests at the backend, so a doubled save or link would show even if the screen looked right.
 */
import { fillSignInPage, openApp } from './support/app';
import { backend } from './support/backend';

test('the start guide leads a new practice to its first patient and its first visit', async () => {
  const page = await openApp();
  await fillSignInPage(page, 'newcomer@example.com');
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('start-guide-banner').click();
  await page.getByTestId('guide-patients').click();

  await page.getByText('Tap the plus sign').waitFor();
  await page.getByTestId('create-patient-button').last().click();
  await page.getByTestId('guide-sheet-PATIENT_DETAILS').waitFor();
  // The guide's sheet lies over the form and has to be closed before the fields are filled in; the
  // visit form further down is treated alike.
  await page.getByTestId('action-negative-filled').click();
  await page.getByTestId('patient-first-name').fill('Irene');
  await page.getByTestId('patient-last-name').fill('Salas');
  await page.getByTestId('patient-phone').fill('612345678');
  await page.getByText('I am authorized').click();
  await page.getByTestId('save-patient').click();

  // The guide now names the patient who was just saved, which shows that it follows what was done.
  await page.getByText('create a visit for Irene Salas').waitFor();
  await page.getByText('Add your first visit').click();
  await page.getByText('In the calendar, tap the plus').waitFor();
  await page.getByTestId('add-button').last().click();
  await page.getByText('Tap to create a visit').waitFor();
  await page.getByTestId('action-calendar').last().click();
  await page.getByTestId('guide-sheet-VISIT_DETAILS').waitFor();
  await page.getByTestId('action-negative-filled').click();
  await page.getByTestId('select_patient_action').click();
  await page.getByTestId('select-patient').click();
  await page.getByTestId('SaveButton').click();
  await page.getByTestId('guide-sheet-FIRST_VISIT').waitFor();

  const sent = await backend.sentTo('/api/V3/appointments');
  expect(sent).toMatchObject([{ method: 'POST' }]);
});

test('an invitation link is made once, waited for and shared', async () => {
  const page = await openApp();
  await fillSignInPage(page, 'newcomer@example.com');
  // Holds the link back for some reads, so the app has to ask again. It is set before the referral
  // page opens, which starts the asking.
  await backend.change({ referral: { readsUntilLink: 3 } });
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('referral-program').click();
  await page.getByTestId('tutorial').waitFor();
  await page.getByTestId('close-tutorial').click();
  await page.getByText(/join\?invitation=\d+&source=mobile-saas$/).waitFor();
  const requests = await backend.requests();
  // Requests are told apart by the operation name in their body, not by path; some have no body.
  // However often the link is read, it may be created only once.
  const created = requests.filter(
    ({ body }) => body?.operationName === 'CreateReferralUrlMutation',
  );
  expect(created).toHaveLength(1);
});
