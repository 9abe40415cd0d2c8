/*
 * Describes an appointment as the queries by id and by time return it. The fields match the list
 * `APPOINTMENT_FIELDS`, and a change to one calls for the same in the other. Apart from the `id`,
 * the appointment's fields are wrapped in `Nullable`, so readers have to expect null even for
 * start, end and patient.
 */
import type { ColorSchema } from '../colorSchemas/queries';
import type { Nullable } from '../nullable';

export interface PatientInsurance {
  id: number;
  name: string | null;
}

/**
 * Not interchangeable with `PatientForEdition`: what is `deleted` here is `isDeleted` there, and
 * only that one has `referenceId` and `isBlocked`.
 */
export interface AppointmentPatient
  extends Nullable<{
    insurance: PatientInsurance;
    deleted: boolean;
    firstName: string;
    lastName: string;
    phone: string;
    isDataPrivacyAccepted: boolean;
    private: boolean;
    email: string;
    dateOfBirth: string;
  }> {
  id: number;
}

export interface AppointmentSchedule
  extends Nullable<{
    channels: number[];
    name: string;
    guiColor: string;
    scheduleType: number;
    permissionLevel: number;
    patientsNotificationType: number;
    hasWaitingRoom: boolean;
    isVirtual: boolean;
    colorSchemas: ColorSchema;
    specialityId: number;
    facilityId: number;
    displayName: string;
    active: boolean;
    doctorName: string;
  }> {
  id: number;
}

/**
 * Has no `id`, and its name is `serviceName`, so it can't stand in for a `ServiceForEdition`.
 */
export type AppointmentService = Nullable<{
  serviceName: string;
  /** In minutes. */
  duration: number;
  isDefault: boolean;
}>;

/** The prepaid sessions that the visit counts among. */
export type AppointmentVoucher = Nullable<{
  voucherTypeName: string;
  /** The sessions used so far. */
  totalBookings: number;
  /**
   * With 10 here and `totalBookings` at 3, 7 sessions are left.
   */
  voucherTypeNumberOfSessions: number;
}>;

/** Status, attendance, payment and channel codes are those of the core's appointment tables. */
export interface Appointment
  extends Nullable<{
    doctorComments: string;
    scheduleId: number;
    scheduleAddress: string;
    serviceId: number;
    patientId: number;
    price: number;
    notifyPatient: boolean;
    notifyAdminBooking: boolean;
    notifyAdvanceAppointment: boolean;
    notifyPatientReview: boolean;
    createdAt: string;
    recurrentSettings: { id: number };
    messages: unknown;
    episode: { id: number };
    channel: number;
    patient: AppointmentPatient;
    isPatientFirstTime: boolean;
    delete: boolean;
    isAdvanced: boolean;
    checkinId: number;
    checkinStartTime: string;
    status: number;
    eventType: number;
    eventTypeId: number;
    attendance: number;
    recurrentSettingsId: number;
    noShowIsReported: boolean;
    scheduledBy: number;
    duration: number;
    onlinePaymentType: number;
    /**
     * A boolean in `AppointmentForEdition`, but `unknown` here, so it has to be narrowed first.
     */
    noShowProtection: unknown;
    onlinePaymentStatus: number;
    service: { id: number; name: string | null };
    schedule: AppointmentSchedule;
    start: string;
    end: string;
    comments: string;
    patientArrivalTime: string;
    roomName: string;
    roomId: number;
    /**
     * Partial, unlike the schedule's scheme, whose fields the query names one by one.
     */
    roomColorSchemas: Partial<ColorSchema>;
    voucher: AppointmentVoucher;
    eventServices: AppointmentService[];
  }> {
  id: number;
}

/** An appointment among those that overlap a time. */
export interface OverlappingAppointment extends Appointment {
  /**
   * Only the overlap query asks for this and `appointmentType`.
   */
  guiColor: string | null;
  /** "nodisplay" is hidden. */
  appointmentType: string | null;
}
