/*
 * Checks, through requests to a running back end, what the visit form relies on: vouchers, series,
 * insurances, rooms, patient files and access to patients. One server serves the whole run, and a
 * reset before each test keeps them independent of their order. `api` acts as a signed-in account,
 * while `backend.send` reaches the control routes that read or patch the state directly.
 */
import { startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
let api: Awaited<ReturnType<typeof backend.signIn>>;
beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(async () => {
  // The clock is set to the day before the visit used below. Signing in comes after the reset, so
  // the session belongs to the fresh state.
  await backend.send('/_control/reset', { body: { now: '2026-05-06T08:00:00' } });
  api = await backend.signIn();
});
afterAll(() => backend.stop());

/**
 * Runs from 13:20 to 13:40, and the room test depends on those times.
 */
const visit = {
  patientId: 1002,
  scheduleId: 11,
  startDateTime: '2026-05-07T13:20',
  services: [{ id: 22, duration: 20 }],
};

test('a voucher loses a session with each visit, and gets it back with a cancelled one', async () => {
  const left = async () => {
    const body = { patientId: 1002, serviceIds: [22] };
    return (await api('/api/vouchers/for-booking', { body })).answer;
  };
  const [voucher] = await left();
  expect(voucher).toMatchObject({ id: 61, sessionsLeft: 7, numberOfSessions: 10 });
  const body = { ...visit, voucher };
  const { id } = (await api('/api/V3/appointments', { body })).answer;
  expect(await left()).toMatchObject([{ sessionsLeft: 6 }]);
  // Three of the ten sessions were used at the start, so this visit makes four.
  expect((await api(`/api/appointments/${id}`)).answer.voucher).toMatchObject({ totalBookings: 4 });
  // The voucher belongs to patient 1002, so a booking for 1001 with it must be refused.
  const ofAnother = { ...body, patientId: 1001 };
  expect((await api('/api/V3/appointments', { body: ofAnother })).status).toBe(400);

  const cancel = `/api/appointments/${id}/cancel?notifyPatient=false&recurrentOperationMode=0`;
  await api(cancel, { method: 'PATCH', body: { reason: 0 } });
  // A cancelled visit no longer counts as used, which brings the number back from 6 to 7.
  expect(await left()).toMatchObject([{ sessionsLeft: 7 }]);
});

test('an edit changes what the form holds and nothing else, in a whole series too', async () => {
  // Makes three visits a week apart: 7, 14 and 21 May.
  const { id } = (
    await api('/api/V3/appointments', {
      body: { ...visit, recurrentSettings: { recurrentType: 2, interval: 1, endAfter: 3 } },
    })
  ).answer;
  // Gives the first visit values that the edit below doesn't send, so a PUT that rebuilt the visit
  // from its body would lose them.
  const patch = { appointments: { [id]: { attendance: 1, episodeId: 6001 } } };
  await backend.send('/_control/state', { method: 'PATCH', body: patch });
  const recurrentSettings = { recurrentType: 2, interval: 1 };
  const body = { ...visit, comments: 'Fasting', recurrentSettings, recurrentOperationMode: 1 };
  await api(`/api/V3/appointments/${id}`, { method: 'PUT', body });
  const { appointments } = (await backend.send('/_control/state')).answer;
  // Relies on the visits of a series getting consecutive ids. The second one keeps its own null
  // and 0, which shows that the first visit's values weren't copied along the series.
  expect([appointments[id], appointments[id + 1], appointments[id + 2]]).toMatchObject([
    { comments: 'Fasting', episodeId: 6001, attendance: 1 },
    { comments: 'Fasting', episodeId: null, attendance: 0 },
    { comments: 'Fasting', start: '2026-05-21T13:20:00' },
  ]);
});

test('a service on an insurance stays on it', async () => {
  const services = [{ id: 22, duration: 15, price: 0, insuranceId: 1 }];
  const { id } = (await api('/api/V3/appointments', { body: { ...visit, services } })).answer;
  const { answer } = await api(`/api/appointments/${id}/for-edition`);
  // The service must come back as it was sent, zero price included, with `selfPayer` false because
  // an insurance is set.
  expect(answer.services).toMatchObject([{ ...services[0], selfPayer: false }]);
});

test('a room is busy for others, not for its own visit', async () => {
  const { id } = (await api('/api/V3/appointments', { body: { ...visit, roomId: 71 } })).answer;
  const free = async (eventId: unknown) => {
    // Overlaps the visit by ten minutes, from 13:30 to 13:40.
    const time = 'start=2026-05-07T13:30&end=2026-05-07T13:50';
    const path = `/api/rooms/availability?scheduleId=11&${time}&eventId=${eventId}`;
    const rooms: { isAvailable: boolean }[] = (await api(path)).answer;
    return rooms.map(({ isAvailable }) => isAvailable);
  };
  // Without an event id the first room is taken; with the visit's own id that visit is left out of
  // the check. Otherwise an edit would find its own room busy.
  expect([await free(''), await free(id)]).toEqual([
    [false, true],
    [true, true],
  ]);
});

test('a file comes back byte for byte, in a form or without one, to those who may see it', async () => {
  // 0x89 and 0xff here aren't valid UTF-8, and there are line breaks inside and at the end, so
  // decoding the file as text or trimming it would change the bytes.
  const bytes = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0xff, 0x00, 0x0d, 0x0a]);
  const name = Buffer.from('Früh & spät.png').toString('base64');
  const form = new FormData();
  form.append('file', new Blob([bytes], { type: 'image/png' }), 'x.png');
  // Both bodies go out under the same header, which names no boundary, so the content itself has
  // to show whether a form wraps the file.
  for (const body of [bytes, form]) {
    const { answer } = await api('/api/patients/1001/files', {
      method: 'POST',
      headers: {
        'Kelvora-File': `fileName=${name}`,
        'Content-Type': 'multipart/form-data',
      },
      body: Buffer.from(await new Response(body).arrayBuffer()),
    });
    expect(answer).toMatchObject({ fileName: 'Früh & spät', fileExtension: '.png' });
    const { files } = (await backend.send('/_control/state')).answer;
    expect(files[answer.id].content).toBe(bytes.toString('base64'));
  }

  const colleagues = { files: { 3001: { userId: 102 } }, patients: { 1002: { ownerId: 104 } } };
  await backend.send('/_control/state', { method: 'PATCH', body: colleagues });
  // The patch gave file 3001 to another user, so deleting it is forbidden.
  expect((await api('/api/patients/1001/files/3001', { method: 'DELETE' })).status).toBe(403);
});

test('the patients of others are closed, unless they come to a visit', async () => {
  // Both patients now belong to someone else, so ownership can't explain why one opens and the
  // other doesn't.
  const patch = { patients: { 1002: { ownerId: 104 }, 1400: { ownerId: 104 } } };
  await backend.send('/_control/state', { method: 'PATCH', body: patch });
  const statuses = [await api('/api/patients/1002'), await api('/api/patients/1400')];
  expect(statuses.map(({ status }) => status)).toEqual([200, 403]);
  // The clinic's account may open the patient that was just refused.
  const clinic = await backend.signIn('clinic@example.com');
  expect((await clinic('/api/patients/1400')).status).toBe(200);
});
