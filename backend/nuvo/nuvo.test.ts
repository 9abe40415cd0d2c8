/*
 * Runs the practice-management API end to end: calendars, appointments and their series, blocks,
 * reminders, schedules, patients, sign-in and uploads. One backend serves all tests, and before
 * each its state is reset, its clock set to a fixed Wednesday at 08:00 and a new sign-in made, so
 * no test builds on another. `agenda` and `shown` read the two calendars as a client would, while
 * `/_control/state` shows or patches the data behind them.
 */
import { startBackend } from '../testing';

type Api = Awaited<ReturnType<Awaited<ReturnType<typeof startBackend>>['signIn']>>;
interface Item {
  type: string;
  id?: number;
  start?: string;
  status?: number;
  externalId?: string;
}

const WEDNESDAY = '2026-05-06';
let backend: Awaited<ReturnType<typeof startBackend>>;
let api: Api;

beforeAll(async () => {
  backend = await startBackend();
});
// Access tokens are part of the state, so the sign-in has to follow the reset.
beforeEach(async () => {
  await backend.send('/_control/reset', { body: { now: `${WEDNESDAY}T08:00:00` } });
  api = await backend.signIn();
});
afterAll(() => backend.stop());

const range = { from: `${WEDNESDAY}T00:00:00`, to: `${WEDNESDAY}T23:59:59`, schedules: [] };

async function agenda(more = {}) {
  // `more` is spread last so that a test can replace the dates or the schedules of the usual
  // range.
  const body = { ...range, doctorId: 101, onlyBusySlots: false, ...more };
  return (await api('/api/slots-agenda/mobile', { body })).answer as {
    items: Item[];
    dayIndexes: number[];
    todayIndex: number;
  };
}

/** How both calendars show an event, so that neither can forget it. */
async function shown(type: string, id: unknown) {
  // Some items carry the id in `externalId`, and that one goes first. The result is a pair, agenda
  // then timeline, with undefined where a calendar lacks the event.
  const isIt = (item: Item) => item.type === type && (item.externalId ?? item.id) === id;
  const timeline = await api('/api/calendarevents/mobile', { body: { ...range, doctorId: 101 } });
  return [(await agenda()).items.find(isIt), timeline.answer.events.find(isIt)] as Item[];
}

/**
 * One service of 20 minutes from 13:20, so the visit fills the slot up to 13:40.
 */
const visit = {
  patientId: 1002,
  scheduleId: 11,
  startDateTime: `${WEDNESDAY}T13:20`,
  services: [{ id: 22, duration: 20 }],
  notifyPatient: false,
  sendAdvanceAppointment: false,
};

test('the week is a row for each day, followed by what the day holds', async () => {
  const from = '2026-05-04T00:00:00';
  const { items, dayIndexes, todayIndex } = await agenda({ from, to: '2026-05-10T23:59:59' });
  // The range runs from Monday to Sunday, so there must be seven indexes, each pointing at a row
  // of type `day`.
  expect(dayIndexes.map((index) => items[index]?.type)).toEqual(Array(7).fill('day'));
  expect(items[todayIndex]).toEqual({ type: 'day', date: `${WEDNESDAY}T00:00:00` });
  // The last item is itself a day row: a day without events still gets its row.
  expect(items.at(-1)?.type).toBe('day');
  // From today to the end of the week the initial data must show each status from 0 to 7; the list
  // left over names those missing.
  const statuses = new Set(items.slice(todayIndex).map(({ status }) => status));
  expect([0, 1, 2, 3, 4, 5, 6, 7].filter((status) => !statuses.has(status))).toEqual([]);
});

