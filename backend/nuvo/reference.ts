/*
 * Serves the lists behind form fields and checks phone numbers. The owners of patients aren't
 * stored as a list: they are gathered from the schedules that the request can reach, with one
 * entry for each clinic, or for the doctor where a schedule has no clinic.
 */
import type { Call } from '../http/call';
import { fields, text } from '../http/checks';
import type { Routes } from '../http/router';
import { schedulesFor } from './access';
import { provinces } from './provinces';

/** Who can own a patient: the doctors and the clinics in which they work. */
export function placesOf(call: Call) {
  const places = new Map<number, { userOwnerId: number; name: string; facilityIds: number[] }>();
  for (const { doctorId, medicalCenterId, medicalCenterName, facilityId } of schedulesFor(call)) {
    const userOwnerId = medicalCenterId ?? doctorId;
    const name = medicalCenterName || call.data.doctors[doctorId]?.name || '';
    // Schedules of one owner share an entry, named after the first of them, and a facility is
    // added once. Two schedules of clinic 40 in facilities 1 and 2 give a single place with [1,
    // 2].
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
  'GET /api/provinces': () => provinces,
  'POST /api/phoneNumber': ({ body }) => {
    // Only the shape counts: an optional plus, then 9 to 20 digits, spaces, dots, hyphens or
    // brackets. '612 34 56 78' has 12 such characters and passes. The country code and the example
    // are the same for any number.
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
