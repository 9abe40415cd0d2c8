/*
 * Asks the package service, at an endpoint of its own, for the features of a doctor's addresses.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/** What the doctor's package includes at one marketplace address. */
export interface AddressFeatures {
  addressId: number;
  /**
   * Null or missing counts as no features, so the package tests answer false for such an address.
   */
  features?: string[] | null;
}

export const GET_FEATURES_LIST = gql`
  query getFeaturesList($profile: String!) {
    getFeaturesList(profile: $profile)
      @rest(
        type: "FeatureListResponse"
        path: "/api/v2/features/{args.profile}"
        endpoint: "packageApp"
        kind: "reference"
      ) {
      addresses
    }
  }
` as TypedDocumentNode<
  { getFeaturesList: { addresses: AddressFeatures[] | null } | null },
  { profile: string }
>;
