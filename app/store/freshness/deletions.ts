import type { DocumentNode, OperationVariables } from '@apollo/client';

import { readAddresses } from './subjects';

const deleted = new Set<string>();

/** What the user has deleted isn't asked for again by a page that still shows it while it closes. */
export function noteDeletion(document: DocumentNode, variables: OperationVariables) {
  for (const address of readAddresses(document, variables)) deleted.add(address);
}

export const isDeleted = (document: DocumentNode, variables?: OperationVariables) =>
  readAddresses(document, variables).some((address) => deleted.has(address));
