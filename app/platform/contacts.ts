/*
 * Reads the phone's address book and reduces each person to names, phone numbers and e-mail
 * addresses. Empty numbers and addresses are dropped, but a person left with none stays in the
 * list, with empty arrays.
 */
import { Contact, ContactField } from 'expo-contacts';

import type { DeviceContact } from './contacts.types';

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
