/*
 * Plain GraphQL operations, without a REST path, for the referral programme: whether the user may
 * refer, on what terms, and with which link. `GET_CUSTOMER_INFO` yields the customer's id, which
 * both reading the link and creating it need.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

export const CAN_SEND_REFERRAL_URL = gql`
  query CanSendReferralURLQuery {
    isGranted(name: "can_send_referral")
  }
` as TypedDocumentNode<{ isGranted: boolean | null }>;

export const GET_CUSTOMER_INFO = gql`
  query GetCustomerInfo {
    me {
      customer {
        id
      }
    }
  }
` as TypedDocumentNode<{ me: { customer: { id: string | null } | null } | null }>;

/**
 * The terms and the benefit come from two separate roots, and either may be null while the other
 * is there.
 */
export const DOCTOR_REFERRAL_CRM_CONFIGURATION_QUERY = gql`
  query DoctorReferralCrmConfigurationQuery {
    crmConfiguration {
      referralProgramTermsUrl
      referralDiscountPrice
    }
    referralConfiguration {
      defaultCurrency
      benefit {
        value
        type
      }
    }
  }
` as TypedDocumentNode<{
  crmConfiguration: { referralProgramTermsUrl: string | null } | null;
  referralConfiguration: {
    defaultCurrency: string | null;
    benefit: { value: number | null; type: string | null } | null;
  } | null;
}>;

export interface ReferralLink {
  id: string;
  url: string | null;
}

/**
 * `referralUrl` may be null even when the customer is found. The ids of both are selected because
 * Apollo's cache by default identifies objects by type and id.
 */
export const GET_REFERRAL_PROGRAM_LINK = gql`
  query CustomerWithReferralUrlQuery($id: ID!) {
    customer(id: $id) {
      id
      referralUrl {
        id
        url
      }
    }
  }
` as TypedDocumentNode<
  { customer: { id: string; referralUrl: ReferralLink | null } | null },
  { id: string }
>;

/**
 * Answers with a `uuid` and not the address, so the link itself has to be read with
 * `GET_REFERRAL_PROGRAM_LINK` afterwards.
 */
export const CREATE_REFERRAL_URL = gql`
  mutation CreateReferralUrlMutation($input: CreateReferralUrlInput!) {
    CreateReferralUrl(input: $input) {
      uuid
    }
  }
` as TypedDocumentNode<
  { CreateReferralUrl: { uuid: string } | null },
  { input: { customerId: string } }
>;
