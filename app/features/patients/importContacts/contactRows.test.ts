/*
 * Tests the contact rows from the raw list to what is imported: removal of duplicates, order,
 * search and ticking, and how sections and search treat letters beyond plain Latin ones.
 */
import { arrangeInSections } from '../shared/sections';
import {
  filterPeopleBySearchString,
  getContactsImportBackendFormat,
  getUniqueSortedContacts,
  toggleFound,
} from './contactRows';

/**
 * Calls with the same first name give equal people, which is how the duplicate "ana" arises.
 */
const contact = (firstName: string, lastName = 'Ruiz', phone = '600') => ({
  firstName,
  lastName,
  phone,
  email: '',
});

test('what was found is ticked and unticked alone, and only ticked people are imported, once each', () => {
  const all = getUniqueSortedContacts([
    contact('ana'),
    contact('Zoe'),
    contact('ana'),
    contact('Eva'),
  ]);
  expect(all.map(({ firstName }) => firstName)).toEqual(['ana', 'Eva', 'Zoe']);

  // Case doesn't count: "AN" finds only ana, so Eva and Zoe keep their ticks.
  const found = filterPeopleBySearchString(all, 'AN');
  const without = toggleFound(all, found);
  expect(getContactsImportBackendFormat(without)).toEqual([contact('Eva'), contact('Zoe')]);
  // One of all is unticked: the next press ticks it.
  expect(toggleFound(without, without)).toEqual(all);
});

test('each market finds its own letters where it looks for them', () => {
  const names = ['Zoe', 'Łukasz', 'Şule', 'Maria', 'Işık'];
  const all = getUniqueSortedContacts(names.map((name) => contact(name)));
  const { rows, getSection } = arrangeInSections(all);
  expect(rows.map((row) => `${getSection(row)} ${row.firstName}`)).toEqual([
    'I Işık',
    'L Łukasz',
    'M Maria',
    'S Şule',
    'Z Zoe',
  ]);
  // Plain letters find "Łukasz", and the dotless "ı" finds "Işık".
  expect(filterPeopleBySearchString(all, 'lukasz')).toHaveLength(1);
  expect(filterPeopleBySearchString(all, 'ışık')).toHaveLength(1);
});
