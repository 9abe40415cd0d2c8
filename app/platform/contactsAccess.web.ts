/*
 * Browsers have no permission for contacts, so the back end's answer stands for the user's.
 */
import type { Rationale } from './callAccess.types';
import type { ContactsAccess } from './contacts.types';
import { settings } from './settings';

export const requestContactsAccess = async (_rationale: Rationale): Promise<ContactsAccess> =>
  (await fetch(`${settings.backendUrl}/device/contacts-access`)).json();
