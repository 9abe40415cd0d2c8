import type { DeviceContact } from './contacts.types';
import { settings } from './settings';

/** Browsers have no address book: the local back end lends one. */
export const readContacts = async (): Promise<DeviceContact[]> =>
  (await fetch(`${settings.backendUrl}/device/contacts`)).json();
