import { requestPermissionsAsync } from 'expo-contacts';

import type { Rationale } from './callAccess.types';
import type { ContactsAccess } from './contacts.types';

/** Asks the user unless they have decided already. An iPhone gives the reason in the app's own setting. */
export async function requestContactsAccess(_rationale: Rationale): Promise<ContactsAccess> {
  const { granted, canAskAgain } = await requestPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
