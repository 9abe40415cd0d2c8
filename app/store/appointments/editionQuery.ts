import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { AppointmentForEdition } from './editionTypes';

/** An edit sends all of it back: what the device has kept could undo a colleague's change. */
export const GET_APPOINTMENT_FOR_EDITION = gql`
  query getAppointmentForEdition($id: Int!) {
    AppointmentForEdition(id: $id)
      @rest(
        type: "AppointmentForEdition"
        path: "/api/appointments/{args.id}/for-edition"
        kind: "uncached"
        about: "visits"
      ) {
      id
      startDateTime
      status
      scheduledBy
      attendance
      roomId
      communicationChannelId
      comments
      createdByUserId
      onlinePaymentStatus
      isBookedViaSecretaryAi
      insurance
      patient @type(name: "PatientForEdition") {
        insurance @type(name: "PatientInsurance") {
          id
          name
        }
        id
        firstName
        lastName
        referenceId
        phone
        email
        hasContactInformation
        isBlocked
        isDeleted
        numberOfNoShows
        dateOfBirth
      }
      recurrentSettings {
        interval
        recurrentType
        repeatSettings
        endAfter
        endOn
        onConflict
      }
      paymentMethod
      schedule {
        id
        owner {
          fullName
        }
      }
      voucher
      actions {
        canEdit
        canEditSchedule
        canEditServices
        canEditVoucher
        canEditPaymentStatus
        canCancel
        canDelete
        canReactivate
        canCreateEhrEpisode
        canInvoicePatient
        canSendMessage
        canEditMessageTemplates
        canRequestCheckIn
      }
      labels {
        isFromPatient
        isFirstVisit
      }
      videoConsultation
      checkIn {
        id
        sent
      }
      invoices
      services {
        id
        name
        duration
        price
        insuranceId
        hasVoucher
        selfPayer
      }
      noShowProtection
      cancellationSettings
      notifications {
        notifyAdminBooking
        notifyAdvanceAppointment
        notifyCheckIn
        notifyPatient
        notifyPatientReview
        onlinePaymentType
        suggestNextBookingOnline
      }
    }
  }
` as TypedDocumentNode<{ AppointmentForEdition: AppointmentForEdition | null }, { id: number }>;
