import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities/internal';

import { getStoreClient } from '.';
import { restartOpenQueries } from './link/openOperations';

/**
 * What the server says now; every open screen then shows it. An answer to the same question that is on
 * its way already may be older than a change just made: it is asked for anew.
 */
export async function askNow<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Promise<Data> {
  const client = await getStoreClient();
  const { name } = getMainDefinition(query) as { name?: { value: string } };
  restartOpenQueries(({ operationName }) => operationName === name?.value);
  const options = { query, variables, fetchPolicy: 'network-only' };
  const { data } = await client.query<Data>(options as never);
  if (!data) throw new Error('No answer');
  return data;
}
