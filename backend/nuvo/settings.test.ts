/*
 * Tests two sorts of settings through the API: the communication channels of a schedule and the
 * texts of chat messages. One backend serves both tests, and a reset before each, followed by a
 * new sign-in, keeps the changes of one from the other.
 */
import { startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
let api: Awaited<ReturnType<typeof backend.signIn>>;
beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(async () => {
  await backend.send('/_control/reset', { body: {} });
  api = await backend.signIn();
});
afterAll(() => backend.stop());

test('only the channels that are switched on can be booked, and each keeps its instructions', async () => {
  const path = '/api/VideoConsultation/schedule/12/CommunicationSettings';
  // Names only two of the five channels. The others keep their state, which is why 4 and 5 can
  // still be booked afterwards and 3 can't.
  const body = [
    { channelId: 1, enabled: false },
    { channelId: 2, enabled: true, connectionInstructions: 'Use the link' },
  ];
  await api(path, { method: 'PUT', body });
  const bookable = (await api('/api/schedules/for-booking')).answer;
  expect(bookable.find(({ id }: { id: number }) => id === 12).channels).toEqual([2, 4, 5]);
  // Channel 1 was sent without instructions and still has them, so switching off doesn't clear the
  // text. Only the named fields are compared: the two empty objects ask no more than that a fourth
  // and a fifth channel are there.
  expect((await api(path)).answer).toMatchObject([
    { channelId: 1, enabled: false, connectionInstructions: 'I call from a hidden number.' },
    { channelId: 2, enabled: true, connectionInstructions: 'Use the link' },
    { channelId: 3, enabled: false },
    {},
    {},
  ]);
});

test("a platform's message has no id until it gets a text of one's own, and loses it again", async () => {
  const path = '/api/chat/user-templates';
  // Fetches the list anew each time, so the checks see what the backend holds and not the answer
  // to a change.
  const confirm = async () => {
    const { answer } = await api(path);
    return answer.find(({ type }: { type: number }) => type === 101);
  };
  expect(await confirm()).toMatchObject({ customText: null, useCustomText: false });
  expect(await confirm()).not.toHaveProperty('id');
  const body = { type: 101, customText: 'Are you coming?', useCustomText: true };
  const { id } = (await api(path, { body })).answer;
  expect(await confirm()).toMatchObject({ id, customText: 'Are you coming?' });
  // The secretary tries while the text still exists, so the 403 can't come from a missing
  // template. The delete that follows, by the account that made the text, takes the id away again.
  const secretary = await backend.signIn('secretary@example.com');
  expect((await secretary(`${path}/${id}`, { method: 'DELETE' })).status).toBe(403);
  await api(`${path}/${id}`, { method: 'DELETE' });
  expect(await confirm()).not.toHaveProperty('id');
});
