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
  return { data: sampleData(wanted, clockOffset), requests: [], answers: [], events: [] };
}

export const createWorld = (): World => ({
  ...fresh(),
  push: new Listeners({ keepsMissed: true }),
  chat: new Listeners({ keepsMissed: false }),
});

/** In place, since everything holds on to the same world; whoever listens stays connected. */
export function resetWorld(world: World, now?: string) {
  Object.assign(world, fresh(now));
  world.push.forget();
  world.chat.forget();
}
