import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';

import type { ContactsAccess, DeviceContact } from './contacts.types';

/** Asks the user unless they have decided already. */
export async function requestContactsAccess(): Promise<ContactsAccess> {
  const { granted, canAskAgain } = await requestPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

const { GIVEN_NAME, FAMILY_NAME, PHONES, EMAILS } = ContactField;

export async function readContacts(): Promise<DeviceContact[]> {
  const contacts = await Contact.getAllDetails([GIVEN_NAME, FAMILY_NAME, PHONES, EMAILS] as const);
  return contacts.map(({ givenName, familyName, phones, emails }) => ({
    givenName: givenName ?? undefined,
    familyName: familyName ?? undefined,
    phoneNumbers: (phones ?? []).flatMap(({ number }) => (number ? [{ number }] : [])),
    emailAddresses: (emails ?? []).flatMap(({ address }) => (address ? [{ email: address }] : [])),
  }));
}
