/*
 * Gives out schedules in the several shapes that the app reads, and takes changes to their
 * details, colour, booking limits and holidays. A schedule keeps its editable settings in its
 * details; its doctor, clinic, facility and services stand beside them. Records are put together
 * anew for each request from both parts and from the tables of doctors, colours and services.
 * Routes that name a schedule get it through scheduleFor, and what they assign to the result is
 * the change itself, with no separate saving.
 */
import type { Data, Schedule, ScheduleDetails } from '../data/types';
import type { Call } from '../http/call';
import { fields, find, integer } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { doctorFor, scheduleFor, schedulesFor } from './access';

/** The record that both the list and the details give; each reader selects its part. */
export function scheduleRecord(data: Data, schedule: Schedule) {
  const { id, doctorId, details, isVirtual, medicalCenterId, serviceIds } = schedule;
  // With an unknown colour scheme both colour fields are undefined, and JSON leaves them out.
  const colors = data.colorSchemas[schedule.colorSchemaId];
  const doctor = data.doctors[doctorId];
  // The details are spread near the top, so a field named below them wins over a detail of the
  // same name. A schedule in a clinic has type 2, a doctor's own has type 1. The first of the
  // service ids is the default service, and service 21 becomes 3021 in the dictionary. An id
  // without a service still gets its row, only without name and duration.
  return {
    id,
    ...details,
    isVirtual,
    userId: doctorId,
    doctorId,
    medicalCenterId,
    medicalCenterName: schedule.medicalCenterName,
    facilityId: schedule.facilityId,
    facilityName: schedule.facilityName,
    channels: schedule.channels,
    guiColor: colors?.baseColor,
    colorSchemas: colors && { ...colors, isVirtual },
    centreWithMultipleFacilities: false,
    defaultSlotDuration: schedule.slotDuration,
    hasWaitingRoom: !isVirtual,
    owner: { id: doctorId, fullName: doctor?.name },
    patientsNotificationType: 1,
    permissionLevel: 3,
    scheduleType: medicalCenterId ? 2 : 1,
    serviceSchedules: serviceIds.map((serviceId, index) => ({
      kelvoraServiceDictionaryId: 3000 + serviceId,
      duration: data.services[serviceId]?.duration,
      isDefault: index === 0,
      serviceId,
      serviceName: data.services[serviceId]?.name,
    })),
    specialityName: doctor?.specialityName,
    insurances: [],
  };
}

/**
 * Filters by doctor and checks no access, so the caller has to settle first whether the account
 * may see that doctor; the list route below does so with doctorFor.
 */
export const schedulesOf = (data: Data, doctorId: number) =>
  Object.values(data.schedules).filter((schedule) => schedule.doctorId === doctorId);

/** The app sends the record back whole, derived fields and type names included. */
function update(call: Call) {
  const { details } = scheduleFor(call, call.params.id);
  const given = fields(call.body);
  // Goes through the stored keys, not the sent ones. That is how derived fields in the body, such
  // as the owner or the colour, are passed over and how no new key gets into the details.
  for (const key of Object.keys(details) as (keyof ScheduleDetails)[]) {
    const value = given[key];
    // A field that isn't sent keeps its value, whereas an explicit null is stored.
    if (value === undefined) continue;
    // Null on either side skips the comparison, because typeof null is 'object' and would refuse
    // every change between null and a string or number. Otherwise true can't be replaced by
    // 'true', for example.
    if (details[key] !== null && value !== null && typeof value !== typeof details[key]) {
      throw badRequest(`${key} has the wrong type`);
    }
    // Object.assign is used since TypeScript doesn't accept a plain assignment through a key that
    // may name fields of different types.
    Object.assign(details, { [key]: value });
  }
}

const colors = ({ data }: Call) => Object.values(data.colorSchemas);

/**
 * These handlers can call addressId although it is declared further down, because they run only on
 * a request, after the module has loaded. It turns schedule 12 into 60012. In the pricing list the
 * two clinic fields are null for a schedule without a clinic; with one, facility 3 gives the
 * address 7003.
 */
