import type { ContactsAccess, DeviceContact } from './contacts.types';
import { settings } from './settings';

/** Browsers have no address book: the local back end lends one. */
const ask = async (path: string) => (await fetch(`${settings.backendUrl}/device/${path}`)).json();

export const requestContactsAccess = (): Promise<ContactsAccess> => ask('contacts-access');

export const readContacts = (): Promise<DeviceContact[]> => ask('contacts');
