/*
 * Answers the mobile agenda and timeline requests. Both routes turn the body into a Range with
 * rangeOf, which checks the dates, passes the doctor through doctorFor and settles the schedules,
 * and then hand it to agenda or timeline.
 */
import type { Call } from '../http/call';
import { dateTime, fields, integer, integers } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { doctorFor } from './access';
import { agenda } from './agenda';
import type { Range } from './events';
import { schedulesOf } from './schedules';
import { timeline } from './timeline';

const LONGEST_RANGE_DAYS = 62;

function rangeOf(call: Call): Range {
  const body = fields(call.body, 'from', 'to', 'doctorId', 'schedules');
  const from = dateTime(body.from, 'from');
  const to = dateTime(body.to, 'to');
  // The order is compared as text, the length in milliseconds: 62 days are 5,356,800,000, and a
  // range of exactly that passes.
  if (to < from || Date.parse(to) - Date.parse(from) > LONGEST_RANGE_DAYS * 86_400_000) {
    throw badRequest(`The range must end after its start, within ${LONGEST_RANGE_DAYS} days`);
  }
  const doctorId = doctorFor(call, integer(body.doctorId, 'doctorId'));
  const chosen = integers(body.schedules, 'schedules');
  const schedules = schedulesOf(call.data, doctorId);
  // An empty choice means all the schedules that schedulesOf gave; chosen ids outside them are
  // dropped without an error.
  return {
    from,
    to,
    doctorId,
    schedules: chosen.length ? schedules.filter(({ id }) => chosen.includes(id)) : schedules,
  };
}

export const calendarRoutes: Routes = {
  'POST /api/slots-agenda/mobile': (call) => {
    const { onlyBusySlots } = fields(call.body);
    return agenda(call.data, call.account, rangeOf(call), onlyBusySlots === true);
  },
  'POST /api/calendarevents/mobile': (call) => timeline(call.data, call.account, rangeOf(call)),
};
