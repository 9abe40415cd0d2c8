/*
 * Tests the sign-in from outside, over HTTP against a running back end: the form, the code, the
 * exchange for tokens and their renewal. One back end serves all the tests and is reset before
 * each. The helpers go through the same steps as the app: newCode logs in and reads the code from
 * the redirect, and byCode and byRefresh trade a grant for tokens.
 */
import { startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
// Codes and tokens stay in the back end's data, and one-time grants are used up, so without this a
// test would depend on those before it.
beforeEach(() => backend.send('/_control/reset', { method: 'POST' }));
afterAll(() => backend.stop());

const VERIFIER = 'NGZ6eW84Mm12eXI=';
/**
 * Must be what challengeOf makes of VERIFIER. As it is written out, a change to challengeOf fails
 * the first test, although logIn and the exchange would still agree with each other.
 */
const CHALLENGE =
  'MjMwNDVhMjZhYjE4NTczNmQxMGZkMThlNjhlYWI2OTNhZjkzNDE3MmRlNmFlNjU3NGE4NjlmZDhlYmUyNzI1OQ==';
/**
 * The back end compares only the end of this address, so the host and port in it don't matter.
 */
const USER_CODE_GRANT = 'http://127.0.0.1:4010/oauth2/grant/user-code';

async function newCode() {
  const { headers } = await backend.logIn('doctor@example.com', VERIFIER);
  // The location can be read because send doesn't follow redirects; fetch could not open the app's
  // scheme anyway.
  return new URL(headers.get('location') ?? '').searchParams.get('code');
}
const byCode = (code: unknown, more = {}) =>
  backend.exchange({
    grant_type: 'authorization_code',
    code,
    code_verifier: VERIFIER,
    ...more,
  });
const byRefresh = (refresh_token: string) =>
  backend.exchange({ grant_type: 'refresh_token', refresh_token });

test('logout leads to the login form, and the form back to the app with a working code', async () => {
  const authorisation = `${backend.url}/sso/es/oauth/v2/auth?client_id=10000_es&redirect_uri=kelvora://callback&response_type=code&scope=client&state=abc&mobile-app=true&code_challenge=${CHALLENGE}&code_challenge_method=S256`;
  // Encoded, so that the inner address stays one value; otherwise its parameters after the first &
  // would become the logout's own.
  const logout = `${backend.url}/sso/es/logout?redirect_uri=${encodeURIComponent(authorisation)}`;
  // This fetch does follow the redirect, so the text is already that of the login form.
  const form = await (await fetch(logout)).text();
  expect(form).toContain(`name="code_challenge" value="${CHALLENGE}"`);

  const { status, headers } = await backend.logIn('doctor@example.com', VERIFIER, {
    code_challenge: CHALLENGE,
    state: 'abc',
  });
  const back = new URL(headers.get('location') ?? '');
  expect([status, back.protocol, back.host]).toEqual([302, 'kelvora:', 'callback']);
  expect(back.searchParams.get('state')).toBe('abc');
  const { answer } = await byCode(back.searchParams.get('code'));
  expect(answer).toMatchObject({ token_type: 'Bearer', expires_in: 3600 });
});

test('a wrong password shows the form again', async () => {
  const { status, answer } = await backend.logIn('doctor@example.com', 'v', { password: 'x' });
  expect(status).toBe(401);
  expect(answer).toContain('Wrong email or password');
});

// An undefined origin stands for a refusal with 400. The refused cases cover a foreign host, a
// host that merely begins with localhost, localhost as a user name and a scheme other than http.
test.each([
  ['http://localhost:8081/page', 'http://localhost:8081'],
  ['http://[::1]:8081/', 'http://[::1]:8081'],
  ['https://evil.example/', undefined],
  ['http://localhost.evil.example/', undefined],
  ['http://localhost@evil.example/', undefined],
  ['javascript:alert(1)', undefined],
])('hands the code to a page on this machine only: %s', async (web_redirect, origin) => {
  const { status, answer } = await backend.logIn('doctor@example.com', 'v', { web_redirect });
  expect(status).toBe(origin ? 200 : 400);
  if (origin) expect(answer).toContain(`"url":"kelvora://callback?code=`);
  // Matches the end of the postMessage call, where the origin stands without the path: /page is
  // gone.
  if (origin) expect(answer).toContain(`, "${origin}")`);
});

test('a code works once, with its own verifier, client and market', async () => {
  const wrong = [{ code_verifier: 'other' }, { redirect_uri: 'https://evil.example' }];
  // Each case needs a new code, because a failed attempt uses the code up too.
  for (const more of wrong) expect((await byCode(await newCode(), more)).status).toBe(400);
  expect((await byCode(await newCode(), { client_secret: 'guess' })).answer.error).toBe(
    'invalid_client',
  );
  const elsewhere = { grant_type: 'authorization_code', code: await newCode() };
  const inPoland = await backend.exchange({ ...elsewhere, code_verifier: VERIFIER }, 'pl');
  expect(inPoland.status).toBe(400);

  const code = await newCode();
  expect((await byCode(code)).status).toBe(200);
  expect((await byCode(code)).answer.error_description).toBe('Invalid authorization code');
});

test('refresh tokens rotate and expire', async () => {
  const first = (await byCode(await newCode())).answer.refresh_token;
  const second = (await byRefresh(first)).answer.refresh_token;
  expect((await byRefresh(first)).answer.error_description).toBe('Invalid refresh token');

  const expires = '2020-01-01T00:00:00';
  // The change must merge into the stored token: if its market were lost, the answer would be
  // 'Invalid refresh token' and not that it has expired.
  const patch = { sso: { refreshTokens: { [second]: { expires } } } };
  await backend.send('/_control/state', { method: 'PATCH', body: patch });
  const late = await byRefresh(second);
  expect([late.status, late.answer.error_description]).toEqual([400, 'Refresh token has expired']);
});

test("a web account's QR code signs in once", async () => {
  const grant = { grant_type: USER_CODE_GRANT, user_code: 'demo-doctor' };
  expect((await backend.exchange(grant)).answer.access_token).toEqual(expect.any(String));
  expect((await backend.exchange(grant)).status).toBe(400);
});
