import type { Call } from '../http/call';
import { notAllowed } from '../http/refusal';

/** A doctor whom the account may act for; its own id stands for itself. */
export function doctorFor({ account }: Call, doctorId: number): number {
  if (doctorId !== account.id && !account.doctorIds.includes(doctorId)) throw notAllowed();
  return doctorId;
}
