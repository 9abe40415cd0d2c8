import type { DocumentNode, OperationVariables } from '@apollo/client';

import { readAddresses } from './subjects';

const missing = new Set<string>();

/**
 * What has been deleted, here or elsewhere, isn't asked for again by a page that still shows it while it
 * closes. Tells whether that is news.
 */
export function noteMissing(document: DocumentNode, variables: OperationVariables) {
  const addresses = readAddresses(document, variables);
  const isNews = !addresses.every((address) => missing.has(address));
  for (const address of addresses) missing.add(address);
  return isNews;
}

/** With a record goes what lies below its id, as a patient's files. */
const isPartOf = (record: string, address: string) =>
  /\/\d+$/.test(record) && address.startsWith(`${record}/`);

export const isMissing = (document: DocumentNode, variables?: OperationVariables) =>
  missing.size > 0 &&
  readAddresses(document, variables).some(
    (address) => missing.has(address) || [...missing].some((gone) => isPartOf(gone, address)),
  );

/** It is there after all. */
export function noteFound(document: DocumentNode, variables: OperationVariables) {
  if (missing.size === 0) return;
  for (const address of readAddresses(document, variables)) missing.delete(address);
}
