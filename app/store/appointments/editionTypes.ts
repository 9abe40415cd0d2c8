/*
 * Describes the appointment that `GET_APPOINTMENT_FOR_EDITION` loads and, through the request
 * types built on it, what the form sends back. The patient, services, voucher, series and
 * permissions are parts of that one record. The main records keep their `id` outside `Nullable`,
 * so it can be used without a check, while their other fields can be null.
 */
import type { Nullable } from '../nullable';
import type { PatientInsurance } from './types';

export interface PatientForEdition
  extends Nullable<{
    insurance: PatientInsurance;
    firstName: string;
    lastName: string;
    referenceId: string;
    phone: string;
    email: string;
    hasContactInformation: boolean;
    isBlocked: boolean;
    isDeleted: boolean;
    numberOfNoShows: number;
    dateOfBirth: string;
  }> {
  id: number;
}

/**
 * `BookedService` makes all of this optional and then demands `id` and `duration` again.
 */
export interface ServiceForEdition
  extends Nullable<{
    name: string;
    duration: number;
    price: number;
    insuranceId: number;
    hasVoucher: boolean;
    selfPayer: boolean;
  }> {
  id: number;
}

/** A prepaid number of sessions of one service. */
export interface Voucher
  extends Nullable<{
    voucherTypeId: number;
    serviceId: number;
    voucherTypeName: string;
    sessionsLeft: number;
    numberOfSessions: number;
    price: number;
    expirationDate: string;
    isPatientVoucher: boolean;
  }> {
  id: number;
}

/**
 * `repeatSettings` means nothing without `recurrentType`: Monday and Wednesday weekly give 2 + 8 =
 * 10, while in a monthly series it is just 1 or 2.
 */
export type RecurrentSettings = Nullable<{
  interval: number;
  /** 2 weekly, 3 monthly. */
  recurrentType: number;
  /** Weekly the days, Sunday 1, Monday 2 to Saturday 64 added up; monthly 1 by week, 2 by date. */
  repeatSettings: number;
  endAfter: number;
  endOn: string;
  onConflict: number;
}>;

/** What the current user may do with the appointment. */
export type AppointmentActions = Nullable<{
  canEdit: boolean;
  canEditSchedule: boolean;
  canEditServices: boolean;
  canEditVoucher: boolean;
  canEditPaymentStatus: boolean;
  canCancel: boolean;
  canDelete: boolean;
  canReactivate: boolean;
  canCreateEhrEpisode: boolean;
  canInvoicePatient: boolean;
  canSendMessage: boolean;
  canEditMessageTemplates: boolean;
  canRequestCheckIn: boolean;
}>;

export type AppointmentNotifications = Nullable<{
  notifyAdminBooking: boolean;
  notifyAdvanceAppointment: boolean;
  notifyCheckIn: boolean;
  notifyPatient: boolean;
  notifyPatientReview: boolean;
  onlinePaymentType: number;
  suggestNextBookingOnline: boolean;
}>;

/** An appointment as its form edits it. */
export interface AppointmentForEdition
  extends Nullable<{
    startDateTime: string;
    status: number;
    scheduledBy: number;
    attendance: number;
    roomId: number;
    communicationChannelId: number;
    comments: string;
    createdByUserId: number;
    onlinePaymentStatus: number;
    isBookedViaSecretaryAi: boolean;
    insurance: PatientInsurance;
    patient: PatientForEdition;
    recurrentSettings: RecurrentSettings;
    paymentMethod: number;
    schedule: { id: number; owner: { fullName: string | null } | null };
    /**
     * The query takes this whole, without naming fields, as it does `insurance` above. `patient`
     * and `services` name theirs, so a field added to those types has to be added to the query
     * too.
     */
    voucher: Voucher;
    actions: AppointmentActions;
    labels: Nullable<{ isFromPatient: boolean; isFirstVisit: boolean }>;
    /**
     * Left `unknown`, so code has to narrow it before use.
     */
    videoConsultation: unknown;
    checkIn: Nullable<{ id: number; sent: boolean }>;
    invoices: unknown;
    services: ServiceForEdition[];
    noShowProtection: boolean;
    cancellationSettings: unknown;
    notifications: AppointmentNotifications;
  }> {
  id: number;
}
