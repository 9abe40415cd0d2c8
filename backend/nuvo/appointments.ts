import { newAppointment } from '../data/newAppointment';
import { addMinutes, minutesBetween, nowIn } from '../data/time';
import type { Appointment, Recurrence } from '../data/types';
import type { Call } from '../http/call';
import { dateTime, type Fields, fields, find, integer, list } from '../http/checks';
import { badRequest, notFound } from '../http/refusal';
import type { Routes } from '../http/router';
import { newId, scheduleFor } from './access';
import { appointmentRecord, editionRecord } from './appointmentRecord';
import { CANCELLED } from './events';
import { visitsOf } from './patientRecord';
import { seriesOf } from './recurrence';

const THIS_AND_FOLLOWING = '1';
const LAST_ATTENDANCE = 6;

function appointmentFor(call: Call): Appointment {
  const visit = find(call.data.appointments, call.params.id, 'Appointment');
  scheduleFor(call, visit.scheduleId);
  return visit;
}

/** The visit alone, or with the later ones of its series. */
function chosen({ data }: Call, visit: Appointment, mode: unknown): Appointment[] {
  if (String(mode) !== THIS_AND_FOLLOWING || !visit.recurrence) return [visit];
  return Object.values(data.appointments).filter(
    ({ recurrence, start }) => recurrence?.id === visit.recurrence?.id && start >= visit.start,
  );
}

function readRecurrence(call: Call, value: unknown): Recurrence | null {
  if (!value) return null;
  const given = fields(value, 'recurrentType', 'interval');
  const recurrentType = integer(given.recurrentType, 'recurrentType');
  if (recurrentType !== 2 && recurrentType !== 3) throw badRequest('Unknown recurrentType');
  const interval = integer(given.interval, 'interval');
  if (interval < 1) throw badRequest('interval must be at least 1');
  return {
    id: newId(call.data),
    recurrentType,
    interval,
    repeatSettings: integer(given.repeatSettings ?? 0, 'repeatSettings'),
    endAfter: given.endAfter ? integer(given.endAfter, 'endAfter') : null,
    endOn: given.endOn ? dateTime(given.endOn, 'endOn') : null,
    onConflict: null,
  };
}

/** What the form decides about a visit; the rest stays as it was. */
function readForm(
  call: Call,
  body: Fields,
  before: Omit<Appointment, 'id'>,
): Omit<Appointment, 'id'> {
  const { data } = call;
  const schedule = scheduleFor(call, integer(body.scheduleId, 'scheduleId'));
  const patient = find(data.patients, integer(body.patientId, 'patientId'), 'Patient');
  if (patient.deleted && patient.id !== before.patientId) throw notFound('Patient');
  const services = list(body.services, 'services').map((entry) => {
    const { id, duration, price } = fields(entry, 'id');
    const service = find(data.services, id, 'Service');
    return {
      id: service.id,
      duration: integer(duration ?? service.duration, 'duration'),
      price: Number(price ?? service.price),
    };
  });
  if (!services.length) throw badRequest('Required: services');
  const start = dateTime(body.startDateTime, 'startDateTime');
  const notifications = body.notifications ? fields(body.notifications) : {};
  return {
    ...before,
    scheduleId: schedule.id,
    patientId: patient.id,
    services,
    start,
    end: addMinutes(
      start,
      services.reduce((sum, { duration }) => sum + duration, 0),
    ),
    comments: String(body.comments ?? ''),
    channel: body.communicationChannelId
      ? integer(body.communicationChannelId, 'communicationChannelId')
      : null,
    roomId: body.roomId ? integer(body.roomId, 'roomId') : null,
    voucher: body.voucher ? fields(body.voucher) : null,
    noShowProtection: body.noShowProtection ?? null,
    notifications: { ...before.notifications, ...notifications },
  };
}

const required = ['patientId', 'scheduleId', 'startDateTime', 'services'];

/** Adds the visit, or all the visits of its series, and gives their ids. */
function book({ data }: Call, visit: Omit<Appointment, 'id'>, starts: string[]): number[] {
  const minutes = minutesBetween(visit.start, visit.end);
  return starts.map((start) => {
    const id = newId(data);
    data.appointments[id] = {
      ...structuredClone(visit),
      id,
      start,
      end: addMinutes(start, minutes),
    };
    return id;
  });
}

