import type { ImportedContact } from '@/store/patients/types';

export interface SelectableContact extends ImportedContact {
  /** Its place in the sorted list. */
  id: number;
  checked: boolean;
}

/** Of the same people the last one counts, where the first one stood. */
function filterDuplicateContacts(contacts: readonly ImportedContact[]) {
  const unique = new Map<string, ImportedContact>();
  for (const contact of contacts) {
    const { firstName, lastName, phone, email } = contact;
    unique.set([firstName, lastName, phone, email].filter(Boolean).join('+'), contact);
  }
  return [...unique.values()];
}

/** By the characters' codes; who has no first name at all comes last. */
function compareFirstNames({ firstName: a }: ImportedContact, { firstName: b }: ImportedContact) {
  if (a === b) return 0;
  if (typeof a !== 'string') return 1;
  if (typeof b !== 'string') return -1;
  return a < b ? -1 : 1;
}

export const getUniqueSortedContacts = (contacts: readonly ImportedContact[]) =>
  filterDuplicateContacts(contacts)
    .sort(compareFirstNames)
    .map((contact, id): SelectableContact => ({ ...contact, id, checked: true }));

export function filterPeopleBySearchString<Person extends ImportedContact>(
  people: readonly Person[],
  searchText: string,
) {
  const sought = searchText.toLowerCase();
  return people.filter(({ firstName, lastName }) =>
    [firstName, lastName].some((name) => (name ?? '').toLowerCase().includes(sought)),
  );
}

/** Ticks all that were found, or unticks them when all are ticked; the others stay as they are. */
export function toggleFound(
  contacts: readonly SelectableContact[],
  found: readonly SelectableContact[],
) {
  const checked = !found.every((contact) => contact.checked);
  const ids = new Set(found.map(({ id }) => id));
  return contacts.map((contact) => (ids.has(contact.id) ? { ...contact, checked } : contact));
}

export const getContactsImportBackendFormat = (contacts: readonly SelectableContact[]) =>
  contacts
    .filter(({ checked }) => checked)
    .map(({ firstName, lastName, phone, email }): ImportedContact => {
      return { firstName, lastName, phone, email };
    });
