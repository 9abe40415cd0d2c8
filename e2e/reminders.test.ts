/*
 * Follows reminders, and for edits also blocks, through saving when something goes wrong: a
 * refusal, a lost answer, an expired session, a colleague's change or a push that arrives in
 * between. The screen shows what the user is left with, while the backend's list of requests tells
 * whether anything was written twice. Changes and held answers are placed between typing and
 * saving, so their order within a test matters. The calendar is opened in a tall window where a
 * row further down has to be found.
 */
import { loseFirstAnswer, openAgenda } from './support/app';
import { backend } from './support/backend';
import { seeBounce } from './support/bounce';

const REMINDERS = '/api/reminders';

test('a reminder outlasts a failed save, the choice of a patient and an expired session, then bounces in the calendar', async () => {
  const page = await openAgenda();
  // The reminder is for today: the calendar comes back for it.
  await page.getByTestId('next-week').click();
  await page.getByTestId('add-button').click();
  await page.getByTestId('add-reminder').click();
  // Nothing is typed yet, so this save must end at the mandatory field.
  await page.getByTestId('event-save').click();
  await page.getByText('This field is mandatory').waitFor();

  await page.getByTestId('reminder-title').fill('Send the report');
  await page.getByTestId('reminder-description').fill('By post');
  await page.getByTestId('link-patient').click();
  await page.getByTestId('search-patient').fill('garcia lopez');
  await page.getByTestId('select-patient').filter({ hasText: 'Antonio' }).click();
  await page.getByTestId('linked-patient').getByText('Antonio García López').waitFor();

  await backend.answer({ path: REMINDERS, method: 'POST', status: 500, body: {} });
  await page.getByTestId('event-save').click();
  await page.getByText('There was an error').waitFor();
  // The refused save must leave the form as it was, since the next press sends it without any more
  // typing.
  expect(await page.getByTestId('reminder-description').inputValue()).toBe('By post');

  // Takes the access tokens away on the server while the form is open, so the next requests meet
  // an expired session. The user must neither lose the form nor have to press again.
  await backend.change({ sso: { accessTokens: null } });
  await page.getByTestId('event-save').dblclick();
  await seeBounce(page, 'agenda-reminder', 'Send the report');
  await page.getByTestId('event-details').getByText('Antonio García López').waitFor();
  const saves = await backend.sentTo(REMINDERS);
  // The look whether the first one had arrived has met the expiry.
  expect(saves.map(({ status }) => status)).toEqual([500, 200]);
  // The patient was linked before both the refusal and the expiry, so the id here shows that the
  // link survived them.
  expect(saves.at(-1)?.body).toMatchObject({ title: 'Send the report', patientId: 1002 });
});

test('a reminder is marked as done, loses its patient and is deleted', async () => {
  // The list only draws the rows in view, and this one is in the afternoon.
  const page = await openAgenda({ viewport: { width: 390, height: 1400 } });
  const row = page.getByTestId('agenda-reminder').filter({ hasText: 'Call the laboratory' });
  const details = page.getByTestId('event-details');
  await row.click();
  await details.getByText('Mark as done').click();
  await details.waitFor({ state: 'detached' });
  // Marking closes the sheet, so the row is opened again to see that the new state was kept.
  await row.click();
  await details.getByText('Mark as not done').waitFor();

  await page.getByTestId('event-edit').click();
  await page.getByTestId('unlink-patient').click();
  // Saves by keyboard, so the button has to work without a pointer too.
  await page.getByTestId('event-save').press('Enter');
  await details.waitFor();
  const { body } = (await backend.sentTo(REMINDERS)).at(-1) ?? {};
  // Unlinking has to be sent as an explicit null in patient. Leaving out patientId alone wouldn't
  // say that the link is to go.
  expect(body).toMatchObject({ id: 902, patient: null });
  expect(body).not.toHaveProperty('patientId');

  await page.getByTestId('event-delete').click();
  await row.waitFor({ state: 'detached' });
});

test('a reminder whose answer got lost is there once, also with a blank after its title', async () => {
  const page = await openAgenda();
  await page.getByTestId('add-button').click();
  await page.getByTestId('add-reminder').click();
  // The blank at the end matters: the second save has to recognise the stored reminder as its own,
  // even if the two titles differ by that blank.
  await page.getByTestId('reminder-title').fill('Dentist ');
  await loseFirstAnswer(page, `**${REMINDERS}`);
  await page.getByTestId('event-save').click();
  await page.getByText('Connection error').first().waitFor();
  await page.getByTestId('event-save').click();
  await page.getByTestId('event-details').waitFor();
  // The second press finds that the first save had arrived and sends nothing more; a plain
  // repetition would make this 2.
  expect(await backend.sentTo(REMINDERS)).toHaveLength(1);
});

