/*
 * Reads schedules in several shapes, each with the fields that one use needs, and passes on the
 * queries of days, local state and settings, so that importers can take them all from here. Every
 * document is cast to its result type, which the compiler doesn't check against the selection: a
 * field added to one must be added to the other by hand. The tags differ too. The list for booking
 * is about both "schedules" and "payments", the marketplace places have no about, and the settings
 * list and the single schedule aren't marked as reference data.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { COLOR_SCHEMA_FIELDS } from '../colorSchemas/queries';
import { gql } from '../document';
import type {
  Schedule,
  ScheduleDetails,
  ScheduleForBooking,
  ScheduleListItem,
  SchedulePlaces,
} from './types';

export * from './dayQueries';
export * from './localQueries';
export * from './settingQueries';

/** The acting doctor's schedules, as the calendar draws them. */
export const GET_SCHEDULES = gql`
  query getSchedules($doctorId: Int!) {
    schedules(doctorId: $doctorId)
      @rest(
        type: "[Schedule]"
        path: "/api/schedules?byType=0&doctorId={args.doctorId}"
        kind: "reference"
        about: "schedules"
      ) {
      id
      medicalCenterId
      name
      displayName
      address
      guiColor
      isVirtual
      facilityId
      facilityName
      userId
      notifyAdvanceAppointment
      notifyPatients
      notifyPatientsAdminBookings
      notifyPatientsOnlineBooking
      notifyPatientsReview
      medicalCenterName
      centreWithMultipleFacilities
      defaultSlotDuration
      hasWaitingRoom
      owner
      patientsNotificationType
      permissionLevel
      scheduleType
      specialityName
      colorSchemas @type(name: "ScheduleColorSchema") {
        ${COLOR_SCHEMA_FIELDS}
      }
      serviceSchedules @type(name: "[ScheduleServiceSummary]") {
        kelvoraServiceDictionaryId
        duration
        isDefault
        serviceId
        serviceName
      }
    }
  }
` as TypedDocumentNode<{ schedules: Schedule[] | null }, { doctorId: number }>;

/** The same schedules as their settings list them. */
export const GET_SCHEDULES_LIST = gql`
  query getSchedulesOnlyList($doctorId: Int!) {
    getSchedulesOnlyList(doctorId: $doctorId)
      @rest(type: "[Schedule]", path: "/api/schedules?byType=0&{args}", about: "schedules") {
      id
      active
      medicalCenterId
      name
      displayName
      address
      guiColor
      isVirtual
      facilityId
      facilityName
      channels
      userId
      notifyAdvanceAppointment
      notifyPatients
      notifyPatientsAdminBookings
      notifyPatientsOnlineBooking
      notifyPatientsReview
      colorSchemas @type(name: "ScheduleColorSchema") {
        id
        baseColor
      }
    }
  }
` as TypedDocumentNode<{ getSchedulesOnlyList: ScheduleListItem[] | null }, { doctorId: number }>;

/**
 * The full record of one schedule, and the one to read before UPDATE_SCHEDULE, whose input has
 * this same type and goes to the same path: schedule 7 is read from and put back to
 * /api/schedules/7. A field dropped from this selection would therefore be absent from what is
 * sent back. The query of the current week reads that path too, but with fewer fields, so its
 * result can't stand in for this one. Insurances are selected whole and typed unknown, and the
 * colour has isVirtual besides the shared fields.
 */
export const GET_SCHEDULE = gql`
  query getSchedule($scheduleId: Int!) {
    getSchedule(scheduleId: $scheduleId)
      @rest(type: "Schedule", path: "/api/schedules/{args.scheduleId}", about: "schedules") {
      id
      active
      medicalCenterId
      name
      displayName
      address
      isVirtual
      facilityId
      channels
      userId
      notifyAdvanceAppointment
      cityId
      cityName
      provinceId
      provinceName
      postalCode
      phone
      email
      doctorId
      isOnlinePaymentEnabled
      medicalCenterName
      canActivate
      isSubscriptionActive
      showCanActivateContactSupportMessage
      insurances
      colorSchemas @type(name: "ScheduleColorSchema") {
        ${COLOR_SCHEMA_FIELDS}
        isVirtual
      }
    }
  }
` as TypedDocumentNode<{ getSchedule: ScheduleDetails | null }, { scheduleId: number }>;

/** The schedules in which the user may book. */
export const GET_SCHEDULES_FOR_BOOKING = gql`
  query getSchedulesForBooking {
    schedulesForBooking
      @rest(
        type: "[ScheduleForBooking]"
        path: "/api/schedules/for-booking"
        kind: "reference"
        about: "schedules payments"
      ) {
      id
      globalId
      userId
      userFullName
      name
      displayName
      scheduleType
      facilityId
      facilityName
      notifyPatients
      notifyPatientsReview
      patientsNotificationType
      notifyPatientsAdminBookings
      notifyAdvanceAppointment
      suggestNextBookingOnline
      isVirtual
      colorSchemaId
      channels
      readOnly
      active
      kind
      isOnlinePaymentEnabled
      ninRequirement
      isOwner
      upfrontPaymentsMandatoryForAdminBookings
      address
    }
  }
` as TypedDocumentNode<{ schedulesForBooking: ScheduleForBooking[] | null }>;

/** Which marketplace address each schedule stands for. */
export const GET_ADDITIONAL_INFO_SCHEDULES = gql`
  query getAdditionalInfoSchedules {
    getAdditionalInfoSchedules
      @rest(type: "[Schedule]", path: "/api/schedules/tier-pricing-parameters", kind: "reference") {
      saasScheduleId
      mpKelvoraDoctorId
      mpKelvoraDoctorAddressId
      mpKelvoraClinicFacilityId
      mpKelvoraClinicAddressId
      medicalCenterId
    }
  }
` as TypedDocumentNode<{ getAdditionalInfoSchedules: SchedulePlaces[] | null }>;
