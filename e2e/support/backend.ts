import { startBackend } from '../../backend/testing';
import type { LoggedRequest } from '../../backend/world';

// biome-ignore lint/suspicious/noExplicitAny: tests read bodies of every shape
type Request = LoggedRequest & { body: any };

type Answer = { path: string } & Record<string, unknown>;

/** The benches name one that runs by itself; each file of tests starts its own. */
let url = process.env.BACKEND_URL ?? '';

/** Benches leave it out and run at the present moment. */
let moment: string | undefined;

export const getMoment = () => moment;
export const getBackendUrl = () => url;

/** Gives the function that stops it. */
export async function startOwnBackend() {
  const server = await startBackend();
  url = server.url;
  return server.stop;
}

async function control(method: string, path: string, body?: unknown) {
  const response = await fetch(`${url}/_control/${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`${method} ${path}: ${response.status}`);
  const text = await response.text();
  return text ? JSON.parse(text) : undefined;
}

/** The controls of the local back end: what it was asked, and what it shall answer. */
export const backend = {
  /** Sample data as at the start, around a local date and time: that of the last time unless told. */
  async reset(now = moment) {
    await control('POST', 'reset', { now });
    moment = now;
  },
  requests: (): Promise<Request[]> => control('GET', 'requests'),
  /** What was sent to an address or below it, mere questions left out. */
  async sentTo(path: string): Promise<Request[]> {
    const requests = await backend.requests();
    return requests.filter(
      (each) => `${each.path}/`.startsWith(`${path}/`) && each.method !== 'GET',
    );
  },
  /** What the next request gets; where the app may ask more often, `answerAlways` is safer. */
  answer: (answer: Answer) => control('POST', 'answers', answer),
  /** What each request gets until `answerTruly`. */
  answerAlways: (answer: Answer) => control('POST', 'answers', { ...answer, always: true }),
  /** Keeps the next request waiting until `answerTruly`, however long all else takes. */
  hold: (answer: Answer) => control('POST', 'answers', { ...answer, held: true }),
  answerTruly: () => control('DELETE', 'answers'),
  state: () => control('GET', 'state'),
  change: (patch: unknown) => control('PATCH', 'state', patch),
  /** How far the doctor's payment account has come. */
  payments: (state: 'notOnboarded' | 'onboarded') => control('POST', 'payments', { state }),
  /** What happens at the other end of a conversation. */
  chat: (event: Record<string, unknown>) => control('POST', 'chat', event),
  /** A push message on which the user has pressed. */
  openPush: (data: Record<string, unknown>) => control('POST', 'push', { data, opened: true }),
  events: (): Promise<{ name: string; params: Record<string, unknown> }[]> =>
    control('GET', 'events'),
};
