import { notFound } from '../http/refusal';
import type { Routes } from '../http/router';
import { addressId } from '../nuvo/schedules';

const features = [
  'saas:schedule.advance-appointment',
  'saas:patient.ehr.write',
  'saas:schedule.telemedicine.qv-video',
];

/** What the doctor's package includes at each of the addresses. */
export const packages: Routes = {
  'GET /api/v2/features/doctor:{id}:': ({ data, params }) => {
    const doctor = Object.values(data.doctors).find(
      (each) => String(each.marketplaceId) === params.id,
    );
    if (!doctor) throw notFound('Doctor');
    return {
      addresses: Object.values(data.schedules)
        .filter(({ doctorId }) => doctorId === doctor.id)
        .map(({ id }) => ({ addressId: addressId(id), features })),
    };
  },
};
