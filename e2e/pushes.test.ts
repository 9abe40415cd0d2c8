/*
 * Opens push messages while the app is running and checks where they lead. A table pairs the data
 * of a message with a selector that marks its screen, and one page goes through the whole table,
 * so later messages meet the screens of earlier ones. The second test puts a half-filled
 * appointment below what a message opens and follows its text back.
 */
import { openAgenda, openFreeSlot } from './support/app';
import { backend } from './support/backend';

/** What a message tells of, and a mark of the screen that it leads to. */
const messages: [data: Record<string, unknown>, mark: string][] = [
  [{ type: 'go-to-patient', patientId: '1006' }, '[data-testid=patient-page]'],
  [{ type: 'new-event-alert', payload: '{"eventId":5005}' }, '[data-testid=appointment_details]'],
  [{ type: 'message', patientId: '1001', sender: 'patient' }, '[data-testid=message-input]'],
  [{ type: 'new-opinion-notify-doctor' }, '[data-testid=opinions-list]'],
  [{ type: 'enable-calendar-doctor' }, '[data-testid=schedule-11]'],
  [{ type: 'appointment-daily-report-doctor' }, '[data-testid=daily-report]'],
  [{ type: 'phone-contact-import-finished-alert' }, '[data-testid=patients-list-container]'],
  [{ type: 'cancel-event-alert' }, '[data-testid=delete-alerts]'],
  [{ type: 'reminder-alert', reminderId: '902' }, 'text=Call the laboratory'],
];

test('a pressed message opens what it tells of, whatever is open', async () => {
  const page = await openAgenda();
  for (const [data, mark] of messages) {
    await backend.openPush(data);
    // Screens below may stay in the document and match as well, so only visible hits count, and
    // the last of them is taken.
    await page.locator(`${mark} >> visible=true`).last().waitFor();
  }
});

test('a half-filled form stays below what a message opens, and is closed for a tab only if the user agrees', async () => {
  const page = await openAgenda();
  // Two forms can be open at once. The filter makes this locator mean whichever is on top, so the
  // same name reads '' in the new form and the typed text after going back.
  const comments = page.getByTestId('appointment-comments').locator('visible=true');
  await openFreeSlot(page);
  await comments.fill('Typed with care');

  await backend.openPush({ type: 'go-to-patient', patientId: '1006' });
  // Another visit is another form.
  await page.getByTestId('patient-book').click();
  await page.getByTestId('edit_patient_button').waitFor();
  expect(await comments.inputValue()).toBe('');
  await page.goBack();
  await page.getByTestId('patient-book').locator('visible=true').waitFor();
  await page.goBack();
  expect(await comments.inputValue()).toBe('Typed with care');

  for (const answer of ['dismiss', 'accept'] as const) {
    // The wait begins before the push, so the question can't slip by.
    const question = page.waitForEvent('dialog');
    await backend.openPush({ type: 'go-to-alerts' });
    await (await question)[answer]();
    // Declining must keep both the form and its text; the second round then needs the question to
    // come again.
    if (answer === 'dismiss') expect(await comments.inputValue()).toBe('Typed with care');
  }
  await page.getByTestId('delete-alerts').waitFor();
});
