/*
 * Creates, changes, cancels and reads visits, one at a time or as a series. Each route that names
 * a visit loads it through appointmentFor, which also checks access to its schedule. Creating and
 * updating pass the body through readForm before touching the data; book then adds the new visits,
 * and update overwrites the existing ones in place. The visits of a series are separate records
 * tied together only by the id of their recurrence.
 */
import { newAppointment } from '../data/newAppointment';
import { addMinutes, minutesBetween, nowIn } from '../data/time';
import type { Appointment } from '../data/types';
import type { Call } from '../http/call';
import { dateTime, fields, find, integer } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { newId, scheduleFor } from './access';
import { type FormFields, readForm, readRecurrence, requiredFields } from './appointmentForm';
import { appointmentRecord, editionRecord } from './appointmentRecord';
import { CANCELLED } from './events';
import { visitsOf } from './patientRecord';
import { seriesOf } from './recurrence';

/**
 * A string, because the mode comes as text from a query or as any value from a body; chosen turns
 * it into text before comparing.
 */
const THIS_AND_FOLLOWING = '1';
const NOT_VISITED = 2;
/**
 * The highest code accepted, itself included.
 */
const LAST_ATTENDANCE = 6;

function appointmentFor(call: Call): Appointment {
  const visit = find(call.data.appointments, call.params.id, 'Appointment');
  // Called for its check alone: it throws if the account may not act for the doctor of the
  // schedule.
  scheduleFor(call, visit.scheduleId);
  return visit;
}

/** The visit alone, or with the later ones of its series. */
function chosen({ data }: Call, visit: Appointment, mode: unknown): Appointment[] {
  // A visit outside a series stands alone whatever the mode.
  if (String(mode) !== THIS_AND_FOLLOWING || !visit.recurrence) return [visit];
  return Object.values(data.appointments).filter(
    ({ recurrence, start }) => recurrence?.id === visit.recurrence?.id && start >= visit.start,
  );
}

/** Adds a visit for each start and gives the first one's id. */
function book(
  { data, account }: Call,
  form: FormFields,
  own: Partial<Appointment>,
  starts: string[],
) {
  // The form's length is applied to each start, so all visits of a series last equally long.
  const minutes = minutesBetween(form.start, form.end);
  const ids = starts.map((start) => {
    const id = newId(data);
    // The order of the spreads matters: the form goes over the defaults, own values over the form,
    // and id, start and end come last, or each visit would get the form's own start. The clone
    // keeps visits of a series from sharing services, notifications or recurrence, so a change
    // inside one does not reach the others.
    data.appointments[id] = structuredClone({
      ...newAppointment,
      createdAt: nowIn(data),
      createdByUserId: account.id,
      ...form,
      ...own,
      id,
      start,
      end: addMinutes(start, minutes),
    });
    return id;
  });
  return { id: ids[0] };
}

function create(call: Call) {
  const body = fields(call.body, ...requiredFields);
  // Patient 0 matches no real patient, so the access check for the patient is not skipped as it is
  // for an unchanged one.
  const form = readForm(call, body, { ...newAppointment, patientId: 0 });
  // Must be settled before book adds the visit, which would otherwise count itself.
  const isFirst = !visitsOf(call, form.patientId).length;
  const recurrence = readRecurrence(call, body.recurrentSettings);
  const own = { isPatientFirstTime: isFirst, isPatientFirstAdminBooking: isFirst, recurrence };
  return book(call, form, own, recurrence ? seriesOf(form.start, recurrence) : [form.start]);
}

function update(call: Call) {
  const visit = appointmentFor(call);
  if (CANCELLED.includes(visit.status)) throw badRequest('The appointment is cancelled');
  const body = fields(call.body, ...requiredFields);
  const form = readForm(call, body, visit);
  const isNewSeries = !visit.recurrence && Boolean(body.recurrentSettings);
  // Three cases: a visit without a series that is sent one starts it; a visit already in a series
  // keeps its own, whatever settings are sent; and sending none takes the visit out of its series.
  const recurrence = isNewSeries
    ? readRecurrence(call, body.recurrentSettings)
    : body.recurrentSettings
      ? visit.recurrence
      : null;

  // Worked out before the loop, which overwrites visit.start. Moving a visit from 10:00 to 11:30
  // gives 90, and with the later ones chosen each moves by 90 minutes from its own start, keeping
  // its day. An earlier time gives a negative number.
  const moved = minutesBetween(visit.start, form.start);
  const minutes = minutesBetween(form.start, form.end);
  for (const each of chosen(call, visit, body.recurrentOperationMode)) {
    const start = addMinutes(each.start, moved);
    const own = { recurrence, start, end: addMinutes(start, minutes) };
    // The form carries the start of the edited visit, so own must come after it or the whole
    // series would land on one moment.
    Object.assign(each, structuredClone({ ...form, ...own }));
  }
  if (isNewSeries && recurrence) {
    // The first start is left out because the visit just updated already fills it.
    book(call, form, { recurrence }, seriesOf(form.start, recurrence).slice(1));
  }
  return { id: visit.id };
}

const PAID = 1;
const REFUNDED = 2;

export const appointmentRoutes: Routes = {
  'GET /api/appointments/{id}': (call) => appointmentRecord(call.data, appointmentFor(call)),
  'GET /api/appointments/{id}/for-edition': (call) => editionRecord(call, appointmentFor(call)),
  'POST /api/V3/appointments': create,
  'PUT /api/V3/appointments/{id}': update,

  'PATCH /api/appointments/{id}/cancel': (call) => {
    const visit = appointmentFor(call);
    fields(call.body, 'reason');
    for (const each of chosen(call, visit, call.query.get('recurrentOperationMode'))) {
      // The record stays in the data; lists tell it from the others by its status.
      each.status = 1;
      if (each.onlinePaymentStatus === PAID) each.onlinePaymentStatus = REFUNDED;
    }
  },
  'PATCH /api/appointments/{id}/attendance/{code}': (call) => {
    const visit = appointmentFor(call);
    // Checks the date only; the result is not kept.
    dateTime(call.query.get('date'), 'date');
    const attendance = integer(call.params.code, 'attendance');
    if (attendance < 0 || attendance > LAST_ATTENDANCE) throw badRequest('Unknown attendance');
    visit.attendance = attendance;
    if (attendance === NOT_VISITED) visit.noShowIsReported = true;
    return { id: visit.id, attendance };
  },
  'PATCH /api/appointments/{id}/manuallyconfirm': (call) => {
    const visit = appointmentFor(call);
    if (CANCELLED.includes(visit.status)) throw badRequest('The appointment is cancelled');
    visit.status = 6;
    return { id: visit.id, status: visit.status };
  },

  'GET /api/bookingRules/answers/{id}': (call) => {
    const { id } = appointmentFor(call);
    return { answers: call.data.bookingAnswers[id] ?? [], saasEventId: id };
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
    // Touching is not overlapping: a visit that ends at 10:00 does not clash with a range from
    // 10:00.
    return {
      events: Object.values(data.appointments)
        .filter((visit) => visit.scheduleId === schedule.id && !CANCELLED.includes(visit.status))
        .filter((visit) => visit.start < end && visit.end > start)
        .map((visit) => ({ ...appointmentRecord(data, visit), appointmentType: 'appointment' })),
    };
  },
};
