import type { Account, Appointment, Data, Holiday, Schedule } from '../data/types';

export interface Range {
  from: string;
  to: string;
  doctorId: number;
  schedules: Schedule[];
}

export const CANCELLED = [1, 2, 7];

export const touches = (event: { start: string; end: string }, from: string, to: string) =>
  event.start <= to && event.end > from;

export function eventsOf(data: Data, { from, to, doctorId, schedules }: Range) {
  const ids = schedules.map(({ id }) => id);
  return {
    appointments: Object.values(data.appointments).filter(
      (visit) => ids.includes(visit.scheduleId) && touches(visit, from, to),
    ),
    blocks: Object.values(data.blocks).filter(
      (block) =>
        block.doctorId === doctorId &&
        block.scheduleIds.some((id) => ids.includes(id)) &&
        touches(block, from, to),
    ),
    holidays: Object.values(data.holidays).filter(
      (holiday) => ids.includes(holiday.scheduleId) && touches(holiday, from, to),
    ),
    reminders: Object.values(data.reminders).filter(
      ({ doctorId: owner, start }) => owner === doctorId && start >= from && start <= to,
    ),
  };
}

/** By schedule or by service, as the account's setting says. */
export function colorOf(data: Data, account: Account, visit: Appointment): number | undefined {
  const service = data.services[visit.serviceIds[0] ?? 0];
  return account.settings.calendarColorsByType === 'service'
    ? service?.colorSchemaId
    : data.schedules[visit.scheduleId]?.colorSchemaId;
}

/** What lights the icons of a visit, in the agenda and in the timeline. */
export const iconFields = (visit: Appointment) => ({
  hasVoucher: visit.hasVoucher,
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
  const { id, scheduleId, ...rest } = holiday;
  const schedule = data.schedules[scheduleId];
  return {
    ...rest,
    externalId: id,
    schedule: schedule && {
      id: scheduleId,
      displayName: schedule.displayName,
      address: schedule.address,
      colorSchemaId: schedule.colorSchemaId,
    },
  };
}
