import type { Data, Schedule } from '../data/types';
import { integer } from '../http/checks';
import type { Routes } from '../http/router';
import { doctorFor } from './access';

/** The record that both the list and the details give; each reader selects its part. */
export function scheduleRecord(data: Data, schedule: Schedule) {
  const { doctorId, slotDuration, serviceIds, colorSchemaId, week: _, more, ...rest } = schedule;
  const colors = data.colorSchemas[colorSchemaId];
  const doctor = data.doctors[doctorId];
  return {
    ...rest,
    active: true,
    userId: doctorId,
    doctorId,
    guiColor: colors?.baseColor,
    colorSchemas: colors && { ...colors, isVirtual: schedule.isVirtual },
    notifyAdvanceAppointment: true,
    notifyPatients: true,
    notifyPatientsAdminBookings: true,
    notifyPatientsOnlineBooking: true,
    notifyPatientsReview: true,
    centreWithMultipleFacilities: false,
    defaultSlotDuration: slotDuration,
    hasWaitingRoom: !schedule.isVirtual,
    owner: { id: doctorId, fullName: doctor?.name },
    patientsNotificationType: 1,
    permissionLevel: 3,
    scheduleType: schedule.medicalCenterId ? 2 : 1,
    serviceSchedules: serviceIds.map((id, index) => ({
      kelvoraServiceDictionaryId: 3000 + id,
      duration: data.services[id]?.duration,
      isDefault: index === 0,
      serviceId: id,
      serviceName: data.services[id]?.name,
    })),
    specialityName: doctor?.specialityName,
    cityId: schedule.cityName ? 28079 : null,
    provinceId: schedule.provinceName ? 28 : null,
    email: doctor?.email,
    isOnlinePaymentEnabled: schedule.isVirtual,
    canActivate: true,
    isSubscriptionActive: true,
    showCanActivateContactSupportMessage: false,
    insurances: [],
    ...more,
  };
}

export const schedulesOf = (data: Data, doctorId: number) =>
  Object.values(data.schedules).filter((schedule) => schedule.doctorId === doctorId);

export const scheduleRoutes: Routes = {
  'GET /api/schedules': (call) => {
    const doctorId = doctorFor(call, integer(call.query.get('doctorId'), 'doctorId'));
    return schedulesOf(call.data, doctorId).map((schedule) => scheduleRecord(call.data, schedule));
  },
  'GET /api/color-schemas': ({ data }) => Object.values(data.colorSchemas),
};
