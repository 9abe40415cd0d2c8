import type { Call } from '../http/call';
import { fields, find, integer, text } from '../http/checks';
import type { Routes } from '../http/router';
import { schedulesFor } from './access';
import { provinces } from './provinces';

/** Who can own a patient: the doctors and the clinics in which they work. */
export function placesOf(call: Call) {
  const places = new Map<number, { userOwnerId: number; name: string; facilityIds: number[] }>();
  for (const { doctorId, medicalCenterId, medicalCenterName, facilityId } of schedulesFor(call)) {
    const userOwnerId = medicalCenterId ?? doctorId;
    const name = medicalCenterName || call.data.doctors[doctorId]?.name || '';
    const place = places.get(userOwnerId) ?? { userOwnerId, name, facilityIds: [] };
    if (!place.facilityIds.includes(facilityId)) place.facilityIds.push(facilityId);
    places.set(userOwnerId, place);
  }
  return [...places.values()];
}

/** Lists that forms choose from. */
export const referenceRoutes: Routes = {
  'GET /api/facilities/places': placesOf,
  'GET /api/insurances': ({ data }) => Object.values(data.insurances),
  'GET /api/insurances/{id}': ({ data, params }) => find(data.insurances, params.id, 'Insurance'),
  'GET /api/provinces': () => provinces.map(({ id, name }) => ({ id, name })),
  'GET /api/provinces/{id}/cities': ({ params }) => {
    const provinceId = integer(params.id, 'id');
    const cities = provinces.find(({ id }) => id === provinceId)?.cities ?? [];
    return cities.map((name, index) => ({ id: provinceId * 1000 + 79 + index, provinceId, name }));
  },
  'POST /api/phoneNumber': ({ body }) => {
    const phone = text(fields(body, 'phone').phone, 'phone');
    return {
      isValid: /^\+?[\d\s().-]{9,20}$/.test(phone),
      countryCode: '+34',
      exampleNumber: '612 34 56 78',
      extension: '',
      format: 'XXX XX XX XX',
      hasCountryCode: phone.startsWith('+'),
      hasExtension: false,
    };
  },
};
