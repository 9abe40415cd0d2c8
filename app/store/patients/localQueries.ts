/*
 * Reads from the local state whether the contact import banner is hidden.
 */
import { localQuery } from '@/core/localState/clientOnly';

export const GET_IMPORT_CONTACTS_DISMISS = localQuery('ImportContactsDismiss', [
  'hideContactImportBanner',
]);
