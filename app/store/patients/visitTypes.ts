/*
 * Types for three shapes of a visit, and for the variables with which one patient's visits are
 * asked for by the page. In each shape `id` is declared outside `Nullable` and stays a plain
 * number, so a visit can be identified by it, while the other fields go through that wrapper.
 */
import type { Nullable } from '../nullable';

export interface PatientVisit
  extends Nullable<{
    startDateTime: string;
    endDateTime: string;
    comments: string;
    type: number;
    status: number;
    doctorComments: string;
    attendance: number;
    title: string;
    patientArrivalTime: string;
    statusFlags: unknown;
    patientId: number;
    doctorFullName: string;
    checkinId: number;
    checkinStartTime: string;
    isEventWithVoucher: boolean;
    voucherId: number;
    scheduleId: number;
    scheduleName: string;
    serviceId: number;
    serviceName: string;
    facilityId: number;
    facilityName: string;
    invoicingEnabled: boolean;
    invoices: unknown;
    /**
     * `noteEpisodeOfVisit` replaces this field in the cached `PatientVisit`. After `deleteEpisode`
     * it is null there, without the visit being asked for again.
     */
    episode: { id: number; date: string | null };
  }> {
  id: number;
}

/**
 * The patient stands apart from the paging and the filters. `page` and `pageSize` must be given;
 * the other members may be left out.
 */
export type PatientVisitsVariables = {
  patientId: number;
  extraArgs: {
    page: number;
    pageSize: number;
    newerThan?: string;
    olderThan?: string;
    notCanceled?: boolean;
    orderingDirection?: 'asc' | 'desc';
  };
};

export interface NextVisit
  extends Nullable<{
    checkinId: number;
    checkinStartTime: string;
    comments: string;
    doctorId: number;
    doctorName: string;
    duration: number;
    endDateTime: string;
    facilityName: string;
    invoices: unknown;
    price: number;
    scheduleGuiColor: string;
    scheduleId: number;
    scheduleName: string;
    serviceId: number;
    serviceName: string;
    specialityId: number;
    specialityName: string;
    startDateTime: string;
  }> {
  id: number;
}

export interface BookedVisit
  extends Nullable<{
    appoinmentAddress: string;
    confirmationUrl: string;
    doctorName: string;
    doctorUrl: string;
    startDateTime: string;
  }> {
  id: number;
}
