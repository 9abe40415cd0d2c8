/*
 * Turns the body of a create or update request into checked visit fields. readForm settles the
 * schedule and patient first, then the services, whose durations give the end of the visit, and
 * last the voucher, which must fit the patient. It stores nothing itself; the caller copies the
 * result into the data. Recurrence is read apart, because an update needs it only when a series
 * begins.
 */
import { addMinutes } from '../data/time';
import type { Appointment, Recurrence } from '../data/types';
import type { Call } from '../http/call';
import { dateTime, type Fields, fields, find, integer, list } from '../http/checks';
import { badRequest, notFound } from '../http/refusal';
import { newId, scheduleFor } from './access';
import { patientFor } from './patientAccess';
import { voucherRecord } from './vouchers';

export const requiredFields = ['patientId', 'scheduleId', 'startDateTime', 'services'];

/** What the form decides about a visit. */
export type FormFields = Pick<
  Appointment,
  | 'scheduleId'
  | 'patientId'
  | 'services'
  | 'start'
  | 'end'
  | 'comments'
  | 'channel'
  | 'roomId'
  | 'voucherId'
  | 'noShowProtection'
  | 'notifications'
>;

/**
 * The visit as it stood before the form. It lets an unchanged patient or voucher pass checks that
 * a newly chosen one must meet, and gives the notification settings to start from.
 */
type Before = Pick<Appointment, 'patientId' | 'voucherId' | 'notifications'>;

/**
 * Takes a fresh id for the series on every successful call, so calling it for an existing series
 * would cut the visit off from the others. An empty value means no recurrence and gives null.
 */
export function readRecurrence(call: Call, value: unknown): Recurrence | null {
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

function readVoucher({ data }: Call, value: unknown, patientId: number, before: Before) {
  if (!value) return null;
  const id = integer(fields(value, 'id').id, 'voucher.id');
  const voucher = find(data.vouchers, id, 'Voucher');
  if (voucher.patientId !== patientId) throw badRequest('The voucher belongs to another patient');
  // A voucher without a record counts as having no sessions left.
  const left = voucherRecord(data, voucher)?.sessionsLeft ?? 0;
  // A voucher already on the visit may have none left; otherwise a visit that holds the last
  // session could not be saved again.
  if (id !== before.voucherId && left < 1) throw badRequest('The voucher is used up');
  return id;
}

function readServices({ data }: Call, value: unknown) {
  const services = list(value, 'services').map((entry) => {
    // Duration and price fall back to those of the service only when missing or null, so a price
    // of 0 stays 0.
    const { id, duration, price, insuranceId } = fields(entry, 'id');
    const service = find(data.services, id, 'Service');
    return {
      id: service.id,
      duration: integer(duration ?? service.duration, 'duration'),
      price: Number(price ?? service.price),
      insuranceId: insuranceId ? find(data.insurances, insuranceId, 'Insurance').id : null,
    };
  });
  // Without services the visit would have no length.
  if (!services.length) throw badRequest('Required: services');
  return services;
}

export function readForm(call: Call, body: Fields, before: Before): FormFields {
  const { data } = call;
  const schedule = scheduleFor(call, integer(body.scheduleId, 'scheduleId'));
  const patientId = integer(body.patientId, 'patientId');
  // A visit may keep a patient who has been deleted since.
  if (patientId !== before.patientId) patientFor(call, patientId);
  const services = readServices(call, body.services);
  const start = dateTime(body.startDateTime, 'startDateTime');
  // The end is not taken from the body: services of 30 and 15 minutes from 10:00 end at 10:45.
  const minutes = services.reduce((sum, { duration }) => sum + duration, 0);
  const channel = body.communicationChannelId;
  const roomId = body.roomId ? integer(body.roomId, 'roomId') : null;
  // A missing or zero roomId means no room and skips this check.
  if (roomId && !data.rooms[roomId]) throw notFound('Room');
  // Notification settings from the body go over the earlier ones key by key, so those not sent
  // keep their values. A noShowProtection that is not a boolean becomes null, not false.
  return {
    scheduleId: schedule.id,
    patientId,
    services,
    start,
    end: addMinutes(start, minutes),
    comments: String(body.comments ?? ''),
    channel: channel ? integer(channel, 'communicationChannelId') : null,
    roomId,
    voucherId: readVoucher(call, body.voucher, patientId, before),
    noShowProtection: typeof body.noShowProtection === 'boolean' ? body.noShowProtection : null,
    notifications: {
      ...before.notifications,
      ...(body.notifications ? fields(body.notifications) : {}),
    },
  };
}
