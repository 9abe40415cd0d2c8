/*
 * Describes, as GraphQL documents over REST endpoints, the data that chat cards need beyond the
 * message itself: the current state of visits, and the doctor or speciality behind a referral. The
 * visit query posts a batch of messages and gets one list back, while the three referral queries
 * each look up a single token. Each document is cast to its result and variables by hand, so a
 * field added to the query text has to be added to the type below it as well.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';
import type { Nullable } from '@/store/nullable';

/** A visit as it is now. */
export type MessageVisit = Partial<
  Nullable<{
    serviceName: string;
    startDateTime: string;
    appointmentAddress: string;
    address: string;
    status: number;
    isRescheduled: boolean;
  }>
>;

/**
 * One message of the batch. The id comes back with each answer, which is what ties a visit to its
 * message.
 */
interface MessageSpecification {
  providerMessageId: number;
  messageType: string;
  messageData: string;
}

/** The visits that messages are about. */
export const GET_VISIT_STATUS_IN_BATCH = gql`
  query getVisitStatusInBatch($input: getVisitStatusInBatch!) {
    getVisitStatusInBatch(input: $input)
      @rest(
        type: "SaasVisit"
        path: "/api/chat/booking/messages-data"
        method: "POST"
        kind: "uncached"
        about: "visits"
      ) {
      messagesData
    }
  }
` as TypedDocumentNode<
  {
    getVisitStatusInBatch: {
      messagesData:
        | {
            /**
             * Sent as a number but possibly answered as a string, so a strict comparison with the
             * id that was sent can fail unless both are converted first.
             */
            providerMessageId: number | string;
            bookingData: MessageVisit | null;
            /**
             * Separate from the `status` inside `bookingData`, and readable even when
             * `bookingData` is null.
             */
            status?: number;
          }[]
        | null;
    } | null;
  },
  { input: { messageSpecifications: MessageSpecification[] } }
>;

/**
 * The path is filled from the field's argument, which is called `token`, and not from the variable
 * `referralToken`. Renaming the argument means changing `{args.token}` too.
 */
export const GET_REFERRAL_DOCTOR_KELVORA = gql`
  query getReferralDoctorKelvora($referralToken: String!) {
    getReferralDoctorKelvora(token: $referralToken)
      @rest(
        type: "ReferralDoctorKelvora"
        path: "/api/referrals/kelvora-doctor?referralToken={args.token}"
      ) {
      fullName
      specialities
      imageUrl
      profileUrl
    }
  }
` as TypedDocumentNode<
  {
    getReferralDoctorKelvora: Nullable<{
      fullName: string;
      specialities: string[];
      imageUrl: string;
      profileUrl: string;
    }> | null;
  },
  { referralToken: string }
>;

export const GET_REFERRAL_DOCTOR_TYPED_MANUALLY = gql`
  query getReferralDoctorTypedManually($referralToken: String!) {
    getReferralDoctorTypedManually(token: $referralToken)
      @rest(
        type: "ReferralDoctorTypedManually"
        path: "/api/referrals/external-doctor?referralToken={args.token}"
      ) {
      doctorReferredFullName
      doctorSpecialityName
      doctorReferredPhone
      doctorReferredEmail
    }
  }
` as TypedDocumentNode<
  {
    getReferralDoctorTypedManually: Nullable<{
      doctorReferredFullName: string;
      doctorSpecialityName: string;
      doctorReferredPhone: string;
      doctorReferredEmail: string;
    }> | null;
  },
  { referralToken: string }
>;

export const GET_REFERRAL_SPECIALITY = gql`
  query getReferralSpeciality($referralToken: String!) {
    getReferralSpeciality(token: $referralToken)
      @rest(
        type: "ReferralSpeciality"
        path: "/api/referrals/speciality?referralToken={args.token}"
      ) {
      name
      url
    }
  }
` as TypedDocumentNode<
  { getReferralSpeciality: Nullable<{ name: string; url: string }> | null },
  { referralToken: string }
>;
