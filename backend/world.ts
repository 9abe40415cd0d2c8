import type { IncomingHttpHeaders } from 'node:http';
import { sampleData } from './data/sample';
import { nowIn, toLocal } from './data/time';
import type { Data } from './data/types';
import { Listeners } from './http/listeners';

export interface LoggedRequest {
  service: string;
  market: string;
  method: string;
  path: string;
  query: string;
  headers: IncomingHttpHeaders;
  body: unknown;
  /** 0 while unanswered, and for good when the connection was dropped. */
  status: number;
}

export interface PreparedAnswer {
  service?: string;
  market?: string;
  method?: string;
  path: string;
  times: number;
  /** It is sent when the prepared answers are taken back. */
  held?: boolean;
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
}

export interface AnalyticsEvent {
  name: string;
  params: Record<string, unknown>;
}

interface Records {
  data: Data;
  requests: LoggedRequest[];
  answers: PreparedAnswer[];
  /** Each sends an answer on hold. */
  held: (() => void)[];
  events: AnalyticsEvent[];
}

/** One running back end: its data, what the test controls add to it, and who listens. */
export interface World extends Records {
  push: Listeners;
  chat: Listeners;
}

function fresh(now?: string): Records {
  const machine = nowIn({ clockOffset: 0 });
  const wanted = (now && toLocal(now)) || machine;
  const clockOffset = Date.parse(`${wanted}Z`) - Date.parse(`${machine}Z`);
  const data = sampleData(wanted, clockOffset);
  return { data, requests: [], answers: [], held: [], events: [] };
}

export const createWorld = (): World => ({
  ...fresh(),
  push: new Listeners({ keepsMissed: true }),
  chat: new Listeners({ keepsMissed: false }),
});

/** What is on hold is sent, also to a request that is yet to come. All other answers are gone. */
export function takeBackAnswers(world: World) {
  world.answers = world.answers.filter(({ held }) => held);
  for (const answer of world.answers) answer.held = false;
  for (const send of world.held.splice(0)) send();
}

/** In place, since everything holds on to the same world; whoever listens stays connected. */
export function resetWorld(world: World, now?: string) {
  takeBackAnswers(world);
  Object.assign(world, fresh(now));
  world.push.forget();
  world.chat.forget();
}
