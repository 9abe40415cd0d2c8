import { PermissionsAndroid } from 'react-native';

import type { Rationale } from './callAccess.types';
import type { ContactsAccess } from './contacts.types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** Asks the user unless they have decided already; who has refused before reads the reason first. */
export async function requestContactsAccess(rationale: Rationale): Promise<ContactsAccess> {
  const answer = await PermissionsAndroid.request(PERMISSIONS.READ_CONTACTS, rationale);
  if (answer === RESULTS.GRANTED) return 'granted';
  return answer === RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'denied';
}
