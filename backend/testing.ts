import type { AddressInfo } from 'node:net';
import { createBackend } from './server';
import { challengeOf, REDIRECT } from './sso/tokens';

interface Sent {
  method?: string;
  body?: unknown;
  headers?: Record<string, string>;
}

const isReady = (body: unknown): body is string | Uint8Array<ArrayBuffer> | undefined =>
  body === undefined || typeof body === 'string' || body instanceof Uint8Array;

/** A back end of one's own on a free port, with what its tests need. */
export async function startBackend() {
  const server = createBackend();
  // A test that compiles for seconds would else use a connection that was just closed.
  server.keepAliveTimeout = 0;
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  async function send(path: string, { method, body, headers }: Sent = {}) {
    const response = await fetch(url + path, {
      method: method ?? (body === undefined ? 'GET' : 'POST'),
      headers: { 'Content-Type': 'application/json', ...headers },
      body: isReady(body) ? body : JSON.stringify(body),
      redirect: 'manual',
    });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    // biome-ignore lint/suspicious/noExplicitAny: tests read answers of every shape.
    const answer: any = isJson ? JSON.parse(text) : text;
    return { status: response.status, headers: response.headers, answer };
  }

  const exchange = (grant: Record<string, unknown>, market = 'es') =>
    send(`/sso/${market}/oauth/v2/token`, {
      body: {
        client_id: `10000_${market}`,
        client_secret: `local-${market}`,
        redirect_uri: REDIRECT,
        code_verifier: '',
        ...grant,
      },
    });

  /** Fills in the login form and gives the address to which it leads. */
  async function logIn(email: string, verifier: string, more: Record<string, string> = {}) {
    const form = new URLSearchParams({
      client_id: '10000_es',
      redirect_uri: REDIRECT,
      state: 'some-state',
      code_challenge: challengeOf(verifier),
      email,
      password: 'demo',
      ...more,
    });
    return send('/sso/es/oauth/v2/login', {
      body: form.toString(),
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    });
  }

  /** Signs in and gives a `send` for the practice API. */
  async function signIn(email = 'doctor@example.com') {
    const { headers } = await logIn(email, 'verifier');
    const code = new URL(headers.get('location') ?? '').searchParams.get('code');
    const grant = { grant_type: 'authorization_code', code, code_verifier: 'verifier' };
    const { answer } = await exchange(grant);
    const authorization = `Bearer ${answer.access_token}`;
    return (path: string, sent: Sent = {}) =>
      send(`/nuvo/es${path}`, { ...sent, headers: { authorization, ...sent.headers } });
  }

  const stop = () =>
    new Promise<void>((done) => {
      server.closeAllConnections();
      server.close(() => done());
    });

  return { url, send, exchange, logIn, signIn, stop };
}
