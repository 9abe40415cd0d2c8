/*
 * Writes, saves and loses episode texts through the page, then compares them with what the backend
 * received or holds. `openPatient` leads to a patient, `write` and `readField` work on one field
 * by its number, and `valuesOf` makes a request's fields comparable. Failures are staged on the
 * network with `page.route` or by changing the backend's state behind the page's back, and a route
 * has to be taken away before a save can succeed.
 */
import type { Page } from 'playwright-core';

import { loseAnswer, openAgenda } from './support/app';
import { backend } from './support/backend';

const EPISODES = '/api/v2/healthrecords';

async function openPatient(name: string) {
  const page = await openAgenda();
  await page.getByTestId(/^tab-.*patient/i).click();
  await page.getByTestId('search-patient').fill(name);
  // The filter by name matters: until the search has its result, the list may still hold rows of
  // other patients.
  await page
    .getByTestId('select-patient')
    .filter({ hasText: new RegExp(name, 'i') })
    .first()
    .click();
  return page;
}

/**
 * The first save is pressed with nothing filled in, to see the form refuse it; after that the
 * service is chosen, and callers can add text and save.
 */
async function beginEpisode(page: Page) {
  await page.getByText('Clinical episodes').click();
  await page.getByTestId('no-episodes-action').click();
  await page.getByTestId('save-episode').click({ force: true });
  await page.getByText('This field is mandatory').waitFor();
  await page.getByTestId('episode-services').click();
  await page.getByText('First visit', { exact: true }).click();
}

const findText = (page: Page, field: number) =>
  page.getByTestId(`episode-field-${field}`).getByRole('textbox').first();

/**
 * Adds to the end of what is there and replaces nothing: 'Cough' and then ' at night' leave 'Cough
 * at night'. An empty text just puts the cursor at the end.
 */
async function write(page: Page, field: number, text: string) {
  await findText(page, field).click();
  await page.keyboard.press('Control+End');
  await page.keyboard.type(text);
}

const readField = (page: Page, field: number) => findText(page, field).innerText();

/**
 * Keys the values by field number: `[{ id: 6101, value: 'a' }]` becomes `{ 6101: 'a' }`. Of a
 * repeated number the last value stays.
 */
const valuesOf = ({ body }: { body: { customFields: { id: number; value?: unknown }[] } }) =>
  Object.fromEntries(body.customFields.map(({ id, value }) => [id, value]));

test('an episode that could not be saved stays, outlives a way back, and is saved later', async () => {
  const page = await openPatient('carmen');
  await beginEpisode(page);
  await write(page, 6101, 'Cough');

  await page.route(`**${EPISODES}`, (route) => route.abort());
  await page.getByTestId('save-episode').click();
  await page.getByTestId('episode-unsaved').waitFor();
  await write(page, 6101, ' at night');
  await page.getByTestId('header-back-button').last().click();
  await page.getByTestId('no-episodes-action').click();
  await page.getByTestId('episode-unsaved').waitFor();
  expect(await readField(page, 6101)).toBe('Cough at night');

  await page.unroute(`**${EPISODES}`);
  await page.getByTestId('save-episode').click();
  await page.getByTestId('episodes-tab').getByText('Cough at night').waitFor();
  const [saved] = await backend.sentTo(EPISODES);
  expect(valuesOf(saved as never)[6101]).toBe('<p>Cough at night</p>');
});

test('an episode whose answer was lost is there once; a text written elsewhere is not replaced unseen', async () => {
  const page = await openPatient('carmen');
  const readEpisodes = async () =>
    Object.values<{ id: number; patientId: number; customFields: { value?: unknown }[] }>(
      (await backend.state()).episodes,
    ).filter(({ patientId }) => patientId === 1005);
  const save = () => page.getByTestId('save-episode').click();
  await beginEpisode(page);
  await write(page, 6101, 'Cough');
  // Here the save does arrive and just its answer is lost, so the second press must find the
  // episode instead of adding another.
  await page.route(`**${EPISODES}`, loseAnswer);
  await save();
  await page.getByTestId('episode-unsaved').waitFor();
  await page.unroute(`**${EPISODES}`);
  await save();
  await page.getByTestId('episodes-tab').getByText('Cough').waitFor();
  const [episode, ...doubles] = await readEpisodes();
  expect(doubles).toEqual([]);

  await page.getByTestId('episode-edit').click();
  await write(page, 6101, ' at night');
  const [reason, anamnesis, ...others] = episode?.customFields ?? [];
  // The user has edited the first field and not the second. So 'Fever' has to raise the question,
  // while 'Since May' has to survive the user's save.
  const theirs = [{ ...reason, value: 'Fever' }, { ...anamnesis, value: 'Since May' }, ...others];
  await backend.change({ episodes: { [Number(episode?.id)]: { customFields: theirs } } });
  // The check at the top of the second turn belongs to the first answer: after 'dismiss' the
  // backend must still have 'Fever'.
  for (const answer of ['dismiss', 'accept'] as const) {
    expect((await readEpisodes())[0]?.customFields[0]?.value).toBe('Fever');
    // Not awaited here: an open dialog blocks the page, and the click could not finish before the
    // question is answered.
    const isPressed = save();
    const question = await page.waitForEvent('dialog');
    expect(question.message()).toContain('Replace it with yours?');
    await question[answer]();
    await isPressed;
  }
  await page.getByTestId('episodes-tab').getByText('Cough at night').waitFor();
  const [saved] = await readEpisodes();
  expect(saved?.customFields[1]?.value).toBe('Since May');
});

