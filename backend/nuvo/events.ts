/*
 * Selects what falls within a calendar range and shapes single records for display. eventsOf makes
 * the selection from a Range, and the smaller helpers turn a visit or holiday into colors, icon
 * fields and names. They read the shared data without changing it.
 */
import type { Account, Appointment, Data, Holiday, Schedule } from '../data/types';

export interface Range {
  /**
   * Both ends are compared with event times as text, so they need the same sortable format.
   */
  from: string;
  to: string;
  doctorId: number;
  schedules: Schedule[];
}

export const CANCELLED = [1, 2, 7];

/**
 * For a range of 09:00 to 10:00, an event from 10:00 to 10:30 is in, while one from 08:30 to 09:00
 * is out.
 */
const touches = (event: { start: string; end: string }, from: string, to: string) =>
  event.start <= to && event.end > from;

export function eventsOf(data: Data, account: Account, range: Range) {
  const { from, to, doctorId, schedules } = range;
  // With no schedules, visits, blocks and holidays come out empty. Reminders are chosen by owner
  // instead, so they can still appear.
  const ids = schedules.map(({ id }) => id);
  return {
    appointments: Object.values(data.appointments).filter(
      (visit) => ids.includes(visit.scheduleId) && touches(visit, from, to),
    ),
    blocks: Object.values(data.blocks).filter(
      (block) =>
        block.doctorId === doctorId &&
        block.schedules.some((id) => ids.includes(id)) &&
        touches(block, from, to),
    ),
    holidays: Object.values(data.holidays).filter(
      (holiday) => ids.includes(holiday.scheduleId) && touches(holiday, from, to),
    ),
    reminders: Object.values(data.reminders).filter(
      ({ doctorId: owner, start }) =>
        (owner === doctorId || owner === account.id) && start >= from && start <= to,
    ),
  };
}

/** By schedule or by service, as the account's setting says. */
export function colorOf(data: Data, account: Account, visit: Appointment): number | undefined {
  // The first service decides. When coloring by service, a visit without a known one gets
  // undefined, not the schedule's color.
  const service = data.services[visit.services[0]?.id ?? 0];
  return account.settings.calendarColorsByType === 'service'
    ? service?.colorSchemaId
    : data.schedules[visit.scheduleId]?.colorSchemaId;
}

/** What lights the icons of a visit, in the agenda and in the timeline. */
export const iconFields = (visit: Appointment) => ({
  hasVoucher: visit.voucherId !== null,
  comments: visit.comments,
  communicationChannel: visit.channel,
  isPatientFirstTime: visit.isPatientFirstTime,
  isPatientFirstAdminBooking: visit.isPatientFirstAdminBooking,
  followUpDateWithSameDoctor: visit.followUpDate,
  integrated: { hasError: visit.hasIntegrationError },
  scheduledBy: visit.scheduledBy,
  eventTypeId: visit.eventTypeId,
});

export function holidayFields(data: Data, holiday: Holiday) {
  // id goes out as externalId, and scheduleId moves into schedule, which is undefined for an
  // unknown schedule.
  const { id, scheduleId, ...rest } = holiday;
  const schedule = data.schedules[scheduleId];
  return {
    ...rest,
    externalId: id,
    schedule: schedule && {
      id: scheduleId,
      displayName: schedule.details.displayName,
      address: schedule.details.address,
      colorSchemaId: schedule.colorSchemaId,
    },
  };
}

export const serviceNames = (data: Data, { services }: Appointment) =>
  services.map(({ id }) => data.services[id]?.name).join(', ');
