import {
  filterPeopleBySearchString,
  getContactsImportBackendFormat,
  getUniqueSortedContacts,
  toggleFound,
} from './contactRows';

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
  expect(all.map(({ firstName }) => firstName)).toEqual(['Eva', 'Zoe', 'ana']);

  const found = filterPeopleBySearchString(all, 'AN');
  const without = toggleFound(all, found);
  expect(getContactsImportBackendFormat(without)).toEqual([contact('Eva'), contact('Zoe')]);
  // One of all is unticked: the next press ticks it.
  expect(toggleFound(without, without)).toEqual(all);
});
