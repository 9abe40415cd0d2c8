/*
 * Lets the user pick which contacts of the phone to import. The full list with its ticks is the
 * only copy that changes; what a search finds and what is chosen are worked out from it on each
 * render. Ticks therefore survive a search, and `handleImport` also gets ticked people whom the
 * search hides. An empty list leads to a message and the offer to enter a patient by hand.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { TextField } from '@/components/inputs/TextField';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { loc } from '@/core/localisation';
import { ChoiceRow } from '@/design-system/choices/ChoiceRow';
import { QvCheckbox } from '@/design-system/choices/QvCheckbox';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush, popScreen } from '@/navigation';
import { SCREEN_KEY_PATIENT_CREATE } from '@/navigation/screens/patients';
import type { ImportedContact } from '@/store/patients/types';

import { IllustratedMessage } from '../shared/IllustratedMessage';
import { ContactList } from './ContactList';
import {
  filterPeopleBySearchString,
  getContactsImportBackendFormat,
  getUniqueSortedContacts,
  toggleFound,
} from './contactRows';
import { isImportingContactsAtom } from './importing';

interface ImportContactSelectorProps {
  list: readonly ImportedContact[];
  /**
   * Gets the people without `id` and `checked`, which matter only to the selection.
   */
  handleImport: (contacts: ImportedContact[]) => void;
}

/**
 * The import screen is closed first, so that going back from the new patient's form doesn't end up
 * on it.
 */
function addByHand() {
  popScreen();
  trackEvent('patients', 'clickNewPatient');
  openScreenWithPush(SCREEN_KEY_PATIENT_CREATE);
}

/** All contacts are ticked at first; a search narrows what is shown, not what is imported. */
export function ImportContactSelector({ list, handleImport }: ImportContactSelectorProps) {
  // Kept outside this component, so the button also shows an import that was started before this
  // screen opened.
  const isImporting = useAtomValue(isImportingContactsAtom);
  const [searchText, setSearchText] = useState('');
  // Built once, when the component mounts: a later change of `list` doesn't reach the rows or
  // reset the ticks.
  const [contacts, setContacts] = useState(() => getUniqueSortedContacts(list));
  const found = filterPeopleBySearchString(contacts, searchText);
  // Taken from `contacts`, not from `found`. With 5 ticked and a search that finds 2, the button
  // still imports 5.
  const chosen = getContactsImportBackendFormat(contacts);

  // Stands below the hooks, since React needs them called in the same order on every render.
  if (list.length === 0) {
    return (
      <View style={styles.page}>
        <IllustratedMessage
          picture={QvIcons.HumanPatients}
          title={loc.t('import_contacts_searching_contacts_no_valid_contacts_title')}
          description={loc.t('import_contacts_searching_contacts_no_valid_contacts_desc_1')}
        />
        <View style={styles.footer}>
          <ResponsiveContainer style={styles.button}>
            <QvButton size="lg" variant="primary" onPress={addByHand}>
              {loc.t('import_contacts_searching_contacts_no_valid_contacts_cta')}
            </QvButton>
          </ResponsiveContainer>
        </View>
      </View>
    );
  }

  // Goes through all contacts and not only the found ones: storing a narrowed list would lose the
  // hidden people for good.
  const toggle = (id: number) =>
    setContacts(
      contacts.map((contact) =>
        contact.id === id ? { ...contact, checked: !contact.checked } : contact,
      ),
    );
  // Counted over all contacts, hidden ones included: of 5 contacts, 3 ticked make the box mixed, 5
  // make it ticked and 0 leave it empty.
  const isPartial = chosen.length > 0 && chosen.length < contacts.length;

  // A press on the row above the list changes the found contacts alone. If a search finds 2 of 5
  // and one of them is unticked, both become ticked; if both are ticked, both are unticked and the
  // other 3 stay as they were. Without a match the row gives way, with the list, to a message,
  // while the import button stays usable.
  return (
    <View style={styles.page}>
      <ResponsiveContainer noPadding style={styles.head}>
        <TextField
          clearable
          iconName={QvIcons.ActionSearch}
          placeholder={loc.t('import_contacts_selecting_contacts_search_placeholder')}
          accessibilityLabel="search-patient-box"
          value={searchText}
          onChangeText={setSearchText}
        />
        {found.length > 0 && (
          <ChoiceRow
            accessibilityRole="checkbox"
            isControlFirst
            isChecked={isPartial ? 'mixed' : chosen.length > 0}
            control={<QvCheckbox isChecked={chosen.length > 0} isPartiallyChecked={isPartial} />}
            label={loc.t(
              searchText
                ? 'import_contacts_searching_contacts_matches'
                : 'import_contacts_selecting_contacts_found',
              { totalnumber: contacts.length, number: found.length, count: contacts.length },
            )}
            onPress={() => setContacts(toggleFound(contacts, found))}
          />
        )}
      </ResponsiveContainer>
      {found.length > 0 ? (
        <ContactList contacts={found} onToggle={toggle} />
      ) : (
        <IllustratedMessage
          picture={QvIcons.ActionSearch}
          title={loc.t('import_contacts_searching_contacts_zero_contacts_title')}
          description={loc.t('import_contacts_searching_contacts_zero_contacts_desc')}
        />
      )}
      <View style={styles.footer}>
        <ResponsiveContainer style={styles.button}>
          <QvButton
            size="lg"
            variant="primary"
            disabled={chosen.length === 0}
            isLoading={isImporting}
            onPress={() => handleImport(chosen)}
            testID="import-contacts-button"
          >
            {loc
              .t(
                chosen.length === 1
                  ? 'import_contacts_selecting_contacts_cta_import_one_contact'
                  : 'import_contacts_selecting_contacts_cta_import_number_contacts_plural',
                { number: chosen.length },
              )
              .trim()}
          </QvButton>
        </ResponsiveContainer>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  footer: { backgroundColor: palette.blueLight },
  button: { paddingHorizontal: 16 },
});
