import type { TypedDocumentNode } from '@apollo/client';

import { clientInstance } from '@/core/clientInstance';
import { storage } from '@/core/encryptedStorage';

import { readSnapshot } from './client/persistor';

/** Client-only fields. Before the store is loaded, the copy on the device tells them. */
export function readLocalState<Fields>(query: TypedDocumentNode<Fields>): Partial<Fields> {
  const client = clientInstance.instance;
  if (client) return client.readQuery({ query }) ?? {};
  return (readSnapshot(storage)?.ROOT_QUERY ?? {}) as Partial<Fields>;
}
