import { setStateAuthTokens } from '@/core/session/tokens';
import { settings } from '@/platform/settings';
import { getStoreClient } from '@/store';

import { startBackend } from '../../../backend/testing';

export interface SentRequest {
  service: string;
  market: string;
  method: string;
  path: string;
  query: string;
  headers: Record<string, string>;
  body: unknown;
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** The phone's own fetch has no native side in Jest; Expo keeps Node's under this name. */
const nodeFetch = (globalThis as { originalfetch?: typeof fetch }).originalfetch ?? fetch;

/** The app's own store client, signed in to a back end of the test's own. */
export async function startStore() {
  globalThis.fetch = nodeFetch;
  const backend = await startBackend();
  let answered: unknown;
  /** What was sent and what has ended, and how much is still on its way. */
  let [steps, open] = [0, 0];
  const appsOwn = `${settings.backendUrl}/`;
  globalThis.fetch = async (address, init) => {
    const url = String(address);
    if (!url.startsWith(appsOwn)) return nodeFetch(address, init);
    steps += 1;
    open += 1;
    try {
      const response = await nodeFetch(`${backend.url}/${url.slice(appsOwn.length)}`, init);
      answered = await response
        .clone()
        .json()
        .catch(() => undefined);
      return response;
    } finally {
      steps += 1;
      open -= 1;
    }
  };
  // Phones have one, and the client looks there for its developer tools.
  Object.assign(globalThis, { navigator: { userAgent: '' } });

  async function signIn(email = 'doctor@example.com') {
    const { headers } = await backend.logIn(email, 'verifier');
    const code = new URL(headers.get('location') ?? '').searchParams.get('code');
    const grant = { grant_type: 'authorization_code', code, code_verifier: 'verifier' };
    const { answer } = await backend.exchange(grant);
    const { access_token: accessToken, refresh_token: refreshToken } = answer;
    setStateAuthTokens({ accessToken, refreshToken, tokenType: 'Bearer' });
  }

  const control = async (call: string, body?: unknown, method?: string) =>
    (await backend.send(`/_control/${call}`, { body, method })).answer;

  /** Until the app has all its answers and asks for nothing more, however busy the machine is. */
  async function settle() {
    let before: number;
    do {
      before = steps;
      await pause(50);
    } while (open > 0 || steps > before);
  }

  /** Keeps the next request to a path waiting; gives the function that lets the answer go. */
  async function hold(path: string, answer: object = {}) {
    await control('answers', { path, held: true, ...answer });
    return () => control('answers', undefined, 'DELETE');
  }

  /** Until the back end has got a request. */
  async function receive(wanted: string) {
    const isThere = ({ path }: SentRequest) => path === wanted;
    while (!(await control('requests')).some(isThere)) await pause(10);
  }

  /** What the app has sent since the last look. */
  async function takeRequests(): Promise<SentRequest[]> {
    const requests = await control('requests');
    await control('requests', undefined, 'DELETE');
    return requests.filter(({ service }: SentRequest) => service !== 'sso');
  }

  const client = await getStoreClient();
  await signIn();
  return {
    client,
    control,
    hold,
    receive,
    settle,
    /** What the back end last told the app, as it was sent. */
    lastAnswer: () => answered,
    logIn: backend.logIn,
    signIn,
    takeRequests,
    stop: backend.stop,
  };
}