// Each row names one field that the user edits and, under theirs, other fields that a colleague
// changes, so the two never overlap in the first save.
test.each([
  {
    table: 'reminders',
    id: 902,
    row: 'Call the laboratory',
    field: 'reminder-title',
    text: 'title',
    theirs: { description: 'Theirs', start: '2026-05-06T19:00:00' },
  },
  {
    table: 'blocks',
    id: 701,
    row: 'Team meeting',
    field: 'block-comments',
    text: 'comments',
    theirs: { end: '2026-05-06T21:00:00', schedules: [12] },
  },
])('of $table that are edited, what a colleague has changed meanwhile stays', async (edited) => {
  const { table, id, row, field, text, theirs } = edited;
  const page = await openAgenda({ viewport: { width: 390, height: 1400 } });
  const save = async (typed: string) => {
    await page.getByTestId(field).fill(typed);
    // Comes after the typing and before the save, so the form still holds the old values of these
    // fields. Sending them all back would undo the change.
    await backend.change({ [table]: { [id]: theirs } });
    await page.getByTestId('event-save').click();
  };
  await page.getByText(row).click();
  await page.getByTestId('event-edit').click();
  await save('Mine');
  await page.getByTestId('event-details').waitFor();
  expect((await backend.state())[table][id]).toMatchObject({ [text]: 'Mine', ...theirs });

  await page.getByTestId('event-edit').click();
  // Now the colleague changes the very field that the user is about to type in, which can't be
  // merged without asking.
  await backend.change({ [table]: { [id]: { [text]: 'Also theirs' } } });
  // Registered before the save and answered inside the callback: the page stands still until the
  // dialog is closed, so a click that waited for it would hang.
  const question = page.waitForEvent('dialog').then(async (dialog) => {
    await dialog.accept();
    return dialog.message();
  });
  await save('Mine again');
  // The question shows their text above the user's. For the reminder, the title "Also theirs"
  // gives way to "Mine again" only after consent, while the other fields keep the colleague's
  // values.
  expect(await question).toContain('Also theirs\n→ Mine again');
  await page.getByTestId('event-details').waitFor();
  expect((await backend.state())[table][id]).toMatchObject({ [text]: 'Mine again', ...theirs });
});

test('a pushed reminder takes the place of an untouched one, waits for one that is typed, and lets sheets open again', async () => {
  const page = await openAgenda();
  const details = page.getByTestId('event-details');
  const seeReminder = (name: string) => details.getByRole('heading', { name }).waitFor();
  const title = page.getByTestId('reminder-title');
  const openForm = async () => {
    await page.getByTestId('add-button').click();
    await page.getByTestId('add-reminder').click();
    await title.waitFor();
  };
  const push = (reminderId: string) => backend.openPush({ type: 'reminder-alert', reminderId });

  await openForm();
  await push('903');
  await seeReminder('Sign the insurance reports');
  await push('902');
  await seeReminder('Call the laboratory');
  // A press near the top edge lands outside the sheet and closes it.
  await page.mouse.click(200, 20);
  await details.waitFor({ state: 'detached' });

  await openForm();
  await title.fill('Mine');
  await push('903');
  // The pushed reminder must not appear, and there is nothing to wait for, hence the pause.
  await page.waitForTimeout(500);
  expect(await title.inputValue()).toBe('Mine');
  // Closing the typed form frees the place, and the waiting push opens without being sent again.
  await page.mouse.click(200, 20);
  await seeReminder('Sign the insurance reports');
});

test('a push of another reminder makes no new one of a reminder whose failed save came back', async () => {
  const page = await openAgenda({ viewport: { width: 390, height: 1400 } });
  const title = page.getByTestId('reminder-title');
  await page.getByText('Call the laboratory').click();
  await page.getByTestId('event-edit').click();
  await title.fill('Mine');
  // The answer is held, so the sheet can be closed while the save is still under way; only then
  // does the failure have to bring the form back.
  await backend.hold({ path: `${REMINDERS}/902`, method: 'PUT', status: 500, body: {} });
  const sent = page.waitForRequest((request) => request.method() === 'PUT');
  await page.getByTestId('event-save').click();
  await sent;
  await page.mouse.click(200, 20);
  await title.waitFor({ state: 'detached' });
  await backend.answerTruly();
  // fill waits for the field, so this also proves that the form came back after the refusal.
  await title.fill('Mine too');
  await backend.openPush({ type: 'reminder-alert', reminderId: '901' });
  // The rejection is the expected result: for two seconds the pushed reminder must stay away from
  // the typed form.
  await expect(page.getByTestId('event-details').waitFor({ timeout: 2000 })).rejects.toThrow();
  await page.getByTestId('event-save').click();
  await page.getByTestId('event-details').waitFor();
  const saves = await backend.sentTo(REMINDERS);
  // The second save must still be an edit of 902. Had the push made the form forget which reminder
  // it holds, a POST would stand here.
  expect(saves.map(({ method }) => method)).toEqual(['PUT', 'PUT']);
});
