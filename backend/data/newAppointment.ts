import type { Appointment } from './types';

/** How a new appointment starts, whoever books it. */
export const newAppointment: Omit<
  Appointment,
  'id' | 'patientId' | 'scheduleId' | 'services' | 'start' | 'end' | 'createdAt'
> = {
  createdByUserId: 0,
  status: 0,
  attendance: 0,
  channel: null,
  comments: '',
  scheduledBy: 0,
  eventTypeId: 0,
  isPatientFirstTime: false,
  isPatientFirstAdminBooking: false,
  voucherId: null,
  hasIntegrationError: false,
  followUpDate: null,
  recurrence: null,
  roomId: null,
  checkInId: null,
  episodeId: null,
  noShowIsReported: false,
  onlinePaymentStatus: 0,
  noShowProtection: null,
  notifications: {
    notifyAdminBooking: true,
    notifyAdvanceAppointment: false,
    notifyCheckIn: false,
    notifyPatient: true,
    notifyPatientReview: true,
    onlinePaymentType: null,
    suggestNextBookingOnline: false,
  },
};
