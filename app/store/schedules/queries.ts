import { gql, type TypedDocumentNode } from '@apollo/client';

import type { Schedule } from './types';

export const GET_SCHEDULES = gql`
  query getSchedules($doctorId: Int!) {
    schedules(doctorId: $doctorId)
      @rest(type: "Schedule", path: "/api/schedules?byType=0&doctorId={args.doctorId}") {
      id
      medicalCenterId
      medicalCenterName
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
      centreWithMultipleFacilities
      defaultSlotDuration
      hasWaitingRoom
      owner
      patientsNotificationType
      permissionLevel
      scheduleType
      serviceSchedules
      specialityName
      colorSchemas @type(name: "Schema") {
        id
        baseColor
        textColor
        eventColor
        iconColor
        backgroundColor
        hoverEventColor
        name
      }
    }
  }
` as TypedDocumentNode<{ schedules: Schedule[] | null }, { doctorId: number }>;