test('a booked visit takes its free slot, moves with an edit and stays when cancelled', async () => {
  // The first two free slots from 13:20 on, as hours and minutes. Local times in this form sort as
  // text, so `>=` is enough.
  const slots = async () =>
    (await agenda()).items
      .filter(({ type, start = '' }) => type === 'freeSlot' && start >= `${WEDNESDAY}T13:20`)
      .map(({ start = '' }) => start.slice(11, 16))
      .slice(0, 2);
  expect(await slots()).toEqual(['13:20', '13:40']);

  const { id } = (await api('/api/V3/appointments', { body: visit })).answer;
  // With 13:20 taken, 13:40 moves up and the next free slot after it is 17:40.
  expect(await slots()).toEqual(['13:40', '17:40']);
  expect(await shown('appointment', id)).toMatchObject([{ status: 0 }, { status: 0 }]);

  const startDateTime = `${WEDNESDAY}T13:40`;
  await api(`/api/V3/appointments/${id}`, { method: 'PUT', body: { ...visit, startDateTime } });
  // The start was sent without seconds and comes back with them.
  expect((await shown('appointment', id))[0]?.start).toBe(`${startDateTime}:00`);

  const cancel = `/api/appointments/${id}/cancel?notifyPatient=true&recurrentOperationMode=0`;
  await api(cancel, { method: 'PATCH', body: { reason: 0, sendAdvanceAppointment: false } });
  expect(await shown('appointment', id)).toMatchObject([{ status: 1 }, { status: 1 }]);
  expect((await api(`/api/appointments/${id}`)).answer.status).toBe(1);
  // The cancelled visit is still shown, with status 1, but no longer holds its time: both slots
  // are free again.
  expect(await slots()).toEqual(['13:20', '13:40']);
});

test.each([
  // Wednesday and Friday, every second week.
  [{ recurrentType: 2, interval: 2, repeatSettings: 40, endAfter: 4 }, '06 08 20 22'],
  // The first Wednesday of each month.
  [{ recurrentType: 3, interval: 1, repeatSettings: 1, endOn: '2026-07-31T00:00' }, '06 03 01'],
])('a series repeats as chosen: %j', async (recurrentSettings, days) => {
  // The series starts with the visit itself on 6 May. Four visits in every second week fall on 6,
  // 8, 20 and 22 May; the monthly one gives 6 May, 3 June and 1 July, since 5 August is past
  // `endOn`.
  const { answer } = await api('/api/V3/appointments', { body: { ...visit, recurrentSettings } });
  const { appointments } = (await backend.send('/_control/state')).answer;
  const { recurrence } = appointments[answer.id];
  // The state holds other appointments too, so the series is picked out by the recurrence id that
  // its visits share.
  const series = Object.values<{ start: string; recurrence?: { id: number } }>(appointments).filter(
    (each) => each.recurrence?.id === recurrence.id,
  );
  expect(series.map(({ start }) => start.slice(8, 10)).join(' ')).toBe(days);

  // Visits of a series get consecutive ids, so the next id is the second visit. Mode 1 cancels
  // that one and those after it, while the first keeps status 0.
  const following = Number(answer.id) + 1;
  const cancel = `/api/appointments/${following}/cancel?notifyPatient=false&recurrentOperationMode=1`;
  await api(cancel, { method: 'PATCH', body: { reason: 0 } });
  const after = (await backend.send('/_control/state')).answer.appointments;
  expect([after[answer.id].status, after[following].status, after[following + 1].status]).toEqual([
    0, 1, 1,
  ]);
});

const block = { start: `${WEDNESDAY}T13:20:00`, end: `${WEDNESDAY}T14:00:00`, schedules: [11] };
test.each([
  ['block', '/api/blocks', { ...block, doctorId: 101 }],
  ['reminder', '/api/reminders', { title: 'Call', start: `${WEDNESDAY}T13:20:00`, patient: null }],
])('a %s is in the calendars until it is deleted', async (type, path, body) => {
  const { id } = (await api(path, { body })).answer;
  expect(await shown(type, id)).toMatchObject([{ id }, { id }]);
  const removed = await api(`${path}/${id}`, { method: 'DELETE' });
  // A deletion answers 200 with an empty body, not with the id as it does for patients.
  expect([removed.status, removed.answer]).toEqual([200, '']);
  expect(await shown(type, id)).toEqual([undefined, undefined]);
  expect((await api(`${path}/${id}`)).status).toBe(404);
});

test('a changed schedule keeps what the request left out, and its hours shape the agenda', async () => {
  // Only `active` changes here; the name and `isVirtual` must survive a PUT that doesn't mention
  // them.
  await api('/api/schedules/11', {
    method: 'PUT',
    body: { __typename: 'Schedule', active: false },
  });
  const { answer } = await api('/api/schedules/11');
  expect(answer).toMatchObject({ active: false, name: 'Consulta Chamberí', isVirtual: false });

  // The exception takes the place of the usual hours on that date: 07:00 to 07:20 has room for a
  // single slot of 20 minutes.
  const exceptions = [{ start: '07:00', end: '07:20', services: [22] }];
  const body = { exceptionDate: WEDNESDAY, exceptions };
  await api('/api/v2/schedules/11/exceptions', { body });
  const free = (await agenda({ schedules: [11] })).items.filter(({ type }) => type === 'freeSlot');
  expect(free.map(({ start }) => start)).toEqual([`${WEDNESDAY}T07:00:00`]);
});

