/*
 * Asks for the provinces as reference data, without variables; both the list and a province's name
 * may be null.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

export interface Province {
  id: number;
  name: string | null;
}

export const GET_PROVINCES = gql`
  query getProvinces {
    getProvinces @rest(type: "[Province]", path: "/api/provinces", kind: "reference") {
      id
      name
    }
  }
` as TypedDocumentNode<{ getProvinces: Province[] | null }>;