test('a change of one field leaves all others as the server has sent them', async () => {
  const page = await openPatient('Fernández');
  await page.getByText('Visit history').click();
  await page.getByTestId('visit-5001').getByTestId('visit-edit-episode').click();
  await write(page, 6103, '!');
  const before = (await backend.state()).episodes[6001];
  await page.getByTestId('save-episode').click();
  await page.getByTestId('visits-tab').waitFor();

  const [saved] = await backend.sentTo(EPISODES);
  expect(saved).toMatchObject({ method: 'PUT', body: { id: 6001, eventId: 5001 } });
  // The field is sent as JSON text and compared as a string, so the order of the keys, `codes`
  // before `value`, counts as well.
  const diagnosis = { codes: ['I50.9', 'I10'], value: '<p>Heart failure, early stage!</p>' };
  expect(valuesOf(saved as never)).toEqual({
    ...valuesOf({ body: before }),
    6103: JSON.stringify(diagnosis),
  });
});

test('a letter typed and erased leaves nothing to save, also when it was kept meanwhile', async () => {
  const page = await openPatient('Fernández');
  await page.getByText('Visit history').click();
  const visit = page.getByTestId('visit-5001');
  const goBack = () => page.getByTestId('header-back-button').last().click();
  await visit.getByTestId('visit-edit-episode').click();
  for (const field of [6101, 6102, 6103, 6104]) {
    await write(page, field, 'x');
    await page.keyboard.press('Backspace');
  }
  await goBack();
  await visit.waitFor();
  expect(await page.getByTestId('kept-text').count()).toBe(0);

  await visit.getByTestId('visit-edit-episode').click();
  await write(page, 6103, 'x');
  await goBack();
  await page.getByTestId('kept-text').first().click();
  // Writes nothing but moves to the end, so that Backspace takes away the kept 'x' and not another
  // letter.
  await write(page, 6103, '');
  await page.keyboard.press('Backspace');
  await goBack();
  await visit.waitFor();
  expect(await page.getByTestId('kept-text').count()).toBe(0);
});

test('the text for an episode that was deleted elsewhere stays to be copied', async () => {
  const page = await openPatient('Fernández');
  await page.getByText('Visit history').click();
  await page.getByTestId('visit-5001').getByTestId('visit-edit-episode').click();
  await write(page, 6103, '!');
  await backend.change({ episodes: { 6001: null }, appointments: { 5001: { episodeId: null } } });
  await page.getByTestId('save-episode').click();
  await page.getByText('Someone else has deleted this episode').waitFor();
  expect(await readField(page, 6103)).toContain('Heart failure, early stage!');
});

test('by keyboard the tools follow their text, and the next field follows the tools', async () => {
  const page = await openPatient('Fernández');
  await page.getByText('Visit history').click();
  await page.getByTestId('visit-5001').getByTestId('visit-edit-episode').click();
  await findText(page, 6102).waitFor();
  await findText(page, 6101).click();
  const tools = page.getByRole('toolbar', { name: 'Formatting' });
  await tools.getByRole('button', { name: 'Text colour' }).waitFor();
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  // From the end of the text, Tab enters the toolbar, the arrow moves to the next button and Enter
  // presses it. Focus is then back in the text, where the typing comes out inside `<em>`.
  await press('Control+End', 'Tab', 'ArrowRight', 'Enter');
  await page.keyboard.type(', worse');
  // One Tab for the tools, one more for the next field.
  await press('Tab', 'Tab');
  await page.getByTestId('episode-field-6102').locator(':focus').waitFor();
  await press('Control+End');
  await page.keyboard.type('!');
  await page.getByTestId('save-episode').click();
  await page.getByTestId('visits-tab').waitFor();
  const [saved] = await backend.sentTo(EPISODES);
  expect(valuesOf(saved as never)).toMatchObject({
    6101: expect.stringContaining('Shortness of breath<em>, worse</em>'),
    6102: expect.stringMatching(/evening!<\/li><\/ul>$/),
  });
});
