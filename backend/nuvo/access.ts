import type { Call } from '../http/call';
import { find } from '../http/checks';
import { notAllowed } from '../http/refusal';

/** A doctor whom the account may act for; its own id stands for itself. */
export function doctorFor({ account }: Call, doctorId: number): number {
  if (doctorId !== account.id && !account.doctorIds.includes(doctorId)) throw notAllowed();
  return doctorId;
}

export function scheduleFor(call: Call, id: unknown) {
  const schedule = find(call.data.schedules, id, 'Schedule');
  doctorFor(call, schedule.doctorId);
  return schedule;
}

export const schedulesFor = ({ data, account }: Call) =>
  Object.values(data.schedules).filter(({ doctorId }) => account.doctorIds.includes(doctorId));

export const newId = (data: Call['data']) => ++data.lastId;
