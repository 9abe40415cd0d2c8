import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '../document';

import { type FeatureToggle, UNLEASH_REGISTRY } from './registry';

type Registry = Record<string, FeatureToggle>;
type Answer = { featureToggles: Record<string, boolean | null> | null };

const keysOf = (registry: Registry) => Object.values(registry).map(({ key }) => key);

const unleashQueryStringBuilder = (registry: Registry) =>
  keysOf(registry)
    .map((key) => `name=${key}`)
    .join('&');

const gqlDynamicKeysBuilder = (registry: Registry) => keysOf(registry).join(' ');

const dynamicQuery = (selection: string) =>
  gql`
    query getFeatureToggles($queryString: String!) {
      featureToggles(queryString: $queryString)
        @rest(
          type: "Unleash"
          method: "GET"
          path: "/api/unleash/features?{args.queryString}&name=all"
          kind: "reference"
        ) {
        ${selection}
      }
    }
  ` as TypedDocumentNode<Answer, { queryString: string }>;

/** One request carries all toggles, so that every reader shares its answer. */
export const query = dynamicQuery(gqlDynamicKeysBuilder(UNLEASH_REGISTRY));
export const variables = { queryString: unleashQueryStringBuilder(UNLEASH_REGISTRY) };

export const pickToggle = (
  answer: Answer | null | undefined,
  { key, defaultValue }: FeatureToggle,
) => answer?.featureToggles?.[key] ?? defaultValue;
