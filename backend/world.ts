import { sampleData } from './data/sample';
import { nowIn, toLocal } from './data/time';
import type { Data } from './data/types';

export interface LoggedRequest {
  service: string;
  market: string;
  method: string;
  path: string;
  query: string;
  headers: Record<string, unknown>;
  body: unknown;
  /** 0 while unanswered, and for good when the connection was dropped. */
  status: number;
}

/** One running back end: its data and what the test controls add to it. */
export interface World {
  data: Data;
  requests: LoggedRequest[];
}

function fresh(now?: string): World {
  const machine = nowIn({ clockOffset: 0 });
  const wanted = (now && toLocal(now)) || machine;
  const clockOffset = Date.parse(wanted) - Date.parse(machine);
  return { data: sampleData(wanted, clockOffset), requests: [] };
}

export const createWorld = () => fresh();

/** In place, since everything holds on to the same world. */
export const resetWorld = (world: World, now?: string) => Object.assign(world, fresh(now));
