import type { Call } from '../http/call';
import { find } from '../http/checks';
import { notAllowed } from '../http/refusal';
import { hostOf } from './profile';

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

/** Of the doctor for whom a secretary works now; a clinic sees those of all its doctors. */
export function schedulesFor(call: Call) {
  const host = hostOf(call);
  const doctorIds = host ? [host.id] : call.account.doctorIds;
  return Object.values(call.data.schedules).filter(({ doctorId }) => doctorIds.includes(doctorId));
}

export const newId = (data: Call['data']) => ++data.lastId;
