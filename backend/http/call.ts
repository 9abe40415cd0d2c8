import type { IncomingHttpHeaders } from 'node:http';
import type { Account, Data } from '../data/types';
import type { World } from '../world';

/** One request, as handlers see it. */
export interface Call {
  world: World;
  data: Data;
  service: string;
  market: string;
  method: string;
  /** Without the service and market prefix. */
  path: string;
  params: Record<string, string>;
  query: URLSearchParams;
  /** As it was sent. */
  queryText: string;
  headers: IncomingHttpHeaders;
  /** Parsed when it is JSON, else the text. */
  body: unknown;
  raw: Buffer;
  /** Who sent it. Routes that need no token must not read it. */
  account: Account;
}
