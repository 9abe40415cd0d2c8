import type { Page } from 'playwright-core';

import { openAgenda } from './support/app';
import { backend } from './support/backend';

interface FormCase {
  /** Where the app opens, and what is pressed there to open the form. */
  path: string;
  /** What leads from there to the page with the form's link. */
  way?: string;
  steps: string[];
  /** The test ids of a text and of the link that saves it; a form without one is named itself. */
  field: string;
  save: string;
  /** What is changed in a form without a text. */
  change?: (page: Page) => Promise<void>;
  /** What has to be filled in besides. */
  complete?: (page: Page) => Promise<void>;
  /** What brings it to the server. */
  request: { method: string; path: string };
}

const PATIENT_PAGE = '/go-to-path?route=patientsScreen_detail&patientId=1002';
const SCHEDULE_PAGE = '/go-to-path?route=scheduleAddressDetailsScreen&scheduleId=11';
const ONLINE_SCHEDULE_PAGE = '/go-to-path?route=scheduleAddressDetailsScreen&scheduleId=12';
const CHANNELS = '/api/VideoConsultation/schedule/12/CommunicationSettings';
const SCHEDULE_FORM = { field: 'form', save: 'save' };
const EXCEPTION = { id: 1, scheduleId: 11, date: '2026-05-08', start: '09:00', end: '10:00' };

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
  'the hours of a week': {
    path: SCHEDULE_PAGE,
    steps: ['edit-week'],
    ...SCHEDULE_FORM,
    change: (page) => page.getByTestId('add-period').first().click(),
    request: { method: 'PUT', path: '/api/v2/schedules/11/workperiods' },
  },
  'the hours of one date': {
    path: SCHEDULE_PAGE,
    steps: ['add-exception'],
    ...SCHEDULE_FORM,
    change: (page) => page.getByTestId('add-period').click(),
    request: { method: 'POST', path: '/api/v2/schedules/11/exceptions' },
  },
  'other hours of a date': {
    path: SCHEDULE_PAGE,
    way: 'exception-2026-05-08',
    steps: ['edit-exception'],
    ...SCHEDULE_FORM,
    change: (page) => page.getByTestId('add-period').click(),
    request: { method: 'PUT', path: '/api/v2/schedules/11/exceptions/2026-05-08' },
  },
  "a calendar's colour": {
    path: SCHEDULE_PAGE,
    steps: ['edit-address'],
    field: 'schedule-edit-form',
    save: 'save',
    async change(page) {
      await page.getByTestId('schedule-colour').click();
      await page.getByText('Orange').click();
    },
    request: { method: 'PATCH', path: '/api/schedules/11/color/3' },
  },
  'consultations by phone': {
    path: ONLINE_SCHEDULE_PAGE,
    steps: ['PHONE_CONSULTATION_CHANNEL'],
    field: 'instructions',
    save: 'save',
    request: { method: 'PUT', path: CHANNELS },
  },
  'consultations by video': {
    path: ONLINE_SCHEDULE_PAGE,
    steps: ['VIDEO_CONSULTATION_CHANNEL'],
    ...SCHEDULE_FORM,
    change: (page) => page.getByText('Other video call app').click(),
    request: { method: 'PUT', path: CHANNELS },
  },
  'consultations by chat': {
    path: ONLINE_SCHEDULE_PAGE,
    steps: ['CHAT_CONSULTATION_CHANNEL'],
    ...SCHEDULE_FORM,
    change: (page) => page.getByRole('switch').click(),
    request: { method: 'PUT', path: CHANNELS },
  },
};

async function openForm(page: Page, { steps, field }: FormCase) {
  for (const step of steps) {
    const [, tab] = step.split('tab=');
    const target = tab ? page.getByRole('tab', { name: tab }) : page.getByTestId(step);
    await target.locator('visible=true').last().click();
  }
  await page.getByTestId(field).waitFor();
}

test.each(Object.entries(forms))(
  '%s asks before a text is lost, and shows a save under way instead of sending it twice',
  async (_, form) => {
    await backend.change({ exceptions: { 1: { ...EXCEPTION, services: [] } } });
    const page = await openAgenda();
    await page.goto(new URL(form.path, page.url()).href);
    if (form.way) await page.getByTestId(form.way).click();
    const field = page.getByTestId(form.field);
    const save = page.getByTestId(form.save);

    const read = () => (form.change ? field.innerText() : field.inputValue());
    const change = () => (form.change ? form.change(page) : field.fill('Typed with care'));

    await openForm(page, form);
    const before = await read();
    await change();
    const typed = await read();
    expect(typed).not.toBe(before);
    const steps = await page.evaluate(() => history.state.steps);
    for (const answer of ['dismiss', 'accept'] as const) {
      const question = page.waitForEvent('dialog');
      await page.goBack();
      await (await question)[answer]();
      if (answer === 'accept') break;
      expect(await read()).toBe(typed);
      // The browser's history follows a moment later: no user goes back sooner, but a test would.
      await page.waitForFunction((before) => history.state?.steps === before, steps);
    }
    await field.waitFor({ state: 'detached' });

    await openForm(page, form);
    expect(await read()).toBe(before);
    await form.complete?.(page);
    await change();
    await backend.answer({ ...form.request, delayMs: 5000 });
    await save.dblclick();
    await save.waitFor({ state: 'detached' });
    await page.goBack();
    await field.waitFor({ state: 'detached' });
    await openForm(page, form);
    expect(await read()).toBe(typed);
    expect(await save.count()).toBe(0);
    await field.waitFor({ state: 'detached' });
    const sent = (await backend.requests()).filter(
      ({ method, path }) => method === form.request.method && path === form.request.path,
    );
    expect(sent).toHaveLength(1);
  },
);

test('a new patient whose answer got lost is there once, and the way back from look-alikes asks first', async () => {
  const page = await openAgenda();
  const form = forms['a new patient'] as FormCase;
  await page.goto(new URL(form.path, page.url()).href);
  await openForm(page, form);
  await page.getByTestId('patient-first-name').fill('Antonio');
  await page.getByTestId(form.field).fill('García López');
  await page.getByText('I am not authorized').click();
  await page.getByTestId(form.save).click();
  await page.getByTestId('patients-suggested').waitFor();
  page.once('dialog', (dialog) => dialog.dismiss());
  await page.goBack();

  const create = `**${form.request.path}`;
  await page.route(create, async (route) => {
    await route.fetch();
    await route.abort();
  });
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
  expect(created).toHaveLength(2);
});

test('a visit that is cancelled above a half-filled one leads back to that', async () => {
  const page = await openAgenda();
  await page.getByTestId('agenda-free-slot').last().click();
  const comments = page.getByTestId('appointment-comments').locator('visible=true');
  await comments.fill('Typed with care');
  await backend.openPush({ type: 'new-event-alert', eventId: '5005' });
  await page.getByTestId('cancel-button').click();
  await page.getByTestId('notify-patient-confirmation-modal-confirm-button').click();
  await page.getByTestId('appointment_details').waitFor({ state: 'detached' });
  expect(await comments.inputValue()).toBe('Typed with care');
});
