import { openAgenda } from './support/app';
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
    await page.locator(`${mark} >> visible=true`).last().waitFor();
  }
});
