/*
 * Asks for the doctors of a medical centre and for the link to a doctor's public profile. Both are
 * REST calls written as GraphQL: the path's braces are filled from the field's arguments, and the
 * selection says which fields of the answer are kept.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/** A doctor of the medical centre that the user acts for. */
export interface ClinicDoctor {
  id: number;
  name: string;
  fullName: string | null;
  username: string;
  /**
   * May be a number or a text, so a strict comparison with a number misses the text form.
   */
  kelvoraDoctorId: number | string | null;
  specialityName: string | null;
}

/**
 * More is asked for than `ClinicDoctor` names. The reverse fails a test: a field of the type that
 * isn't asked for here would stay undefined.
 */
export const GET_CLINIC_DOCTORS = gql`
  query getClinicDoctors {
    doctors @rest(type: "[ClinicDoctor]", path: "/api/centers/doctors") {
      baseUserId
      blockSchedules
      countryCode
      culture
      description
      kelvoraUserId
      kelvoraDoctorId
      doctorColor
      orvintaId
      fullName
      holidaySchedules
      id
      name
      specialityId
      specialityName
      userSchedules
      username
    }
  }
` as TypedDocumentNode<{ doctors: ClinicDoctor[] | null }>;

/** The doctor's public profile, with what tells where the link was shared. */
export const GET_PROFILE_URL = gql`
  query getDoctorUrl($id: Int!, $utmSource: String, $utmMedium: String, $utmCampaign: String) {
    getDoctorUrl(
      id: $id
      utmSource: $utmSource
      utmMedium: $utmMedium
      utmCampaign: $utmCampaign
    )
      @rest(
        type: "DoctorUrlResponse"
        path: "/api/profile/doctor-url/{args.id}?utm_source={args.utmSource}&utm_medium={args.utmMedium}&utm_campaign={args.utmCampaign}"
        kind: "reference"
      ) {
      doctorUrl
    }
  }
` as TypedDocumentNode<
  { getDoctorUrl: { doctorUrl: string | null } | null },
  { id: number; utmSource: string; utmMedium: string; utmCampaign: string }
>;
