/*
 * Measures two heavy patient records: an episode with one very long text field, opened and then
 * typed in, and a history of 1,000 visits scrolled to its end. Each measurement resets the
 * backend, writes its own data, and only then opens the app and goes to the patient's history
 * through openHistory. Both reset the backend again when done, since they change the sample data
 * that other groups start from.
 */
import type { Page } from 'playwright-core';

import { backend } from '../e2e/support/backend';
import { findLongestTask, openCalendar } from './browser';
import { longestTask, type Result } from './results';
import { scrollTo } from './scrolling';

const MARIA = 1001;
const LUCIA = 1003;
const EPISODE = { id: 6001, visit: 5001, longField: 6102 };
const PAGES = 50;
const VISITS = 1000;
const DAY = 24 * 60 * 60 * 1000;

async function openHistory(page: Page, patientId: number) {
  const path = `/go-to-path?route=patientsScreen_detail&patientId=${patientId}`;
  // The path is resolved against the address that the page already has, so the host and port need
  // not be known here.
  await page.goto(new URL(path, page.url()).href);
  await page.getByText('Visit history').click();
  await page
    .getByTestId('visits-tab')
    .getByTestId(/^visit-\d+$/)
    .first()
    .waitFor();
  await page.waitForTimeout(1500);
}

/** Fifty pages of ten paragraphs in one field. */
async function writeLongEpisode() {
  const { episodes } = await backend.state();
  const paragraph = `<p>${'For three weeks, only on the stairs. '.repeat(8)}</p>`;
  const fields: { id: number }[] = episodes[EPISODE.id].customFields;
  // The whole list of fields is written back, with only the long one changed: 50 * 10 = 500 copies
  // of the paragraph.
  const customFields = fields.map((field) =>
    field.id === EPISODE.longField ? { ...field, value: paragraph.repeat(PAGES * 10) } : field,
  );
  await backend.change({ episodes: { [EPISODE.id]: { customFields } } });
}

export async function measureLongEpisode(): Promise<Result[]> {
  await backend.reset();
  await writeLongEpisode();
  const { device, page } = await openCalendar('agenda-appointment');
  await openHistory(page, MARIA);
  const text = page
    .getByTestId(`episode-field-${EPISODE.longField}`)
    .locator('[contenteditable=true]');
  const opening = await findLongestTask(page, async () => {
    await page.getByTestId(`visit-${EPISODE.visit}`).getByTestId('visit-edit-episode').click();
    await text.waitFor();
    // This second belongs to the measured action, so that work which follows the field's
    // appearance counts as part of the opening.
    await page.waitForTimeout(1000);
  });
  await text.click();
  const typing = await findLongestTask(page, () =>
    page.keyboard.type('No chest pain, no fever.', { delay: 50 }),
  );
  await device.close();
  await backend.reset();
  return [
    longestTask(`an episode of ${PAGES} pages opened`, opening),
    longestTask(`typing in an episode of ${PAGES} pages`, typing),
  ];
}

/** A visit a day, each a copy of a sample. */
async function addVisits() {
  const { appointments } = await backend.state();
  const sample = appointments[EPISODE.visit];
  const visits = Array.from({ length: VISITS }, (_, index) => {
    const id = 1_000_000 + index;
    // Index 0 falls on yesterday and index 999 on the day 1,000 days ago, as dates in UTC.
    const date = new Date(Date.now() - (index + 1) * DAY).toISOString().slice(0, 10);
    const times = { start: `${date}T09:00:00`, end: `${date}T09:30:00` };
    // The order of the spreads matters: what follows the sample replaces its times, id and
    // patient, and the two nulls cut its ties to an episode and a check-in.
    return [id, { ...sample, ...times, id, patientId: LUCIA, episodeId: null, checkInId: null }];
  });
  await backend.change({ appointments: Object.fromEntries(visits) });
  // Ids rise as dates fall, so the highest, visit-1000999, is the oldest and the last to be
  // reached on the way down.
  return `visit-${1_000_000 + VISITS - 1}`;
}

export async function measureLongHistory(): Promise<Result[]> {
  await backend.reset();
  const oldest = await addVisits();
  const { device, page } = await openCalendar('agenda-appointment');
  await openHistory(page, LUCIA);
  const value = await findLongestTask(page, () => scrollTo(page, page.getByTestId(oldest), 'down'));
  await device.close();
  await backend.reset();
  return [longestTask(`a history of ${VISITS} visits scrolled`, value)];
}
