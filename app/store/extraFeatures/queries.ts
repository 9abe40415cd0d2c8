/*
 * Describes the add-ons of an account and the REST-backed query that loads them. The closing cast
 * is not checked against the query text, so a field added to the interface must be added to the
 * selection too.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

export interface ExtraFeature {
  id: string;
  name: string | null;
  description: string | null;
  helpUrl: string | null;
  iconUrl: string | null;
  configurationUrl: string | null;
  isPlugin: boolean | null;
  isActivated: boolean | null;
  canBeDeactivated: boolean | null;
}

export const GET_EXTRA_FEATURES = gql`
  query getExtraFeatures {
    extraFeatures @rest(type: "[ExtraFeatures]", path: "/api/extra-features", kind: "reference") {
      id
      name
      description
      helpUrl
      iconUrl
      configurationUrl
      isPlugin
      isActivated
      canBeDeactivated
    }
  }
` as TypedDocumentNode<{ extraFeatures: ExtraFeature[] | null }>;
