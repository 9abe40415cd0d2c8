/*
 * Runs the back end once for all tests and talks to it over HTTP, as an app would. Tests arrange
 * things through `/_control` (prepared answers, patches, push messages), call an ordinary service
 * such as `/remote-config`, and read back what was logged or changed. They share one server and
 * therefore one state, so the reset before each test is what keeps them independent of each other.
 */
import { startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
// Awaited through the returned promise, so that no test begins with prepared answers or log
// entries of the one before.
beforeEach(() => backend.send('/_control/reset', { method: 'POST' }));
afterAll(() => backend.stop());

const prepare = (body: unknown) => backend.send('/_control/answers', { body });
/**
 * The `%20` in the query is there to show that the log keeps it encoded, as the first test
 * expects.
 */
const configuration = (market = 'es') => backend.send(`/remote-config/${market}?a=1%202`);

test('logs every request in order, and nothing of its own', async () => {
  await configuration();
  await backend.send('/nuvo-candidate/pl/api/reminders', { body: { title: 'x' } });
  const { answer } = await backend.send('/_control/requests');
  // `toMatchObject` ignores additional fields but wants arrays of equal length, so a logged
  // `/_control` request would fail here.
  expect(answer).toMatchObject([
    { service: 'remote-config', market: 'es', method: 'GET', path: '/', query: 'a=1%202' },
    { service: 'nuvo-candidate', market: 'pl', path: '/api/reminders', body: { title: 'x' } },
  ]);
  // The second request carried no credentials; it is refused with 401 and logged all the same.
  expect(answer.map(({ status }: { status: number }) => status)).toEqual([200, 401]);
  await backend.send('/_control/requests', { method: 'DELETE' });
  expect((await backend.send('/_control/requests')).answer).toEqual([]);
});

test('a prepared answer is given as often as asked, to matching requests only', async () => {
  await prepare({ path: '/*', service: 'remote-config', market: 'es', times: 2, status: 503 });
  // A request from another market gets its usual answer and uses up none of the two.
  expect((await configuration('pl')).status).toBe(200);
  // The awaits run one after the other, so the order is fixed: two prepared answers, then the
  // usual one.
  const statuses = [await configuration(), await configuration(), await configuration()];
  expect(statuses.map(({ status }) => status)).toEqual([503, 503, 200]);
});

test('prepared answers last, or wait, until they are taken back', async () => {
  await prepare({ path: '/', market: 'es', always: true, status: 503 });
  await prepare({ path: '/', market: 'pl', held: true, status: 502 });
  let answered = false;
  // Not awaited here, since the answer is held; the flag shows whether it came too early.
  const waiting = configuration('pl').finally(() => {
    answered = true;
  });
  // More requests than the default of one for `times`, and time in which the held answer could
  // wrongly arrive.
  for (let time = 0; time < 3; time++) expect((await configuration()).status).toBe(503);
  expect(answered).toBe(false);

  // Does two things: it ends the lasting 503 and lets the held request go with its own 502.
  await backend.send('/_control/answers', { method: 'DELETE' });
  expect((await waiting).status).toBe(502);
  expect((await configuration()).status).toBe(200);
});

test('a prepared answer may be a page, empty, late or a lost connection', async () => {
  const path = '/';
  await prepare({ path, status: 502, body: '<h1>Bad gateway</h1>' });
  const html = await configuration();
  expect([html.status, html.headers.get('content-type')]).toEqual([502, 'text/html']);

  await prepare({ path, status: 401, headers: { 'x-authenticate-error': 'unexpected-error' } });
  const refused = await configuration();
  expect(refused.answer).toBe('');
  expect(refused.headers.get('x-authenticate-error')).toBe('unexpected-error');

  // Without a status or body the usual answer is given, just later.
  await prepare({ path, delayMs: 80 });
  const asked = Date.now();
  expect((await configuration()).answer.showUpgradeWall).toBe('false');
  // Five milliseconds less than the delay, as timers and the clock may round differently.
  expect(Date.now() - asked).toBeGreaterThanOrEqual(75);

  await prepare({ path, drop: true });
  // `fetch failed` is the message of Node's own `fetch` when the connection breaks.
  await expect(configuration()).rejects.toThrow('fetch failed');
});

test('a patch changes single records, and a reset brings the day asked for', async () => {
  // Null removes patient 1001, while 1002, which the patch doesn't mention, stays.
  const body = { remoteConfig: { showUpgradeWall: 'true' }, patients: { 1001: null } };
  const { answer } = await backend.send('/_control/state', { method: 'PATCH', body });
  expect(answer.patients[1001]).toBeUndefined();
  expect(answer.patients[1002].lastName).toBe('García López');
  expect((await configuration()).answer.showUpgradeWall).toBe('true');

  await backend.send('/_control/reset', { body: { now: '2027-03-01T09:00:00' } });
  const { patients, appointments } = (await backend.send('/_control/state')).answer;
  expect(patients[1001]).toBeDefined();
  expect(appointments[5001].start).toBe('2027-03-01T09:00:00');
});

test('analytics events come back in order', async () => {
  const events = [
    { name: 'screen_view', params: { screen_name: 'calendarScreen' } },
    { name: 'login', params: {} },
  ];
  // Sent one at a time, as parallel requests could arrive in any order.
  for (const body of events) await backend.send('/analytics', { body });
  expect((await backend.send('/_control/events')).answer).toEqual(events);
});

test('push messages reach devices, also one that connects later', async () => {
  // Sent before a device is connected, so it has to be kept until the stream below opens.
  const message = { data: { type: 'go-to-alerts' }, opened: true };
  await backend.send('/_control/push', { body: message });
  const leave = new AbortController();
  const { body } = await fetch(`${backend.url}/push?token=t`, { signal: leave.signal });
  const reader = body?.pipeThrough(new TextDecoderStream()).getReader();
  let received = '';
  // The stream stays open and may arrive in pieces, so it is read until the data shows up and then
  // aborted.
  while (!received.includes('data:')) received += (await reader?.read())?.value ?? '';
  leave.abort();
  expect(JSON.parse(received.split('data: ')[1] ?? '')).toEqual(message);
});

test('browsers may send every header with credentials and read why they were refused', async () => {
  const headers = {
    Origin: 'http://localhost:8081',
    'Access-Control-Request-Method': 'PATCH',
    'Access-Control-Request-Headers': 'authorization,kelvoradoctor,x-country-id',
  };
  const url = '/nuvo/es/api/profile';
  const preflight = await backend.send(url, { method: 'OPTIONS', headers });
  expect(preflight.headers.get('access-control-allow-methods')).toContain('PATCH');
  expect(preflight.headers.get('access-control-allow-headers')).toContain('kelvoradoctor');
  // The refusal needs these headers as well; without them a browser hides the answer from the
  // page.
  const refused = await backend.send(url, { headers });
  // With credentials browsers don't accept `*`, so the origin itself must be repeated.
  expect(refused.headers.get('access-control-allow-origin')).toBe(headers.Origin);
  expect(refused.headers.get('access-control-allow-credentials')).toBe('true');
  expect(refused.headers.get('access-control-expose-headers')).toBe('x-authenticate-error');
});

test('no website reads or changes the state', async () => {
  // A browser sends a `text/plain` POST without asking first by a preflight, so the request itself
  // has to be refused.
  const headers = { Origin: 'https://elsewhere.example', 'Content-Type': 'text/plain' };
  expect((await backend.send('/_control/state', { headers })).status).toBe(403);
  const sent = await backend.send('/_control/reset', { method: 'POST', headers });
  expect(sent.status).toBe(403);
});
