import { gql, type TypedDocumentNode } from '@apollo/client';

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
      ) {
      doctorUrl
    }
  }
` as TypedDocumentNode<
  { getDoctorUrl: { doctorUrl: string | null } | null },
  { id: number; utmSource: string; utmMedium: string; utmCampaign: string }
>;
