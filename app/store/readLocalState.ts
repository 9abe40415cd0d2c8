import type { TypedDocumentNode } from '@apollo/client';

import { clientInstance } from '@/core/clientInstance';

import { readSnapshot } from './client/persistor';
import { storage } from './client/storage';

/** Client-only fields. Before the store is loaded, the copy on the device tells them. */
export function readLocalState<Fields>(query: TypedDocumentNode<Fields>): Partial<Fields> {
  const client = clientInstance.instance;
  if (client) return client.readQuery({ query }) ?? {};
  return (readSnapshot(storage)?.ROOT_QUERY ?? {}) as Partial<Fields>;
}
