/*
 * Documents that read a patient's visits: a page of them, the next one, and the details of a
 * single booked one. They differ in what they depend on: the page and the details name `visits
 * episodes` in `about`, the next visit names `visits` alone.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { PatientListPage } from './types';
import type { BookedVisit, NextVisit, PatientVisit, PatientVisitsVariables } from './visitTypes';

/**
 * Plain text rather than a GraphQL fragment: it is put into the document before parsing, so it has
 * to be valid inside a selection.
 */
const VISIT_FIELDS = `
  id
  startDateTime
  endDateTime
  comments
  type
  status
  doctorComments
  attendance
  title
  patientArrivalTime
  statusFlags
  patientId
  doctorFullName
  checkinId
  checkinStartTime
  scheduleId
  scheduleName
  serviceId
  serviceName
  facilityId
  facilityName
  invoicingEnabled
  invoices
`;

const BOOKED_VISIT_FIELDS = `
  appoinmentAddress
  confirmationUrl
  doctorName
  doctorUrl
  id
  startDateTime
`;

/**
 * The patient goes into the path and the rest of the request into `extraArgs`, after the question
 * mark. Visits bring their episode along, which is why a change to episodes concerns this answer
 * too.
 */
export const GET_PATIENT_VISITS = gql`
  query getPatientVisits($patientId: Int!, $extraArgs: JSON) {
    patientVisits(patientId: $patientId, extraArgs: $extraArgs)
      @rest(
        type: "PatientVisitResponse"
        path: "/api/v2.0/patients/{args.patientId}/events?{args.extraArgs}"
        about: "visits episodes"
      ) {
      pageNumber
      pageSize
      total
      lastPage
      firstPage
      pagesAmount
      page @type(name: "[PatientVisit]") {
        ${VISIT_FIELDS}
        isEventWithVoucher
        voucherId
        episode @type(name: "PatientEpisode") {
          id
          date
        }
      }
    }
  }
` as TypedDocumentNode<
  { patientVisits: PatientListPage<PatientVisit> | null },
  PatientVisitsVariables
>;

/**
 * A patient may have no coming visit, so the request is marked `nullable` and callers must expect
 * null. The path takes the patient's id, while the `id` in the answer is the visit's.
 */
export const GET_PATIENT_EVENT_FUTURE = gql`
  query getPatientEventFuture($id: Int!) {
    patientEventFuture(id: $id)
      @rest(
        type: "PatientEventFuture"
        path: "/api/patients/{args.id}/events/nextfuture"
        nullable: true
        about: "visits"
      ) {
      checkinId
      checkinStartTime
      comments
      doctorId
      doctorName
      duration
      endDateTime
      facilityName
      id
      invoices
      price
      scheduleGuiColor
      scheduleId
      scheduleName
      serviceId
      serviceName
      specialityId
      specialityName
      startDateTime
    }
  }
` as TypedDocumentNode<{ patientEventFuture: NextVisit | null }, { id: number }>;

/** What a reminder tells the patient of a booked visit. */
export const GET_PATIENT_APPOINTMENT_DETAILS_NOUTM = gql`
  query getPatientAppointmentDetails($id: Int!, $eventId: Int!) {
    getPatientAppointmentDetails(id: $id, eventId: $eventId)
      @rest(
        type: "PatientListResponse"
        path: "/api/patients/{args.id}/events/{args.eventId}"
        about: "visits episodes"
      ) {
      ${BOOKED_VISIT_FIELDS}
      serviceName
    }
  }
` as TypedDocumentNode<
  { getPatientAppointmentDetails: (BookedVisit & { serviceName: string | null }) | null },
  { id: number; eventId: number }
>;
