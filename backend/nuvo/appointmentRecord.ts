/*
 * Builds the two views of a visit that the appointment routes return: a flat record for display
 * and a nested one for the edit form. Both look up the patient, schedule, doctor, services and
 * voucher by id at the moment of the call and store nothing. The looked-up records may be absent,
 * so the lookups tolerate gaps and the visit can still be shown. What a caller may do with the
 * visit is told by the edit view alone, as a set of flags.
 */
import { minutesBetween, nowIn } from '../data/time';
import type { Appointment, Data } from '../data/types';
import type { Call } from '../http/call';
import { CANCELLED, serviceNames } from './events';
import { fullName, patientSummary, visitsOf } from './patientRecord';
import { scheduleRecord } from './schedules';
import { voucherRecord } from './vouchers';

/**
 * Adds the prices kept on the visit, not the current ones of the services, so a later change of
 * price does not alter it. No services give 0.
 */
export const priceOf = ({ services }: Appointment) =>
  services.reduce((sum, { price }) => sum + price, 0);

export function appointmentRecord(data: Data, visit: Appointment) {
  const { notifications, recurrence, services, checkInId } = visit;
  const patient = data.patients[visit.patientId];
  const schedule = data.schedules[visit.scheduleId];
  // The 0 stands for no id, here and in the like lookups below; it works as long as no record is
  // stored under 0.
  const doctor = data.doctors[schedule?.doctorId ?? 0];
  // The first service stands for the visit where a single one is asked for: its id becomes
  // serviceId, and it alone is marked as default. The name in service covers the visit as a whole.
  // Fields taken from an absent schedule or doctor come out undefined, while the check-in time
  // falls back to null and the room name to an empty string. The duration is measured from start
  // to end, not summed from the services.
  return {
    id: visit.id,
    doctorComments: '',
    scheduleId: visit.scheduleId,
    scheduleAddress: schedule?.details.address,
    serviceId: services[0]?.id ?? null,
    patientId: visit.patientId,
    price: priceOf(visit),
    notifyPatient: notifications.notifyPatient,
    notifyAdminBooking: notifications.notifyAdminBooking,
    notifyAdvanceAppointment: notifications.notifyAdvanceAppointment,
    notifyPatientReview: notifications.notifyPatientReview,
    createdAt: visit.createdAt,
    recurrentSettings: recurrence,
    messages: [],
    episode: visit.episodeId ? { id: visit.episodeId } : null,
    channel: visit.channel,
    guiColor: data.colorSchemas[schedule?.colorSchemaId ?? 0]?.baseColor,
    colorSchemaId: schedule?.colorSchemaId,
    patient: patient && { ...patientSummary(data, patient), deleted: patient.deleted },
    isPatientFirstTime: visit.isPatientFirstTime,
    delete: false,
    isAdvanced: false,
    checkinId: checkInId,
    checkinStartTime: data.checkIns[checkInId ?? 0]?.startDateTime ?? null,
    status: visit.status,
    eventType: visit.eventTypeId,
    eventTypeId: visit.eventTypeId,
    attendance: visit.attendance,
    recurrentSettingsId: recurrence?.id ?? null,
    noShowIsReported: visit.noShowIsReported,
    scheduledBy: visit.scheduledBy,
    duration: minutesBetween(visit.start, visit.end),
    onlinePaymentType: notifications.onlinePaymentType,
    noShowProtection: visit.noShowProtection,
    onlinePaymentStatus: visit.onlinePaymentStatus,
    service: { id: services[0]?.id ?? null, name: serviceNames(data, visit) },
    schedule: schedule && {
      ...scheduleRecord(data, schedule),
      specialityId: doctor?.specialityId,
      doctorName: doctor?.name,
    },
    start: visit.start,
    end: visit.end,
    comments: visit.comments,
    patientArrivalTime: null,
    roomName: data.rooms[visit.roomId ?? 0]?.name ?? '',
    roomId: visit.roomId,
    roomColorSchemas: null,
    voucher: voucherRecord(data, data.vouchers[visit.voucherId ?? 0]),
    eventServices: services.map(({ id, duration }, index) => ({
      serviceName: data.services[id]?.name,
      duration,
      isDefault: index === 0,
    })),
  };
}

