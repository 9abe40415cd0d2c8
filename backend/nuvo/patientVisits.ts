/*
 * Answers with a patient's appointments: a filtered list in pages, the next one to come, and a
 * single one with its booking links. The routes all start from `visitsFor`, which refuses patients
 * out of the account's reach and gives the visits in order of start. The filters, the reversal and
 * the search for the next visit rely on that order. `visitRecord` then joins each visit with its
 * schedule, doctor, check-in and episode.
 */
import { minutesBetween, nowIn, toLocal } from '../data/time';
import type { Appointment, Data } from '../data/types';
import type { Call } from '../http/call';
import { paged } from '../http/checks';
import { badRequest, notFound } from '../http/refusal';
import type { Routes } from '../http/router';
import { priceOf } from './appointmentRecord';
import { episodeRecord } from './episodeRecord';
import { CANCELLED, serviceNames } from './events';
import { patientFor } from './patientAccess';
import { visitsOf } from './patientRecord';

/**
 * A schedule, doctor or episode that isn't found leaves an empty text, an empty list or null, so
 * the visit can still be shown. `serviceId` names just the first service, while the title and
 * `serviceName` are made from the visit as a whole.
 */
function visitRecord(data: Data, visit: Appointment) {
  const episode = data.episodes[visit.episodeId ?? 0];
  const schedule = data.schedules[visit.scheduleId];
  return {
    id: visit.id,
    startDateTime: visit.start,
    endDateTime: visit.end,
    comments: visit.comments,
    type: 0,
    status: visit.status,
    doctorComments: '',
    attendance: visit.attendance,
    title: serviceNames(data, visit),
    patientArrivalTime: null,
    statusFlags: 0,
    patientId: visit.patientId,
    doctorFullName: data.doctors[schedule?.doctorId ?? 0]?.name ?? '',
    checkinId: visit.checkInId,
    checkinStartTime: data.checkIns[visit.checkInId ?? 0]?.startDateTime ?? null,
    isEventWithVoucher: visit.voucherId !== null,
    voucherId: visit.voucherId,
    scheduleId: visit.scheduleId,
    scheduleName: schedule?.details.displayName ?? '',
    serviceId: visit.services[0]?.id ?? null,
    serviceName: serviceNames(data, visit),
    facilityId: schedule?.facilityId ?? null,
    facilityName: schedule?.facilityName ?? '',
    invoicingEnabled: false,
    invoices: [],
    channels: schedule?.channels ?? [],
    episode: episode ? episodeRecord(data, episode) : null,
  };
}

function visitsFor(call: Call): Appointment[] {
  return visitsOf(call, patientFor(call, call.params.id).id);
}

/**
 * An absent or empty parameter means no limit, but one that can't be read as a date is refused,
 * since ignoring it would return too many visits. The local form lets it be compared with `start`
 * as text.
 */
function moment(query: URLSearchParams, name: string): string | undefined {
  const value = query.get(name);
  const local = value ? toLocal(value) : undefined;
  if (value && !local) throw badRequest(`${name} must be a date`);
  return local;
}

export const patientVisitRoutes: Routes = {
  'GET /api/v2.0/patients/{id}/events': (call) => {
    const { data, query } = call;
    const [newerThan, olderThan] = [moment(query, 'newerThan'), moment(query, 'olderThan')];
    // The lower limit is included and the upper one isn't: from 10:00 to 11:00 keeps a visit at
    // 10:00 and drops one at 11:00. Adjoining ranges therefore never repeat a visit.
    const visits = visitsFor(call)
      .filter(({ start }) => !newerThan || start >= newerThan)
      .filter(({ start }) => !olderThan || start < olderThan)
      .filter(({ status }) => query.get('notCanceled') !== 'true' || !CANCELLED.includes(status));
    // Must come before paging, so that the first page holds the latest visits. The filters made a
    // new list, so reversing it leaves the data alone.
    if (query.get('orderingDirection') === 'desc') visits.reverse();
    const answer = paged(visits, query, 0);
    // Only the visits on the page are turned into records.
    return { ...answer, page: answer.page.map((visit) => visitRecord(data, visit)) };
  },

  'GET /api/patients/{id}/events/nextfuture': (call) => {
    const { data } = call;
    const now = nowIn(data);
    // The first match is the nearest, thanks to the order. A visit that starts right now no longer
    // counts as future.
    const visit = visitsFor(call).find(
      ({ start, status }) => start > now && !CANCELLED.includes(status),
    );
    // Having no visit ahead is a normal answer, not an error.
    if (!visit) return null;
    const schedule = data.schedules[visit.scheduleId];
    const doctor = data.doctors[schedule?.doctorId ?? 0];
    return {
      ...visitRecord(data, visit),
      doctorId: doctor?.id,
      doctorName: doctor?.name,
      duration: minutesBetween(visit.start, visit.end),
      price: priceOf(visit),
      scheduleGuiColor: data.colorSchemas[schedule?.colorSchemaId ?? 0]?.baseColor,
      specialityId: doctor?.specialityId,
      specialityName: doctor?.specialityName,
    };
  },

  'GET /api/patients/{id}/events/{eventId}': (call) => {
    const { data, params, market, headers } = call;
    // Looked up among this patient's visits only, so the id of someone else's appointment gives
    // 404. The path holds text, hence the conversion.
    const visit = visitsFor(call).find(({ id }) => String(id) === params.eventId);
    if (!visit) throw notFound('Appointment');
    const schedule = data.schedules[visit.scheduleId];
    // The links use the host that the request itself named, so they lead back to the same server.
    const site = `http://${headers.host}/marketplace/${market}`;
    return {
      appoinmentAddress: schedule?.details.address ?? '',
      confirmationUrl: `${site}/booking/${visit.id}/confirm`,
      doctorName: data.doctors[schedule?.doctorId ?? 0]?.name ?? '',
      doctorUrl: `${site}/doctor/${schedule?.doctorId}`,
      id: visit.id,
      startDateTime: visit.start,
      serviceName: serviceNames(data, visit),
    };
  },
};