function create(call: Call) {
  const { data, account } = call;
  const body = fields(call.body, ...required);
  const blank = { patientId: 0, scheduleId: 0, services: [], start: '', end: '' };
  const visit = readForm(call, body, {
    ...structuredClone(newAppointment),
    ...blank,
    createdAt: nowIn(data),
    createdByUserId: account.id,
  });
  visit.isPatientFirstTime = !visitsOf(call, visit.patientId).length;
  visit.recurrence = readRecurrence(call, body.recurrentSettings);
  const starts = visit.recurrence ? seriesOf(visit.start, visit.recurrence) : [visit.start];
  return { id: book(call, visit, starts)[0] };
}

function update(call: Call) {
  const visit = appointmentFor(call);
  if (CANCELLED.includes(visit.status)) throw badRequest('The appointment is cancelled');
  const body = fields(call.body, ...required);
  const changed = readForm(call, body, visit);
  const isNewSeries = !visit.recurrence && Boolean(body.recurrentSettings);
  if (isNewSeries) changed.recurrence = readRecurrence(call, body.recurrentSettings);
  if (!body.recurrentSettings) changed.recurrence = null;

  const moved = minutesBetween(visit.start, changed.start);
  const minutes = minutesBetween(changed.start, changed.end);
  for (const each of chosen(call, visit, body.recurrentOperationMode)) {
    const start = addMinutes(each.start, moved);
    const { id, status, attendance } = each;
    const own = { id, status, attendance, start, end: addMinutes(start, minutes) };
    Object.assign(each, structuredClone(changed), own);
  }
  if (isNewSeries && changed.recurrence) {
    book(call, changed, seriesOf(changed.start, changed.recurrence).slice(1));
  }
  return { id: visit.id };
}

export const appointmentRoutes: Routes = {
  'GET /api/appointments/{id}': (call) => appointmentRecord(call.data, appointmentFor(call)),
  'GET /api/appointments/{id}/for-edition': (call) => editionRecord(call, appointmentFor(call)),
  'POST /api/V3/appointments': create,
  'PUT /api/V3/appointments/{id}': update,

  'PATCH /api/appointments/{id}/cancel': (call) => {
    const visit = appointmentFor(call);
    fields(call.body, 'reason');
    for (const each of chosen(call, visit, call.query.get('recurrentOperationMode'))) {
      each.status = 1;
    }
  },
  'PATCH /api/appointments/{id}/attendance/{code}': (call) => {
    const visit = appointmentFor(call);
    dateTime(call.query.get('date'), 'date');
    const attendance = integer(call.params.code, 'attendance');
    if (attendance < 0 || attendance > LAST_ATTENDANCE) throw badRequest('Unknown attendance');
    visit.attendance = attendance;
    return { id: visit.id, attendance };
  },
  'PATCH /api/appointments/{id}/manuallyconfirm': (call) => {
    const visit = appointmentFor(call);
    if (CANCELLED.includes(visit.status)) throw badRequest('The appointment is cancelled');
    visit.status = 6;
    return { id: visit.id, status: visit.status };
  },

  /** Whether someone with a later visit could take this one's place. */
  'GET /api/advanceappointment/hasadvanceableevents/{id}': (call) => {
    const visit = appointmentFor(call);
    return Object.values(call.data.appointments).some(
      ({ scheduleId, start, status, notifications }) =>
        scheduleId === visit.scheduleId &&
        start > visit.start &&
        !CANCELLED.includes(status) &&
        notifications.notifyAdvanceAppointment,
    );
  },
  'GET /api/schedules-overlaps': (call) => {
    const { data, query } = call;
    const schedule = scheduleFor(call, query.get('scheduleId'));
    const start = dateTime(query.get('start'), 'start');
    const end = dateTime(query.get('end'), 'end');
    return {
      events: Object.values(data.appointments)
        .filter((visit) => visit.scheduleId === schedule.id && !CANCELLED.includes(visit.status))
        .filter((visit) => visit.start < end && visit.end > start)
        .map((visit) => ({ ...appointmentRecord(data, visit), appointmentType: 'appointment' })),
    };
  },
};
