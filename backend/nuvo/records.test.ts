/*
 * Tests health records against a running backend: how a recording turns into notes, who may delete
 * an episode, and whether sample episodes and visits refer to each other. One backend serves all
 * the tests. Before each of them a reset sets the clock to 08:00, and only then does the sign-in
 * give the client that the helpers use.
 */
import { startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
let api: Awaited<ReturnType<typeof backend.signIn>>;
beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(async () => {
  await backend.send('/_control/reset', { body: { now: '2026-05-06T08:00:00' } });
  api = await backend.signIn();
});
afterAll(() => backend.stop());

/**
 * Visit 5007 and patient 1010 come from the sample data, so they have to exist after a reset.
 */
const draft = { eventId: 5007, patientId: 1010, isDraft: true, date: '2026-05-06T11:00:00' };
const saveDraft = async () => {
  const body = { ...draft, customFields: [] };
  return (await api('/api/v2/healthrecords', { body })).answer.id;
};
const read = async (id: number) =>
  (await api(`/api/v2/healthrecords?healthRecordId=${id}&patientId=1010`)).answer;

test('a recording becomes notes by itself, once', async () => {
  const id = await saveDraft();
  const { url } = (await api(`/api/ZovidudEzavora/recorder-token/${id}`, { body: {} })).answer;
  // Reports the end of the recording as the recorder would. Only the path of the returned address
  // is kept, because send already knows its backend.
  await backend.send(`${new URL(url).pathname}/finished`, { method: 'POST' });
  const status = async () =>
    (await api(`/api/ZovidudEzavora/appointments/${id}/status`)).answer.status;
  expect(await status()).toBe('Recorded');

  // Puts the end of the recording an hour before the clock of the reset instead of waiting, so
  // that the next status read finds it analysed.
  const earlier = { recordings: { [id]: { endedAt: '2026-05-06T07:00:00' } } };
  await backend.send('/_control/state', { method: 'PATCH', body: earlier });
  expect(await status()).toBe('Analyzed');
  const episode = await read(id);
  expect(episode.iaPrivateNotes).toHaveLength(1);

  // The notes are emptied and the status is read once more: if that read made notes again, the
  // last check would find them.
  const body = { ...episode, iaPrivateNotes: [] };
  await api('/api/v2/healthrecords', { method: 'PUT', body });
  expect(await status()).toBe('Analyzed');
  expect((await read(id)).iaPrivateNotes).toEqual([]);
});

test('a visit names its episode until that is deleted, which only its author may do', async () => {
  const id = await saveDraft();
  const episodeOf = async () => (await api('/api/appointments/5007')).answer.episode;
  expect(await episodeOf()).toEqual({ id });
  const path = `/api/v2/healthrecords?healthRecordId=${id}&patientId=1010`;
  const secretary = await backend.signIn('secretary@example.com');
  expect((await secretary(path)).status).toBe(200);
  // The secretary can read the episode but not delete it. Her attempt comes first, while the
  // episode still exists, so the 403 is about who asks.
  expect((await secretary(path, { method: 'DELETE' })).status).toBe(403);
  await api(path, { method: 'DELETE' });
  expect(await episodeOf()).toBeNull();
});

test('every sample episode and its visit name each other', async () => {
  const { episodes, appointments } = (await backend.send('/_control/state')).answer;
  type Named = { id: number; patientId: number; eventId?: number; episodeId?: number };
  // Writes a link the same way from either side: episode 9 of patient 1010 at visit 5007 gives
  // '1010 5007 9'. A link that only one side has, or that differs in its patient, makes the lists
  // unequal. Both are sorted because each collection has its own order.
  const pair = ({ patientId }: Named, visit?: number, episode?: number) =>
    `${patientId} ${visit} ${episode}`;
  const ofEpisodes = Object.values<Named>(episodes)
    .filter(({ eventId }) => eventId)
    .map((episode) => pair(episode, episode.eventId, episode.id));
  const ofVisits = Object.values<Named>(appointments)
    .filter(({ episodeId }) => episodeId)
    .map((visit) => pair(visit, visit.id, visit.episodeId));
  expect(ofEpisodes.sort()).toEqual(ofVisits.sort());
});
