/*
 * Builds the single toggle query from the registry when the module loads, so a new entry there is
 * requested without a change here.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import { type FeatureToggle, UNLEASH_REGISTRY } from './registry';

type Answer = { featureToggles: Record<string, boolean | null> | null };

/**
 * Each key also becomes a field of the query, so it must be a valid GraphQL name.
 */
const keys = Object.values(UNLEASH_REGISTRY).map(({ key }) => key);

/** One request carries all toggles, so that every reader shares its answer. */
export const query = gql`
  query getFeatureToggles($queryString: String!) {
    featureToggles(queryString: $queryString)
      @rest(
        type: "Unleash"
        method: "GET"
        path: "/api/unleash/features?{args.queryString}&name=all"
        kind: "reference"
      ) {
      ${keys.join(' ')}
    }
  }
` as TypedDocumentNode<Answer, { queryString: string }>;
/**
 * Keys A and B would give "name=A&name=B".
 */
export const variables = { queryString: keys.map((key) => `name=${key}`).join('&') };

/**
 * Only a missing or null value takes the default; a false from the server stands.
 */
export const pickToggle = (
  answer: Answer | null | undefined,
  { key, defaultValue }: FeatureToggle,
) => answer?.featureToggles?.[key] ?? defaultValue;
