import type { TypedDocumentNode } from '@apollo/client';

import type { Voucher } from '@/store/appointments/editionTypes';
import { gql } from '@/store/document';
import type { Nullable } from '@/store/nullable';

/** What the patient has paid in advance for these services. */
export const GET_VOUCHERS_FOR_BOOKING = gql`
  query getVouchersForBooking($input: VouchersForBookingInput!) {
    vouchersForBooking(input: $input)
      @rest(type: "[Voucher]", path: "/api/vouchers/for-booking", method: "POST") {
      id
      voucherTypeId
      serviceId
      voucherTypeName
      sessionsLeft
      price
      expirationDate
      isPatientVoucher
      numberOfSessions
    }
  }
` as TypedDocumentNode<
  { vouchersForBooking: Voucher[] | null },
  { input: { patientId: number; serviceIds: number[] } }
>;

/**
 * The id stays outside Nullable because it becomes the value of a select in which null means no
 * room. Code that reads the other fields has to bear null: getRoomName takes a missing name as
 * empty text and a null isAvailable as busy.
 */
export interface Room extends Nullable<{ name: string; isAvailable: boolean; facilityId: number }> {
  id: number;
}

/** An edited visit doesn't make its own room busy. */
export const GET_AVAILABLE_ROOMS = gql`
  query getAvailableRooms(
    $scheduleId: Int!
    $start: String!
    $end: String!
    $appointmentId: Int
  ) {
    roomsList(scheduleId: $scheduleId, start: $start, end: $end, appointmentId: $appointmentId)
      @rest(
        type: "[Room]"
        path: "/api/rooms/availability?scheduleId={args.scheduleId}&start={args.start}&end={args.end}&eventId={args.appointmentId}"
        about: "visits schedules"
      ) {
      id
      name
      isAvailable
      facilityId
    }
  }
` as TypedDocumentNode<
  { roomsList: Room[] | null },
  { scheduleId: number; start: string; end: string; appointmentId?: number }
>;

/** Whether patients can check in by themselves. */
export const GET_CHECKIN_SETTINGS = gql`
  query getCheckInSettings {
    checkInActive
      @rest(
        type: "SettingsCheckInActive"
        path: "/api/settingCheckin/active/app"
        kind: "reference"
      ) {
      value
    }
  }
` as TypedDocumentNode<{ checkInActive: { value: boolean | null } | null }>;
