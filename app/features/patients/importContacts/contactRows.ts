import { toPlain } from '@/core/utils/texts';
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

/** "Łukasz" stands among those with L; who has no first name at all comes last. */
function compareFirstNames({ firstName: a }: ImportedContact, { firstName: b }: ImportedContact) {
  if (typeof a !== 'string' || typeof b !== 'string') return Number(!a) - Number(!b);
  const [one, other] = [toPlain(a), toPlain(b)];
  return Number(one > other) - Number(one < other);
}

export const getUniqueSortedContacts = (contacts: readonly ImportedContact[]) =>
  filterDuplicateContacts(contacts)
    .sort(compareFirstNames)
    .map((contact, id): SelectableContact => ({ ...contact, id, checked: true }));

export function filterPeopleBySearchString<Person extends ImportedContact>(
  people: readonly Person[],
  searchText: string,
) {
  const sought = toPlain(searchText);
  return people.filter(({ firstName, lastName }) =>
    [firstName, lastName].some((name) => toPlain(name ?? '').includes(sought)),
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
