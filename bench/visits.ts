/*
 * Measures the work around one visit: opening its details, opening the form on a free slot, typing
 * a comment there and choosing a patient. The two openings are timed over several rounds by
 * timeOpening, while the typing and the choosing are judged by their longest task. All four share
 * one page, and no step sends the form.
 */
import { backend } from '../e2e/support/backend';
import { findLongestTask, openCalendar } from './browser';
import { timeOpening } from './pictures';
import { atOnce, longestTask, type Result } from './results';

/** A visit looked at, and a new one written, by who has done so before. */
export async function measureVisits(): Promise<Result[]> {
  await backend.reset();
  const { device, page } = await openCalendar('agenda-appointment');
  const slots = page.getByTestId('agenda-free-slot');
  const details = await timeOpening(page, {
    press: page.getByTestId('agenda-appointment'),
    picture: 'date-string',
  });
  const form = await timeOpening(page, { press: slots, picture: 'form-container' });

  // The timed rounds have each left the form again, so it is opened here once for both
  // measurements that follow.
  await slots.first().click();
  await page.getByTestId('appointment-comments').click();
  const typing = await findLongestTask(page, () =>
    page.keyboard.type('Comes with his son, and brings the last results.', { delay: 30 }),
  );
  // One figure covers the whole choice, from opening the list and searching to the moment when the
  // form shows the chosen patient's edit button.
  const choosing = await findLongestTask(page, async () => {
    await page.getByTestId('select_patient_action').click();
    await page.getByTestId('search-patient').pressSequentially('garcia lopez', { delay: 50 });
    await page.getByTestId('select-patient').filter({ hasText: 'Antonio García López' }).click();
    await page.getByTestId('edit_patient_button').waitFor();
  });
  await device.close();
  return [
    atOnce("from the press on a visit to its details' frame", details),
    atOnce('from the press on a free slot to the form', form),
    longestTask('a comment typed in the form', typing),
    longestTask('a patient chosen in the form', choosing),
  ];
}
