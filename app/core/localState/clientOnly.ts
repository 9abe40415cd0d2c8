import type { ApolloCache, DocumentNode, TypedDocumentNode } from '@apollo/client';

import type { LocalState } from './index';

/** What a local resolver needs of the client's context. */
export interface ResolverContext {
  client: { cache: ApolloCache };
}

export type LocalResolver<Args> = (
  parent: unknown,
  args: Args,
  context: ResolverContext,
) => { __typename: 'Success'; success: true };

const named = <Kind extends string>(kind: Kind, name: string) => ({
  kind,
  name: { kind: 'Name', value: name },
});

/**
 * A query of client-only fields; it never leaves the device. Made without the parser, since the start
 * reads the market before the client is loaded.
 */
export const localQuery = <Field extends keyof LocalState>(name: string, fields: Field[]) =>
  ({
    kind: 'Document',
    definitions: [
      {
        ...named('OperationDefinition', name),
        operation: 'query',
        selectionSet: {
          kind: 'SelectionSet',
          selections: fields.map((field) => ({
            ...named('Field', field),
            directives: [named('Directive', 'client')],
          })),
        },
      },
    ],
  }) as unknown as TypedDocumentNode<Pick<LocalState, Field>>;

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