export const scheduleRoutes: Routes = {
  'GET /api/color-schemas': colors,
  'GET /api/schedules/colors': colors,

  'GET /api/schedules': (call) => {
    // The id has to parse as an integer and then pass doctorFor, whose result is what the filter
    // uses.
    const doctorId = doctorFor(call, integer(call.query.get('doctorId'), 'doctorId'));
    return schedulesOf(call.data, doctorId).map((schedule) => scheduleRecord(call.data, schedule));
  },
  'GET /api/schedules/for-booking': (call) =>
    schedulesFor(call).map(({ id, doctorId, details, ...schedule }) => ({
      id,
      globalId: `schedule-${id}`,
      userId: doctorId,
      userFullName: call.data.doctors[doctorId]?.name,
      name: details.name,
      displayName: details.displayName,
      scheduleType: schedule.medicalCenterId ? 2 : 1,
      facilityId: schedule.facilityId,
      facilityName: schedule.facilityName,
      notifyPatients: details.notifyPatients,
      notifyPatientsReview: details.notifyPatientsReview,
      patientsNotificationType: 1,
      notifyPatientsAdminBookings: details.notifyPatientsAdminBookings,
      notifyAdvanceAppointment: details.notifyAdvanceAppointment,
      suggestNextBookingOnline: false,
      isVirtual: schedule.isVirtual,
      colorSchemaId: schedule.colorSchemaId,
      channels: schedule.channels,
      readOnly: false,
      active: details.active,
      kind: 0,
      isOnlinePaymentEnabled: details.isOnlinePaymentEnabled,
      ninRequirement: 0,
      isOwner: doctorId === call.account.id,
      upfrontPaymentsMandatoryForAdminBookings: schedule.payments.upfront,
      address: details.address,
    })),
  'GET /api/schedules/tier-pricing-parameters': (call) =>
    schedulesFor(call).map(({ id, doctorId, facilityId, medicalCenterId }) => ({
      saasScheduleId: id,
      mpKelvoraDoctorId: call.data.doctors[doctorId]?.marketplaceId,
      mpKelvoraDoctorAddressId: addressId(id),
      mpKelvoraClinicFacilityId: medicalCenterId ? facilityId : null,
      mpKelvoraClinicAddressId: medicalCenterId ? 7000 + facilityId : null,
      medicalCenterId,
    })),

  'GET /api/schedules/{id}': (call) => scheduleRecord(call.data, scheduleFor(call, call.params.id)),
  'PUT /api/schedules/{id}': update,
  'PATCH /api/schedules/{id}/color/{colorSchemaId}': (call) => {
    // The colour is looked up first, so an unknown one fails before the schedule is touched. What
    // is stored is the id of the record found, not the text from the path.
    const schema = find(call.data.colorSchemas, call.params.colorSchemaId, 'Colour');
    scheduleFor(call, call.params.id).colorSchemaId = schema.id;
  },
  'GET /api/schedules/{id}/availability-boundaries': (call) =>
    scheduleFor(call, call.params.id).boundaries,
  'POST /api/schedules/{id}/availability-boundaries': (call) => {
    // Both limits are required. They are parsed before the assignment takes place, so if either is
    // refused, the old pair stays whole.
    const given = fields(call.body, 'minHoursAppointment', 'maxDaysAppointment');
    scheduleFor(call, call.params.id).boundaries = {
      minHoursAppointment: integer(given.minHoursAppointment, 'minHoursAppointment'),
      maxDaysAppointment: integer(given.maxDaysAppointment, 'maxDaysAppointment'),
    };
  },
  'DELETE /api/schedules/{id}/holidays/{holidayId}': (call) => {
    // Settles that the account may use the schedule named in the path. The holiday is then found
    // among those of all schedules, so it has to be compared with this id before it is deleted.
    const { id } = scheduleFor(call, call.params.id);
    const holiday = find(call.data.holidays, call.params.holidayId, 'Holiday');
    if (holiday.scheduleId !== id) throw badRequest('The holiday belongs to another schedule');
    delete call.data.holidays[holiday.id];
  },
};

/** The marketplace's address that a schedule serves. */
export const addressId = (scheduleId: number) => 60_000 + scheduleId;
