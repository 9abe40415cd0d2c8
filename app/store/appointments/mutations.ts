/*
 * Sends the changes a user makes to an appointment. All five are marked as changing "visits", the
 * word that the appointment queries carry in `about`. Attendance and confirmation ask back the
 * field they change together with the `id`, creation and update only the `id`, and cancellation
 * nothing.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { AppointmentRequest } from './requestTypes';

/** The date is the start of the appointment. */
export const UPDATE_ATTENDANCE = gql`
  mutation updateAttendance($appointmentId: Int!, $attendanceStatus: Int!, $date: String!) {
    updateAttendance(
      appointmentId: $appointmentId
      attendanceStatus: $attendanceStatus
      date: $date
      input: {}
    )
      @rest(
        type: "Appointment"
        path: "/api/appointments/{args.appointmentId}/attendance/{args.attendanceStatus}?date={args.date}"
        method: "PATCH"
        changes: "visits"
      ) {
      id
      attendance
    }
  }
` as TypedDocumentNode<
  { updateAttendance: { id: number; attendance: number | null } | null },
  { appointmentId: number; attendanceStatus: number; date: string }
>;

/**
 * The path says everything, so `input` is an empty object.
 */
export const CONFIRM_MANUALLY = gql`
  mutation confirmManually($appointmentId: Int!) {
    confirmManually(appointmentId: $appointmentId, input: {})
      @rest(
        type: "Appointment"
        path: "/api/appointments/{args.appointmentId}/manuallyconfirm"
        method: "PATCH"
        changes: "visits"
      ) {
      id
      status
    }
  }
` as TypedDocumentNode<
  { confirmManually: { id: number; status: number | null } | null },
  { appointmentId: number }
>;

/**
 * `notifyPatient` and `recurrentMode` go into the address as text, which is how the document
 * declares them: true and 1 give `notifyPatient=true&recurrentOperationMode=1`.
 */
interface CancelVariables {
  appointmentId: number;
  notifyPatient: boolean;
  recurrentMode?: number;
  /**
   * The literal type lets no `reason` but 0 through the compiler.
   */
  input: { reason: 0; sendAdvanceAppointment: boolean };
}

/** The mode: 0 cancels this appointment, 1 the following ones too. */
export const CANCEL_APPOINTMENT = gql`
  mutation cancelAppointment(
    $appointmentId: Int!
    $notifyPatient: String!
    $recurrentMode: String
    $input: appointmentCancelRequest
  ) {
    cancelAppointment(
      appointmentId: $appointmentId
      notifyPatient: $notifyPatient
      recurrentMode: $recurrentMode
      input: $input
    )
      @rest(
        type: "AppointmentCancelRequest"
        path: "/api/appointments/{args.appointmentId}/cancel?notifyPatient={args.notifyPatient}&recurrentOperationMode={args.recurrentMode}"
        method: "PATCH"
        changes: "visits"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, CancelVariables>;

/**
 * Only the new `id` comes back; the rest of the record has to be queried with it.
 */
export const CREATE_APPOINTMENT = gql`
  mutation createAppointment($input: appointmentRequest!) {
    appointment(input: $input)
      @rest(type: "Appointment", path: "/api/V3/appointments", method: "POST", changes: "visits") {
      id
    }
  }
` as TypedDocumentNode<{ appointment: { id: number } | null }, { input: AppointmentRequest }>;

/**
 * The answer stands under `appointment`, as for a creation, so both can be read alike. The body is
 * a full `AppointmentRequest`, which can include what was loaded for the edit, so stale values in
 * it would be sent as well.
 */
export const UPDATE_APPOINTMENT = gql`
  mutation updateAppointment($appointmentId: Int!, $input: appointmentRequest!) {
    appointment(appointmentId: $appointmentId, input: $input)
      @rest(
        type: "Appointment"
        path: "/api/V3/appointments/{args.appointmentId}"
        method: "PUT"
        changes: "visits"
      ) {
      id
    }
  }
` as TypedDocumentNode<
  { appointment: { id: number } | null },
  { appointmentId: number; input: AppointmentRequest }
>;
