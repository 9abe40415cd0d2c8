import { isRefusal } from '@/core/logger';
import { within } from '@/core/utils/within';
import { NETWORK_REQUEST_FAILED } from '@/platform/http';

import { agree, fail, type Memory, send } from './formLife';
import type { openMemory } from './formMemory';
import { FormWarning } from './tellFailedSave';

/** In ms. The next try looks whether the first one has arrived. */
const LONGEST_SAVE = 60_000;

/** One try to save a form, with what the form remembered when it began. */
export interface Attempt<Values, Sent = unknown> extends Omit<Memory<Values, Sent>, 'state'> {
  /**
   * Each save calls it right before it changes anything on the server. Of something new it is told how the next
   * try finds it, which gets that as `sent`.
   */
  noteSent: (sent?: Sent) => void;
  /** The user has agreed to replace what the record holds now. */
  accept: (newest: Partial<Values>) => void;
}

/** What a save that replaces a whole record has to know of its own changes. */
export type Changes<Values> = Pick<Attempt<Values>, 'changes' | 'before' | 'tries' | 'accept'>;

export async function makeAttempt<Values, Sent, Result>(
  memory: ReturnType<typeof openMemory<Values, Sent>>,
  work: (attempt: Attempt<Values, Sent>) => Promise<Result>,
) {
  const { state: _, ...before } = memory.read();
  let isOver = false;
  const attempt: Attempt<Values, Sent> = {
    ...before,
    noteSent(sent) {
      // The user has been told of a failure, and may have tried again.
      if (isOver) throw new Error(NETWORK_REQUEST_FAILED);
      memory.take((known) => send(known, before.changes, sent));
      // The app may end before the server answers.
      memory.flush();
    },
    accept: (newest) => memory.take((known) => agree(known, newest)),
  };
  try {
    return await within(LONGEST_SAVE, work(attempt), NETWORK_REQUEST_FAILED);
  } catch (failure) {
    const isRefused = isRefusal(failure) || failure instanceof FormWarning;
    memory.take((known) => fail(known, before, isRefused));
    throw failure;
  } finally {
    isOver = true;
  }
}
