/*
 * Reads and changes when a schedule works. The usual week is kept in the schedule itself, while
 * exceptions for single dates are separate records in `data.exceptions`, and on their date they
 * replace the hours of the weekday. `readHours` parses both kinds. A save parses its whole body
 * before it changes any hours, so a bad entry leaves the old ones in place.
 */
import type { Schedule, WorkPeriod } from '../data/types';
import type { Call } from '../http/call';
import { day, fields, integer, integers, list, time } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { newId, scheduleFor } from './access';

const schedule = (call: Call): Schedule => scheduleFor(call, call.params.id);

function readHours(entry: unknown, { serviceIds }: Schedule) {
  const given = fields(entry, 'start', 'end');
  const hours = { start: time(given.start, 'start'), end: time(given.end, 'end') };
  // An end at or before the start means hours past midnight, which the entry must confirm with
  // `nextDay`. 22:00 to 02:00 is refused without it and accepted with it.
  if (hours.end <= hours.start && !given.nextDay) {
    throw badRequest('The hours must end after their start');
  }
  const services = integers(given.services ?? [], 'services');
  // Hours may name just those services that the schedule offers; leaving `services` out gives an
  // empty list.
  if (services.some((id) => !serviceIds.includes(id))) throw badRequest('Unknown service');
  return { ...hours, services };
}

/** No hours at all is an empty list, not seven empty days. */
const weekOf = ({ week }: Schedule) =>
  week.some(({ workPeriodItems }) => workPeriodItems.length)
    ? week.map((day) => ({ id: day.dayOfWeek, ...day }))
    : [];

function saveWeek(call: Call) {
  const own = schedule(call);
  const days = list(call.body, 'The week').map((entry) => {
    const { dayOfWeek, workPeriodItems } = fields(entry, 'dayOfWeek', 'workPeriodItems');
    const weekday = integer(dayOfWeek, 'dayOfWeek');
    if (weekday < 0 || weekday > 6) throw badRequest('dayOfWeek must be 0 to 6');
    // An item that brings a whole number as its id keeps it, and others get a new one.
    const items = list(workPeriodItems, 'workPeriodItems').map((item): WorkPeriod => {
      const { id, nextDay, periodicity } = fields(item);
      return {
        ...readHours(item, own),
        id: Number.isInteger(id) ? (id as number) : newId(call.data),
        nextDay: nextDay === true,
        periodicity: integer(periodicity ?? 1, 'periodicity'),
        exceptionDate: null,
      };
    });
    return { dayOfWeek: weekday, workPeriodItems: items };
  });
  // A weekday missing from the body keeps its hours, so closing a day means sending it with an
  // empty list. If a weekday is sent twice, the first entry counts.
  own.week = own.week.map((before) => days.find((d) => d.dayOfWeek === before.dayOfWeek) ?? before);
  return weekOf(own);
}

/**
 * Without a date, gives the exceptions of the schedule on any date.
 */
const exceptionsOf = (call: Call, date?: string) => {
  const { id } = schedule(call);
  return Object.values(call.data.exceptions).filter(
    (exception) => exception.scheduleId === id && (!date || exception.date === date),
  );
};

function removeExceptions(call: Call, date: string) {
  // The list is complete before the first delete, so removing records doesn't disturb the loop.
  for (const { id } of exceptionsOf(call, date)) delete call.data.exceptions[id];
}

function saveExceptions(call: Call, date: string) {
  const hours = list(fields(call.body, 'exceptions').exceptions, 'exceptions').map((entry) =>
    readHours(entry, schedule(call)),
  );
  // An empty list would leave no record for the date, and the weekday's hours would apply again.
  // Removing exceptions has its own route.
  if (!hours.length) throw badRequest('Required: exceptions');
  // Must come after the parsing above, or a refused body would cost the date its old hours. After
  // a POST there is nothing to remove.
  removeExceptions(call, date);
  // A date with two stretches of hours gets two records, tied together by schedule and date alone.
  for (const each of hours) {
    const id = newId(call.data);
    call.data.exceptions[id] = { id, scheduleId: schedule(call).id, date, ...each };
  }
}

export const workPeriodRoutes: Routes = {
  'GET /api/v2/schedules/{id}/workperiods': (call) => weekOf(schedule(call)),
  'PUT /api/v2/schedules/{id}/workperiods': saveWeek,
  'GET /api/schedules/{id}/templateWorkperiods': (call) => {
    // Flattens the week into one entry per stretch, each with its weekday; a day without hours
    // adds none.
    const templateWorkperiods = schedule(call).week.flatMap(({ dayOfWeek, workPeriodItems }) =>
      workPeriodItems.map(({ start, end, services }) => ({
        dayOfWeek,
        start,
        end,
        serviceScheduleInsurances: services,
      })),
    );
    return {
      defaultTemplate: { color: '#3d83df', name: 'Usual week', templateWorkperiods },
      emptyTemplate: { id: 1, color: '#d0d5da', name: 'Closed', templateWorkperiods: [] },
      weekTemplate: null,
    };
  },

  'GET /api/v2/schedules/{id}/exceptionsNotGrouped': (call) =>
    exceptionsOf(call).map(({ scheduleId: _, date, ...exception }) => ({
      ...exception,
      exceptionDate: `${date}T00:00:00`,
      periodicity: 0,
      nextDay: false,
      insurances: [],
      admitedPatients: 0,
      serviceScheduleInsurances: [],
      patientInsuranceAccepted: 0,
    })),
  'POST /api/v2/schedules/{id}/exceptions': (call) => {
    const date = day(fields(call.body, 'exceptionDate').exceptionDate, 'exceptionDate');
    // POST is for dates without exceptions, so it can't silently replace hours as PUT does.
    if (exceptionsOf(call, date).length) throw badRequest('The date already has exceptions');
    saveExceptions(call, date);
  },
  'PUT /api/v2/schedules/{id}/exceptions/{date}': (call) =>
    saveExceptions(call, day(call.params.date, 'exceptionDate')),
  'DELETE /api/v2/schedules/{id}/exceptions/{date}': (call) =>
    removeExceptions(call, day(call.params.date, 'exceptionDate')),
};
