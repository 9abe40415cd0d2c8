/*
 * Reads appointments: one by its id, those that overlap a time, and whether an appointment has
 * advanceable events. The first two share one list of fields, so a field added there is asked for
 * by both and belongs in the `Appointment` type; the overlap query adds two of its own. The
 * overlaps and the advanceable check are marked "uncached", the appointment by id is not. `about`
 * names the kinds of data an answer rests on, in the same words that mutations use in `changes`.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { COLOR_SCHEMA_FIELDS } from '../colorSchemas/queries';
import { gql } from '../document';
import type { Appointment, OverlappingAppointment } from './types';

export { GET_APPOINTMENT_FOR_EDITION } from './editionQuery';

/** `as const` lets the compiler read it, to compare it with its type. */
const APPOINTMENT_FIELDS = `
  id
  doctorComments
  scheduleId
  scheduleAddress
  serviceId
  patientId
  price
  notifyPatient
  notifyAdminBooking
  notifyAdvanceAppointment
  notifyPatientReview
  createdAt
  recurrentSettings
  messages
  episode
  channel
  patient @type(name: "Patient") {
    insurance @type(name: "PatientInsurance") {
      id
      name
    }
    id
    deleted
    firstName
    lastName
    phone
    isDataPrivacyAccepted
    private
    email
    dateOfBirth
  }
  isPatientFirstTime
  delete
  isAdvanced
  checkinId
  checkinStartTime
  status
  eventType
  eventTypeId
  attendance
  recurrentSettingsId
  noShowIsReported
  scheduledBy
  duration
  onlinePaymentType
  noShowProtection
  onlinePaymentStatus
  service @type(name: "Service") {
    id
    name
  }
  schedule @type(name: "AppointmentSchedule") {
    id
    channels
    name
    guiColor
    scheduleType
    permissionLevel
    patientsNotificationType
    hasWaitingRoom
    isVirtual
    colorSchemas @type(name: "ScheduleColorSchema") {
      ${COLOR_SCHEMA_FIELDS}
    }
    specialityId
    facilityId
    displayName
    active
    doctorName
  }
  start
  end
  comments
  patientArrivalTime
  roomName
  roomId
  roomColorSchemas
  voucher
  eventServices
` as const;

/**
 * The answer contains the patient and the episode besides the visit, which is why `about` has
 * three words. A mutation marked "episodes", such as the one for the recorder's address, touches
 * it just as a cancellation marked "visits" does.
 */
export const GET_APPOINTMENT_BY_ID = gql`
  query getAppointment($id: Int!) {
    getAppointment(id: $id)
      @rest(
        type: "Appointment"
        path: "/api/appointments/{args.id}"
        about: "visits patients episodes"
      ) {
      ${APPOINTMENT_FIELDS}
    }
  }
` as TypedDocumentNode<{ getAppointment: Appointment | null }, { id: number }>;

/** What else stands in a schedule or with its owner at that time; both times "YYYY-MM-DDTHH:mm". */
export const GET_APPOINTMENTS_FOR_DATE_TIME = gql`
  query getAppointmentByDateTime(
    $start: String!
    $end: String!
    $scheduleId: Int!
    $scheduleOwnerId: Int!
  ) {
    getAppointmentByDateTime(
      start: $start
      end: $end
      scheduleId: $scheduleId
      userId: $scheduleOwnerId
    )
      @rest(
        type: "AppointmentEvents"
        path: "/api/schedules-overlaps?{args}"
        kind: "uncached"
        about: "visits"
      ) {
      events @type(name: "[Appointment]") {
        ${APPOINTMENT_FIELDS}
        guiColor
        appointmentType
      }
    }
  }
` as TypedDocumentNode<
  { getAppointmentByDateTime: { events: OverlappingAppointment[] | null } | null },
  { start: string; end: string; scheduleId: number; scheduleOwnerId: number }
>;

/**
 * The server's bare value is kept under `id`, like the unread count, and the alias gives it a
 * name: `true` arrives as `hasAdvanceableEvents.hasAdvanceableEvents`. Both levels can be null, so
 * a caller has to check each.
 */
export const HAS_ADVANCEABLE_EVENTS = gql`
  query hasAdvanceableEvents($appointmentId: Int!) {
    hasAdvanceableEvents(appointmentId: $appointmentId)
      @rest(
        type: "HasAdvanceableEvents"
        path: "/api/advanceappointment/hasadvanceableevents/{args.appointmentId}"
        kind: "uncached"
        about: "visits"
      ) {
      hasAdvanceableEvents: id
    }
  }
` as TypedDocumentNode<
  { hasAdvanceableEvents: { hasAdvanceableEvents: boolean | null } | null },
  { appointmentId: number }
>;
