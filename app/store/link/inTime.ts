import { within } from '@/core/utils/within';
import { NETWORK_REQUEST_FAILED } from '@/platform/http';

/** Longer than any good answer takes. */
const LONGEST_WAIT = 60_000;

/** An answer that never comes, or stops half way, counts as a server that can't be reached. */
export const inTime = <Result>(work: Promise<Result>) =>
  within(LONGEST_WAIT, work, NETWORK_REQUEST_FAILED);