test('a patient is found, changed in part and gone once deleted', async () => {
  // Forms send codes as texts, so gender '1' must come back as the number 1, also after the later
  // change of city alone.
  const body = { firstName: 'Íñigo', lastName: 'Arana', gender: '1', dateOfBirth: null };
  const { id } = (await api('/api/patients', { body })).answer;
  await api(`/api/patients/${id}`, { method: 'PATCH', body: { city: 'Getxo' } });
  // The filter reads "inigo ar": no accents, and only the beginning of the last name.
  const list = async () => (await api('/api/patients?pageNumber=1&filter=inigo%20ar')).answer.page;
  expect(await list()).toMatchObject([{ id, fullName: 'Íñigo Arana' }]);
  expect((await api(`/api/patients/${id}`)).answer).toMatchObject({ gender: 1, city: 'Getxo' });
  await api(`/api/patients/${id}`, { method: 'DELETE' });
  expect(await list()).toEqual([]);
  expect((await api(`/api/patients/${id}`)).status).toBe(404);
});

test('who acts for whom', async () => {
  const clinic = await backend.signIn('clinic@example.com');
  const doctors = (await clinic('/api/centers/doctors')).answer;
  expect(doctors.map(({ id }: Item) => id)).toEqual([101, 103, 104]);
  const secretary = await backend.signIn('secretary@example.com');
  // The header chooses the doctor for whom the secretary acts, and the profile names that doctor
  // as host.
  const acting = await secretary('/api/profile', { headers: { KelvoraDoctor: '90102' } });
  expect(acting.answer.hostId).toBe(102);
  // The usual account may not act for doctor 102, so asking for those schedules is refused, not
  // answered with an empty list.
  expect((await api('/api/schedules?byType=0&doctorId=102')).status).toBe(403);
});

test.each([
  [400, '/api/V3/appointments', { ...visit, services: [] }, 'Required: services'],
  [404, '/api/V3/appointments', { ...visit, patientId: 9 }, 'Patient not found'],
  [400, '/api/blocks', { ...block, doctorId: 101, end: block.start }, 'must end after'],
  [400, '/api/reminders', { start: `${WEDNESDAY}T10:00` }, 'Required: title'],
  [404, '/api/nothing', {}, 'not found'],
])('answers %i with its reason: %s %j', async (status, path, body, message) => {
  const refused = await api(path, { body });
  expect(refused.status).toBe(status);
  expect(refused.answer.message).toContain(message);
});

test('tokens end with their time, their market and their account', async () => {
  expect((await backend.send('/nuvo/es/api/profile')).status).toBe(401);
  const patch = (body: unknown) => backend.send('/_control/state', { method: 'PATCH', body });

  // Patching an account to null removes it. The token is still known, so the refusal names the
  // missing user in a header.
  await patch({ accounts: { 'doctor@example.com': null } });
  const unknown = await api('/api/profile');
  expect([unknown.status, unknown.headers.get('x-authenticate-error')]).toEqual([
    401,
    'user-not-found',
  ]);

  // Without its token the request gets a plain 401. The account is still missing at this point, so
  // the token must be checked before the user.
  await patch({ sso: { accessTokens: null } });
  const expired = await api('/api/profile');
  expect([expired.status, expired.headers.get('x-authenticate-error')]).toEqual([401, null]);
});

test('a link with an upload token lets pictures in once', async () => {
  // Each call builds a new form, and `fetch` is used directly so that it sets the multipart
  // boundary itself.
  const send = () => {
    const body = new FormData();
    body.append('files', new Blob(['abc'], { type: 'image/jpeg' }), 'Photo 1.jpg');
    const url = `${backend.url}/nuvo/es/api/files/token?token=demo-upload`;
    return fetch(url, { method: 'POST', body });
  };
  expect((await send()).status).toBe(200);
  const { uploads } = (await backend.send('/_control/state')).answer;
  expect(uploads).toEqual([{ name: 'Photo 1.jpg', type: 'image/jpeg', bytes: 3 }]);
  // The same token a second time is refused, since the first upload used it up.
  expect((await send()).status).toBe(401);
});
