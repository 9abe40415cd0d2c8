/*
 * Tells which features a doctor or clinic has at its addresses. The features are the same
 * throughout; the id in the path decides whose addresses are listed.
 */
import { notFound } from '../http/refusal';
import type { Routes } from '../http/router';
import { doctorFor, schedulesFor } from '../nuvo/access';
import { addressId } from '../nuvo/schedules';

const features = [
  'saas:schedule.advance-appointment',
  'saas:patient.ehr.write',
  'saas:schedule.telemedicine.qv-video',
];

/** What the package of a doctor or a clinic includes at each of the addresses. */
export const packages: Routes = {
  'GET /api/v2/features/doctor:{id}:': (call) => {
    const { data, account, params } = call;
    const isOwn = String(account.marketplaceId) === params.id;
    const doctor = Object.values(data.doctors).find(
      ({ marketplaceId }) => String(marketplaceId) === params.id,
    );
    // An account asking about itself needs no doctor record.
    if (!isOwn && !doctor) throw notFound('Doctor');
    // Undefined means no narrowing, so the account's own id lists what `schedulesFor` gives, and a
    // doctor's id just that doctor's part.
    const doctorId = isOwn ? undefined : doctorFor(call, doctor?.id ?? 0);
    return {
      addresses: schedulesFor(call)
        .filter((schedule) => !doctorId || schedule.doctorId === doctorId)
        .map(({ id }) => ({ addressId: addressId(id), features })),
    };
  },
};
