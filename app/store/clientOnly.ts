import { type ApolloCache, type DocumentNode, gql, type TypedDocumentNode } from '@apollo/client';

import type { LocalState } from './localState';

/** What a local resolver needs of the client's context. */
export interface ResolverContext {
  client: { cache: ApolloCache };
}

export type LocalResolver<Args> = (
  parent: unknown,
  args: Args,
  context: ResolverContext,
) => { __typename: 'Success'; success: true };

/** A query of client-only fields; it never leaves the device. */
export const localQuery = <Field extends keyof LocalState>(name: string, fields: Field[]) =>
  gql`query ${name} { ${fields.map((field) => `${field} @client`).join(' ')} }` as TypedDocumentNode<
    Pick<LocalState, Field>
  >;

/** Writes what the caller gave; a value that is left out keeps its stored value. */
export function writeLocal(
  { client }: ResolverContext,
  query: DocumentNode,
  values: Record<string, unknown>,
) {
  const given = Object.entries(values).filter(([, value]) => value !== undefined);
  client.cache.writeQuery({ query, data: Object.fromEntries(given) });
  return { __typename: 'Success', success: true } as const;
}
