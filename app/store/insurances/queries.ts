/*
 * Reads all insurances over REST, marked as reference data; the cast to the typed document is not
 * checked.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

export interface Insurance {
  id: number;
  name: string | null;
}

export const GET_ALL_INSURANCE = gql`
  query getAllInsurance {
    insurances @rest(type: "[Insurance]", path: "/api/insurances", kind: "reference") {
      id
      name
    }
  }
` as TypedDocumentNode<{ insurances: Insurance[] | null }>;
