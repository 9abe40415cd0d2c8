import type { Page } from 'playwright-core';

import { goTo, loseFirstAnswer, openAgenda } from './support/app';
import { backend } from './support/backend';

const VISIT = { id: 5004, name: 'Carmen Gómez' };
const EPISODES = '/api/v2/healthrecords';

beforeEach(() => backend.reset('2026-03-11T11:00:00'));

async function openVisit(page: Page) {
  await page.getByTestId('agenda-appointment').filter({ hasText: VISIT.name }).first().click();
  await page.getByTestId('ai-notes-row').waitFor();
}

const recorderIn = (page: Page) => page.frameLocator('[data-testid=ai-recorder-page]');
const notesIn = (page: Page) => page.getByTestId('ai-notes-editor').getByRole('textbox');

/** Up to the notes, which take the server ten seconds. */
async function record(page: Page) {
  await page.getByTestId('start-ai-assistant').click();
  await recorderIn(page).getByText('Finish the recording').click();
  await page.getByTestId('ai-notes-processing').waitFor();
  await notesIn(page).getByText('Anamnesis').waitFor();
}

async function write(page: Page, text: string) {
  await notesIn(page).locator('li, p').last().click();
  await page.keyboard.press('End');
  await page.keyboard.type(text);
}

/** Once the server has notes with all of these texts. */
const seeSaved = (page: Page, ...texts: string[]) =>
  page.waitForResponse((answer) =>
    texts.every((text) => answer.request().postData()?.includes(text)),
  );

async function readEpisode() {
  const { appointments, episodes } = await backend.state();
  return episodes[appointments[VISIT.id].episodeId];
}

async function writeElsewhere() {
  const { id, iaPrivateNotes } = await readEpisode();
  const notes = '<p><strong>Anamnesis</strong></p><p>Written on the computer</p>';
  await backend.change({
    episodes: { [id]: { iaPrivateNotes: [{ ...iaPrivateNotes[0], notes }] } },
  });
}

test('one visit gets one draft, and its notes go into the episode as they were edited last', async () => {
  const page = await openAgenda();
  await openVisit(page);
  await page.getByTestId('start-ai-assistant').dblclick();
  await recorderIn(page).getByText('Finish the recording').waitFor();
  await page.getByTestId('ai-recorder').getByTestId('header-close-button').click();
  await record(page);
  expect(await backend.sentTo(EPISODES)).toHaveLength(1);

  await write(page, ' and weight');
  await page.getByTestId('add-ai-notes').dblclick();
  await page.getByText('AI notes added to episode').waitFor();
  await page.getByTestId('ai-notes-row').getByText('The AI notes are ready').waitFor();
  const { customFields, iaPrivateNotes } = await readEpisode();
  const steps = customFields.filter(({ label }: { label: string }) => label === 'Next steps');
  expect(steps).toHaveLength(1);
  expect(steps[0].value).toContain('Blood pressure diary and weight');
  expect(iaPrivateNotes[0].notes).toContain('Blood pressure diary and weight');
});

test('notes go into what the doctor has begun to write in the episode as well', async () => {
  const page = await openAgenda();
  await openVisit(page);
  await record(page);
  const { patientId } = await readEpisode();
  async function openEditor() {
    await goTo(page, `/go-to-path?route=patientsScreen_detail&patientId=${patientId}`);
    await page.getByText('Visit history').click();
    await page.getByTestId(`visit-${VISIT.id}`).getByTestId('visit-edit-episode').click();
  }
  await openEditor();
  const anamnesis = page.getByTestId('episode-field-6102').getByRole('textbox');
  await anamnesis.click();
  await page.keyboard.type('Typed with care');

  await goTo(page, '/');
  await openVisit(page);
  await page.getByTestId('ai-notes-row').click();
  await page.getByTestId('add-ai-notes').click();
  await page.getByText('AI notes added to episode').waitFor();
  await openEditor();
  await anamnesis.getByText('Typed with care').waitFor();
  await page.getByTestId('episode-services').click();
  await page.getByText('First visit', { exact: true }).click();
  await page.getByTestId('save-episode').click();
  await page.getByTestId('episode-services').waitFor({ state: 'detached' });
  const { customFields } = await readEpisode();
  expect(customFields[1].value).toMatch(/^<p>Typed with care<\/p>.+/);
});

test('what was written without a connection is there again, and reaches the server', async () => {
  const page = await openAgenda();
  await openVisit(page);
  await record(page);
  await page.context().setOffline(true);
  await write(page, ' and weight');
  await page.getByTestId('ai-notes').getByTestId('header-close-button').click();
  await page.getByTestId('ai-notes').waitFor({ state: 'detached' });
  await page.context().setOffline(false);
  const saved = page.waitForResponse((answer) => answer.request().method() === 'PUT');
  await page.getByTestId('ai-notes-row').click();
  await notesIn(page).getByText('Blood pressure diary and weight').waitFor();
  await saved;
  expect((await readEpisode()).iaPrivateNotes[0].notes).toContain('and weight');
});

test('what was written here and on another device both stay, and nothing goes into the episode unread', async () => {
  const page = await openAgenda();
  await openVisit(page);
  await record(page);
  await backend.answerAlways({ path: EPISODES, held: true });
  const isBeingSaved = page.waitForRequest(`**${EPISODES}*`);
  await write(page, ' and weight');
  await isBeingSaved;
  await writeElsewhere();
  const saved = seeSaved(page, 'Written on the computer', 'and weight');
  await page.getByTestId('add-ai-notes').click();
  await backend.answerTruly();
  await notesIn(page).getByText('Written on the computer').waitFor();
  await notesIn(page).getByText('Blood pressure diary and weight').waitFor();
  await saved;
  const episode = await readEpisode();
  expect(episode.iaPrivateNotes[0].notes.match(/Written on the computer/g)).toHaveLength(1);
  expect(episode.iaPrivateNotes[0].notes).toContain('and weight');
  expect(JSON.stringify(episode.customFields)).not.toContain('and weight');
});

test('who writes while the notes change elsewhere goes on in the same line', async () => {
  const page = await openAgenda();
  await openVisit(page);
  await record(page);
  await writeElsewhere();
  await write(page, ' and weight');
  await notesIn(page).getByText('Written on the computer').waitFor();
  const saved = seeSaved(page, 'twice a day');
  await page.keyboard.type(' twice a day');
  await notesIn(page).getByText('Blood pressure diary and weight twice a day').waitFor();
  await saved;
  const [note] = (await readEpisode()).iaPrivateNotes;
  expect(note.notes).toMatch(/Written on the computer.*and weight twice a day/);
});

test('notes are deleted once all of them were seen, and stay so although an edit was waiting', async () => {
  const page = await openAgenda();
  await openVisit(page);
  await record(page);
  page.on('dialog', (dialog) => dialog.accept());
  await writeElsewhere();
  await page.getByTestId('delete-ai-notes').click();
  await notesIn(page).getByText('Written on the computer').waitFor();
  // Nothing was written here that could follow.
  expect(await notesIn(page).getByText('Blood pressure diary').count()).toBe(0);

  await write(page, ' and weight');
  await loseFirstAnswer(page, `**${EPISODES}`);
  await page.getByTestId('delete-ai-notes').click();
  await page.getByText('AI notes deleted').waitFor();
  await page.getByTestId('ai-notes-row').waitFor({ state: 'detached' });
  await page.waitForTimeout(2000);
  expect((await readEpisode()).iaPrivateNotes).toEqual([]);
});
