import { fields, find, integer, text } from '../http/checks';
import type { Routes } from '../http/router';
import { schedulesFor } from './access';

const provinces = [
  { id: 8, name: 'Barcelona' },
  { id: 28, name: 'Madrid' },
  { id: 41, name: 'Sevilla' },
  { id: 46, name: 'Valencia' },
];

/** Lists that forms choose from. */
export const referenceRoutes: Routes = {
  'GET /api/facilities/places': (call) => {
    const places = new Map<number, { userOwnerId: number; name: string; facilityIds: number[] }>();
    for (const { doctorId, medicalCenterId, medicalCenterName, facilityId } of schedulesFor(call)) {
      const userOwnerId = medicalCenterId ?? doctorId;
      const name = medicalCenterName || call.data.doctors[doctorId]?.name || '';
      const place = places.get(userOwnerId) ?? { userOwnerId, name, facilityIds: [] };
      if (!place.facilityIds.includes(facilityId)) place.facilityIds.push(facilityId);
      places.set(userOwnerId, place);
    }
    return [...places.values()];
  },
  'GET /api/insurances': ({ data }) => Object.values(data.insurances),
  'GET /api/insurances/{id}': ({ data, params }) => find(data.insurances, params.id, 'Insurance'),
  'GET /api/provinces': () => provinces,
  'GET /api/provinces/{id}/cities': ({ params }) => {
    const provinceId = integer(params.id, 'id');
    return provinces
      .filter(({ id }) => id === provinceId)
      .map(({ id, name }) => ({ id: id * 1000 + 79, provinceId: id, name }));
  },
  'POST /api/phoneNumber': ({ body }) => {
    const phone = text(fields(body, 'phone').phone, 'phone');
    return { isValid: /^\+?[\d\s().-]{9,20}$/.test(phone) };
  },
};
