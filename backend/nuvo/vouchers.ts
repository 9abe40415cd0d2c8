/*
 * Finds the vouchers that can still pay for a visit and works out what is left on them. Use isn't
 * kept as a running count: it is `usedBefore` plus the uncancelled appointments that name the
 * voucher, so booking or cancelling changes the figures without touching the voucher itself.
 */
import { nowIn } from '../data/time';
import type { Data, Voucher } from '../data/types';
import { fields, integer, integers } from '../http/checks';
import type { Routes } from '../http/router';
import { CANCELLED } from './events';
import { patientFor } from './patientAccess';

export function voucherRecord(data: Data, voucher: Voucher | undefined) {
  if (!voucher) return null;
  const { patientId: _, usedBefore, ...own } = voucher;
  const visits = Object.values(data.appointments).filter(
    ({ voucherId, status }) => voucherId === own.id && !CANCELLED.includes(status),
  );
  // With 10 sessions, 3 used before and one live visit, 4 are used and 6 left.
  const used = usedBefore + visits.length;
  return {
    ...own,
    sessionsLeft: own.numberOfSessions - used,
    isPatientVoucher: true,
    // The same figures under the names that a visit's details use.
    totalBookings: used,
    voucherTypeNumberOfSessions: own.numberOfSessions,
  };
}

export const voucherRoutes: Routes = {
  'POST /api/vouchers/for-booking': (call) => {
    const { data } = call;
    const given = fields(call.body, 'patientId', 'serviceIds');
    const patient = patientFor(call, integer(given.patientId, 'patientId'));
    const serviceIds = integers(given.serviceIds, 'serviceIds');
    // A voucher without an expiration date doesn't expire; one whose date equals the present
    // moment is already out.
    return Object.values(data.vouchers)
      .filter(
        ({ patientId, serviceId }) => patientId === patient.id && serviceIds.includes(serviceId),
      )
      .filter(({ expirationDate }) => !expirationDate || expirationDate > nowIn(data))
      .map((voucher) => voucherRecord(data, voucher))
      .filter((record) => record && record.sessionsLeft > 0);
  },
};
