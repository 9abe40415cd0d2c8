import { backend } from '../e2e/support/backend';
import { findLongestTask, measureMemory, openCalendar } from './browser';
import { longestTask, memoryGrowth, type Result } from './results';
import { scrollTo } from './scrolling';

const COUNT = 10_000;
const NAME = `${COUNT} patients from end to end`;

/** Adds copies of a sample patient, as many for each letter; gives their names from A to Z. */
async function addPatients() {
  const { patients } = await backend.state();
  const [sample] = Object.values(patients) as Record<string, unknown>[];
  const names = Array.from({ length: COUNT }, (_, index) => {
    const letter = String.fromCharCode(65 + Math.floor((index * 26) / COUNT));
    return `${letter}${letter.toLowerCase()} ${String(index).padStart(5, '0')}`;
  });
  const copies = names.map((firstName, index) => {
    const id = 1_000_000 + index;
    return [id, { ...sample, id, firstName, lastName: 'Romero' }];
  });
  await backend.change({ patients: Object.fromEntries(copies) });
  return names;
}

export async function measurePatients(): Promise<Result[]> {
  await backend.reset();
  const names = await addPatients();
  const { device, page } = await openCalendar('agenda-appointment');
  await page.getByRole('tab', { name: 'Patients' }).click();
  await page.getByTestId('select-patient').first().waitFor();
  await page.waitForTimeout(1500);

  const scrollToPatient = (name = '') =>
    findLongestTask(page, () => scrollTo(page, page.getByText(`${name} Romero`), 'down'));
  const first = await scrollToPatient(names[COUNT / 2]);
  const half = await measureMemory(page);
  const second = await scrollToPatient(names.at(-1));
  const growth = (await measureMemory(page)) / half;
  await device.close();
  await backend.reset();
  // What was fetched stays, under half a KB a patient; a row that stayed drawn would be many times that.
  return [longestTask(NAME, Math.max(first, second)), memoryGrowth(NAME, growth, 1.2)];
}