/**
 * Takes the call and not just the data, because counting the patient's missed visits goes through
 * visitsOf.
 */
export function editionRecord(call: Call, visit: Appointment) {
  const { data } = call;
  const patient = data.patients[visit.patientId];
  const schedule = data.schedules[visit.scheduleId];
  const doctor = data.doctors[schedule?.doctorId ?? 0];
  const isCancelled = CANCELLED.includes(visit.status);
  // Either an email or a phone will do; empty strings do not count. It also decides whether a
  // message can be sent.
  const hasContact = Boolean(patient?.email || patient?.phone);
  // The same value goes out twice below, on the visit and inside the patient; without a patient it
  // is null.
  const insurance = patient ? patientSummary(data, patient).insurance : null;
  const voucher = voucherRecord(data, data.vouchers[visit.voucherId ?? 0]);
  // Cancelling a visit turns off editing, cancelling and asking for a check-in, but not messages
  // or the creation of an episode. A check-in can be asked for only while the start still lies
  // ahead; a visit that starts right now is too late. For each service, a missing insuranceId is
  // first made null, so both missing and null count as self-payer. hasVoucher marks the services
  // whose id is that of the voucher, and is false throughout when there is no voucher. Attendance
  // 2 is what counts as a no-show.
  return {
    id: visit.id,
    startDateTime: visit.start,
    status: visit.status,
    scheduledBy: visit.scheduledBy,
    attendance: visit.attendance,
    roomId: visit.roomId,
    communicationChannelId: visit.channel,
    comments: visit.comments,
    createdByUserId: visit.createdByUserId,
    onlinePaymentStatus: visit.onlinePaymentStatus,
    isBookedViaSecretaryAi: false,
    insurance,
    patient: patient && {
      insurance,
      id: patient.id,
      firstName: patient.firstName,
      lastName: patient.lastName,
      fullName: fullName(patient),
      referenceId: patient.referenceId,
      phone: patient.phone,
      email: patient.email,
      hasContactInformation: hasContact,
      isBlocked: patient.blocked,
      isDeleted: patient.deleted,
      numberOfNoShows: visitsOf(call, patient.id).filter(({ attendance }) => attendance === 2)
        .length,
      dateOfBirth: patient.dateOfBirth,
    },
    recurrentSettings: visit.recurrence,
    paymentMethod: null,
    schedule: { id: visit.scheduleId, owner: { fullName: doctor?.name } },
    voucher,
    actions: {
      canEdit: !isCancelled,
      canEditSchedule: !isCancelled,
      canEditServices: !isCancelled,
      canEditVoucher: !isCancelled,
      canEditPaymentStatus: false,
      canCancel: !isCancelled,
      canDelete: false,
      canReactivate: false,
      canCreateEhrEpisode: true,
      canInvoicePatient: false,
      canSendMessage: hasContact,
      canEditMessageTemplates: true,
      canRequestCheckIn: !isCancelled && visit.start > nowIn(data),
    },
    labels: { isFromPatient: visit.scheduledBy !== 0, isFirstVisit: visit.isPatientFirstTime },
    videoConsultation: null,
    checkIn: visit.checkInId ? { id: visit.checkInId, sent: true } : null,
    invoices: [],
    services: visit.services.map(({ id, duration, price, insuranceId = null }) => ({
      id,
      name: data.services[id]?.name,
      duration,
      price,
      insuranceId,
      hasVoucher: voucher?.serviceId === id,
      selfPayer: insuranceId === null,
    })),
    noShowProtection: visit.noShowProtection,
    cancellationSettings: null,
    notifications: visit.notifications,
  };
}
