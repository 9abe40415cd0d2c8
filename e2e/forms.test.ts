import type { Page } from 'playwright-core';

import { openAgenda, openFreeSlot } from './support/app';
import { backend } from './support/backend';

interface FormCase {
  /** Where the app opens. */
  path: string;
  /** What leads from there to the page with the form's link. */
  way?: string[];
  /** What opens the form each time: a test id, or a role and a name. */
  steps: string[];
  /** Whoever closes a sheet finds what they typed when they open it again. */
  isSheet?: boolean;
  /** The test ids of a text and of the link that saves it; a form without one is named itself. */
  field: string;
  save: string;
  /** What is changed in a form without a text. */
  change?: (page: Page) => Promise<void>;
  /** What has to be filled in besides. */
  complete?: (page: Page) => Promise<void>;
  /** What brings it to the server; the end of the path may be any. */
  request: { method: string; path: string };
}

const PATIENT_PAGE = '/go-to-path?route=patientsScreen_detail&patientId=1002';
const SCHEDULE_PAGE = '/go-to-path?route=scheduleAddressDetailsScreen&scheduleId=11';
const ONLINE_SCHEDULE_PAGE = '/go-to-path?route=scheduleAddressDetailsScreen&scheduleId=12';
const CHANNELS = '/api/VideoConsultation/schedule/12/CommunicationSettings';
const SCHEDULE_FORM = { field: 'form', save: 'save' };
const EXCEPTION = { id: 1, scheduleId: 11, date: '2026-05-08', start: '09:00', end: '10:00' };

const MESSAGES = {
  path: '/go-to-path?route=conversationList',
  settings: 'button=Messages settings',
  templates: '/api/chat/user-templates',
};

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
    way: ['exception-2026-05-08'],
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
  'a new template': {
    path: MESSAGES.path,
    way: [MESSAGES.settings, 'message-setting-template-item'],
    steps: ['add-template'],
    field: 'template-text',
    save: 'save-template',
    complete: (page) => page.getByTestId('template-title').fill('Thanks'),
    request: { method: 'POST', path: MESSAGES.templates },
  },
  "the doctor's text for a message of the platform": {
    path: MESSAGES.path,
    way: [MESSAGES.settings, 'message-setting-automatic-message-item'],
    steps: ['button=Cancelled appointment'],
    field: 'template-text',
    save: 'save-template',
    request: { method: 'PUT', path: `${MESSAGES.templates}/1103` },
  },
  'the reply to a review': {
    path: '/go-to-path?route=SCREEN_KEY_OPINIONS',
    steps: ['reply-review'],
    field: 'review-reply',
    save: 'send-button',
    request: { method: 'POST', path: '/api/v3/opinions/*' },
  },
  'the report of a review': {
    path: '/go-to-path?route=SCREEN_KEY_OPINIONS',
    steps: ['review-menu', 'button=Report opinion'],
    field: 'report-comment',
    save: 'send-button',
    async complete(page) {
      await page.getByText('Select a reason').click();
      await page.getByText('Other', { exact: true }).click();
      await page.getByRole('checkbox').click();
    },
    request: { method: 'POST', path: '/api/v3/opinion-abuse/*' },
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
  'a text to customer service': {
    path: '/go-to-path?route=settingsScreen_list',
    steps: ['feedback'],
    field: 'comment-textarea',
    save: 'send-button',
    request: { method: 'POST', path: '/api/feedback' },
  },
};

async function press(page: Page, steps: string[]) {
  for (const step of steps) {
    const [role, name] = step.split('=');
    const target = name ? page.getByRole(role as 'tab', { name }) : page.getByTestId(step);
    await target.locator('visible=true').last().click();
  }
}

async function openForm(page: Page, { steps, field }: FormCase) {
  await press(page, steps);
  await page.getByTestId(field).waitFor();
}

test.each(Object.entries(forms))(
  '%s asks before a text is lost, and shows a save under way instead of sending it twice',
  async (_, form) => {
    await backend.change({ exceptions: { 1: { ...EXCEPTION, services: [] } } });
    const page = await openAgenda();
    await page.goto(new URL(form.path, page.url()).href);
    const field = page.getByTestId(form.field);
    const save = page.getByTestId(form.save);

    const read = () => (form.change ? field.innerText() : field.inputValue());
    const change = () => (form.change ? form.change(page) : field.fill('Typed with care'));

    await press(page, form.way ?? []);
    await openForm(page, form);
    const before = await read();
    await change();
    const typed = await read();
    expect(typed).not.toBe(before);
    const countSteps = () => page.evaluate(() => Number(history.state?.steps ?? 0));
    let steps = await countSteps();
    if (!form.isSheet) {
      const question = page.waitForEvent('dialog');
      await page.goBack();
      await (await question).dismiss();
      expect(await read()).toBe(typed);
      // The browser's history follows a moment later: no user goes back sooner, but a test would.
      await page.waitForFunction((before) => history.state?.steps >= before, steps);
      steps = await countSteps();
      page.once('dialog', (dialog) => dialog.accept());
    }
    await page.goBack();
    await field.waitFor({ state: 'detached' });
    await page.waitForFunction((last) => (history.state?.steps ?? 0) < last, steps);

    await openForm(page, form);
    expect(await read()).toBe(form.isSheet ? typed : before);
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
    const { method, path } = form.request;
    const isIt = (other: string) =>
      path.endsWith('*') ? other.startsWith(path.slice(0, -1)) : other === path;
    const sent = (await backend.requests()).filter(
      (request) => request.method === method && isIt(request.path),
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
  await openFreeSlot(page);
  const comments = page.getByTestId('appointment-comments').locator('visible=true');
  await comments.fill('Typed with care');
  await backend.openPush({ type: 'new-event-alert', eventId: '5005' });
  await page.getByTestId('cancel-button').click();
  await page.getByTestId('notify-patient-confirmation-modal-confirm-button').click();
  await page.getByTestId('appointment_details').waitFor({ state: 'detached' });
  expect(await comments.inputValue()).toBe('Typed with care');
});
