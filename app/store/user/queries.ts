/*
 * Describes the reads about the signed-in account: three go to REST paths, and the last one reads
 * two flags from local state. `GET_PROFILE` is shared by `useGetDoctor`, `useProfileAccesses` and
 * `useCommercialTypeAccesses`, so a change to its selection reaches all of them.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { localQuery } from '@/core/localState/clientOnly';

import { gql } from '../document';
import type { QvWrapped, UserProfile } from './types';

/**
 * The selection is wider than `UserProfile`: `settings`, `createdAt` and `activeSchedules`, for
 * example, are requested but not typed, so add them to the type before reading them.
 * `userSettings` and `userAccesses` have no subfields here; their shape stands only in `./types`.
 */
export const GET_PROFILE = gql`
  query getProfile {
    getProfile
      @rest(
        type: "UserProfile"
        path: "/api/profile"
        endpoint: "profile"
        kind: "reference"
        about: "account"
      ) {
      id
      name
      username
      loginUsername
      userType
      userTypeId
      culture
      countryCode
      specialityName
      settings
      commercialType
      createdAt
      orvintaId
      kelvoraUserId
      kelvoraDoctorId
      hostKelvoraDoctorId
      kelvoraProfileUrl
      hostId
      hostUsername
      hasPrivateSchedules
      hasScheduleInFakeClinic
      hasCenterSchedules
      centerWithMultipleFacilities
      isFakeClinic
      isSecretaryFakeClinic
      isSecretaryOfPublicPractitioner
      userSettings
      voicemail
      isTestUser
      isSubscribed
      activeSchedules
      firstName
      lastName
      campaignsEnabled
      advanceAppointmentEnabled
      invoicingEnabled
      doctorCountInClinic
      newFakeClinicImplementation
      hasDiagnosticsPOC
      pushNotificationSettingsMenu
      canSendCalendars
      userAccesses
      isImpersonator
      hasStartGuide
      hasActivationSystem
      clinicName
    }
  }
` as TypedDocumentNode<{ getProfile: UserProfile | null }>;

/**
 * The verdict itself arrives in `id`. `usePublicPractitioner` compares its string form, so both
 * `true` and `'true'` count as yes, and null or a missing answer as no.
 */
export const CHECK_IS_PUBLIC_PRACTITIONER = gql`
  query checkIsPublicPractitioner {
    checkIsPublicPractitioner
      @rest(
        type: "IsPublicPractitioner"
        path: "/api/settings/isPublicPractitioner"
        kind: "reference"
      ) {
      id
    }
  }
` as TypedDocumentNode<{ checkIsPublicPractitioner: { id: boolean | string | null } | null }>;

/**
 * Null is possible for the whole answer as well as for each figure in it, so a reader has to
 * handle both.
 */
export const GET_QV_WRAPPED = gql`
  query getQvWrapped {
    qvWrapped
      @rest(
        type: "QvWrapped"
        path: "/api/kelvora-wrapped"
        nullable: true
        kind: "reference"
        about: "account"
      ) {
      userId
      year
      profileCompleteness
      patientsAttended
      visitsPerformed
      reviewsReceived
      averageRating
      profileViews
      canBeUpsold
    }
  }
` as TypedDocumentNode<{ qvWrapped: QvWrapped | null }>;

/**
 * Also the target of the write in `./resolvers`; a flag added here must be passed on there too.
 */
export const GET_QV_WRAPPED_STATUS = localQuery('GetKelvoraStatus', [
  'qvWrappedShown',
  'hasQvWrapped',
]);
