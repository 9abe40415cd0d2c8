/*
 * Lists forms as data for `seeForms`, which gets the whole table, and adds three cases that need
 * steps of their own. An entry names the link, the presses that open the form, its field, its save
 * button and the request it sends. Two of the later tests reuse the entry for a new patient
 * through `openForm`, so a change to it reaches them too.
 */
import { goTo, loseAnswer, openAgenda, openFreeSlot } from './support/app';
import { backend } from './support/backend';
import { type FormCase, openForm, seeForms } from './support/forms';

const PATIENT_PAGE = '/go-to-path?route=patientsScreen_detail&patientId=1002';

/**
 * A plain step is a test id; `tab=` and `button=` go by the visible name instead. A `*` in a
 * request's path stands for a part that varies, as the file's number does here.
 */
const forms: Record<string, FormCase> = {
  'the medical background': {
    path: PATIENT_PAGE,
    steps: ['edit-medical-background'],
    field: 'edit-patientAllergies',
    save: 'save-patient',
    request: { method: 'PUT', path: '/api/patients/1002/medicalinfo' },
  },
  "a section of a patient's data": {
    path: PATIENT_PAGE,
    steps: ["tab=Patient's data", 'edit-section-address'],
    field: 'edit-neighborhood',
    save: 'save-patient',
    request: { method: 'PATCH', path: '/api/patients/1002' },
  },
  'a visit': {
    path: '/go-to-path?route=appointmentScreen_detail&appointmentId=5005',
    steps: ['edit-button'],
    field: 'appointment-comments',
    save: 'SaveButton',
    request: { method: 'PUT', path: '/api/V3/appointments/5005' },
  },
  'a new visit': {
    path: PATIENT_PAGE,
    steps: ['patient-book'],
    field: 'appointment-comments',
    save: 'SaveButton',
    request: { method: 'POST', path: '/api/V3/appointments' },
  },
  'a new patient': {
    path: '/go-to-path?route=patientsScreen_list',
    steps: ['create-patient-button'],
    field: 'patient-last-name',
    save: 'save-patient',
    async complete(page) {
      await page.getByTestId('patient-first-name').fill('Zoraida');
      await page.getByText('I am not authorized').click();
    },
    request: { method: 'POST', path: '/api/patients' },
  },
  "a file's name": {
    path: '/go-to-path?route=patientsScreen_detail&patientId=1001',
    way: ['tab=Files'],
    steps: ['button=Blood test', 'button=Rename'],
    isSheet: true,
    field: 'file-name',
    save: 'save-file-name',
    request: { method: 'PUT', path: '/api/patients/1001/files/*' },
  },
};

seeForms(forms);

test('a new patient is created although the places could not be fetched for the form', async () => {
  const page = await openAgenda();
  const form = forms['a new patient'] as FormCase;
  await goTo(page, form.path);
  // Set after the list is open and before the form is, so the places are missing from the start.
  // The first save then meets the connection error, and the same press succeeds once the real
  // answers are back.
  await backend.answerAlways({ path: '/api/facilities/places', drop: true });
  await openForm(page, form);
  await form.complete?.(page);
  await page.getByTestId(form.field).fill('Prueba');
  await page.getByTestId(form.save).click();
  await page.getByText('Connection error').first().waitFor();
  await backend.answerTruly();
  await page.getByTestId(form.save).click();
  await page.getByTestId(form.field).waitFor({ state: 'detached' });
  const created = (await backend.sentTo('/api/patients')).at(-1);
  expect(created?.body.facilityId).toBe(601);
});

test('a new patient whose answer got lost is there once, and the way back from look-alikes asks first', async () => {
  const page = await openAgenda();
  const form = forms['a new patient'] as FormCase;
  await goTo(page, form.path);
  await openForm(page, form);
  await page.getByTestId('patient-first-name').fill('Antonio');
  await page.getByTestId(form.field).fill('García López');
  await page.getByText('I am not authorized').click();
  await page.getByTestId(form.save).click();
  await page.getByTestId('patients-suggested').waitFor();
  // The listener must be there before the step back, since the question comes up during it.
  // Dismissing it keeps the look-alikes on the screen, where the footer button is needed next.
  page.once('dialog', (dialog) => dialog.dismiss());
  await page.goBack();

  const create = `**${form.request.path}`;
  await page.route(create, loseAnswer);
  await page.getByTestId('footer-button').click();
  await page.getByText('Connection error occurred').first().waitFor();
  await page.unroute(create);
  // A message comes in between.
  await backend.openPush({ type: 'go-to-patient', patientId: '1006' });
  await page.getByTestId('patient-page').waitFor();
  await page.goBack();
  await page.getByTestId('footer-button').click();
  await page.getByTestId('patient-page').waitFor();
  const { patients } = await backend.state();
  const created = Object.values<{ id: number; lastName: string; firstName: string }>(
    patients,
  ).filter(({ firstName, lastName }) => `${firstName} ${lastName}` === 'Antonio García López');
  // One is the look-alike that was there before, the other the new patient. A third would mean
  // that the repeated press had created a double.
  expect(created).toHaveLength(2);
});

test('a visit that is cancelled above a half-filled one leads back to that', async () => {
  const page = await openAgenda();
  await openFreeSlot(page);
  // Looked up anew at each use and limited to what is visible, so it finds the half-filled form
  // again once the visit above it is gone.
  const comments = page.getByTestId('appointment-comments').locator('visible=true');
  await comments.fill('Typed with care');
  await backend.openPush({ type: 'new-event-alert', eventId: '5005' });
  await page.getByTestId('cancel-button').click();
  await page.getByTestId('notify-patient-confirmation-modal-confirm-button').click();
  await page.getByTestId('appointment_details').waitFor({ state: 'detached' });
  expect(await comments.inputValue()).toBe('Typed with care');
});
