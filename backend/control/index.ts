/*
 * Handles the control requests by which tests steer the back end: they reset or patch its data,
 * prepare answers, send push and chat events, and read what was received. The handlers work on the
 * one shared `world` and its `data`, changing them in place so that other holders see the change.
 * Input is checked before anything is changed, so a refused request leaves the state as it was.
 */
import { type PaymentState, paymentStates, setPaymentState } from '../data/payments';
import { toLocal } from '../data/time';
import type { Data } from '../data/types';
import { fields, find, integer, text } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { type PreparedAnswer, resetWorld, takeBackAnswers } from '../world';
import { chatEvent } from './chat';
import { mergePatch, withTables } from './mergePatch';

/** Lets tests put the back end into any state and see what the app sent. */
export const control: Routes = {
  'POST /reset': ({ world, body }) => {
    const { now } = body === undefined ? {} : fields(body);
    if (now !== undefined && !toLocal(String(now))) throw badRequest('now must be a date and time');
    resetWorld(world, now as string | undefined);
  },

  'GET /requests': ({ world }) => world.requests,
  'DELETE /requests': ({ world }) => {
    // Empties the array itself, so whoever holds it goes on with the same log.
    world.requests.length = 0;
  },

  'POST /answers': ({ world, body }) => {
    const given = fields(body, 'path');
    // Infinity stays infinity when `takePrepared` counts down, so an `always` answer is not used
    // up.
    const times = given.always ? Number.POSITIVE_INFINITY : integer(given.times ?? 1, 'times');
    if (times < 1) throw badRequest('times must be at least 1');
    const status = given.status === undefined ? undefined : integer(given.status, 'status');
    // An absent status is allowed: such an answer may just delay the usual one.
    if (status !== undefined && (status < 200 || status > 599)) {
      throw badRequest('status must be 200 to 599');
    }
    // The checked values come after the spread so that they replace the raw ones.
    const answer = { ...given, path: text(given.path, 'path'), times, status } as PreparedAnswer;
    world.answers.push(answer);
  },

  'DELETE /answers': ({ world }) => takeBackAnswers(world),

  'GET /state': ({ data }) => data,
  // In place, so that a request whose answer is on hold sees it too.
  'PATCH /state': ({ data, body }) =>
    Object.assign(data, withTables(mergePatch(data, fields(body)) as Data)),

  'GET /events': ({ world }) => world.events,

  'POST /payments': ({ data, body }) => {
    const { email = 'doctor@example.com', state } = fields(body, 'state');
    const account = find(data.accounts, email, 'Account');
    if (!Object.hasOwn(paymentStates, String(state))) throw badRequest('Unknown state');
    setPaymentState(account, state as PaymentState);
    // `setPaymentState` overwrites just the fields of the state, so an earlier submission would
    // otherwise remain.
    delete account.payments.submittedAt;
  },

  'POST /push': ({ world, body }) => {
    const { data, opened = false } = fields(body, 'data');
    return { devices: world.push.send({ data: fields(data), opened: opened === true }) };
  },
  'POST /chat': chatEvent,
};
