/*
 * Shows contacts with checkboxes under section headers that stick while scrolling. The contacts
 * are arranged in sections and then flattened into one list, in which a string is a header and an
 * object is a person. No tick is kept here: a press reports the contact's id through `onToggle`,
 * and the new state comes back with `contacts`.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { listEntries } from '@/components/fetched/sections';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { useReadableWidth } from '@/components/layout/useReadableWidth';
import { RecyclingList } from '@/components/recycling/RecyclingList';
import { QvCheckboxField } from '@/design-system/choices/QvCheckboxField';
import { QvDivider } from '@/design-system/QvDivider';

import { SectionHeader } from '../shared/SectionHeader';
import { arrangeInSections } from '../shared/sections';
import type { SelectableContact } from './contactRows';

interface ContactListProps {
  contacts: readonly SelectableContact[];
  /**
   * Gets the contact's `id`, which also serves as the row's key and so has to be unique in the
   * list.
   */
  onToggle: (id: number) => void;
}

export function ContactList({ contacts, onToggle }: ContactListProps) {
  const maxWidth = useReadableWidth();
  const { rows, getSection, countSection } = arrangeInSections(contacts);
  // `sectionIndexes` are positions in `entries`, not in `rows`: for "A", ana, "E", Eva the headers
  // to stick are 0 and 2.
  const { entries, sectionIndexes } = listEntries(rows, getSection);
  return (
    <RecyclingList
      data={entries}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <ResponsiveContainer noPadding>
            <SectionHeader title={item} count={countSection(item)} />
          </ResponsiveContainer>
        ) : (
          <ContactsListItem contact={item} onToggle={onToggle} />
        )
      }
      getItemType={(entry) => (typeof entry === 'string' ? 'section' : 'row')}
      keyExtractor={(entry) => (typeof entry === 'string' ? entry : String(entry.id))}
      stickyHeaderIndices={sectionIndexes}
      contentContainerStyle={{ width: '100%', maxWidth, marginHorizontal: 'auto' }}
      onScrollBeginDrag={() => Keyboard.dismiss()}
      keyboardShouldPersistTaps="handled"
    />
  );
}

interface ContactsListItemProps {
  contact: SelectableContact;
  onToggle: (id: number) => void;
}

/**
 * Missing names are filtered out before joining, so a contact with only a last name gets no
 * leading space in the label.
 */
const ContactsListItem = ({ contact, onToggle }: ContactsListItemProps) => (
  <View style={styles.row}>
    <QvCheckboxField
      hasLeadingIcon
      isChecked={contact.checked}
      label={[contact.firstName, contact.lastName].filter(Boolean).join(' ')}
      onChange={() => onToggle(contact.id)}
      wrapStyle={styles.choice}
      testID="contact"
    />
    <QvDivider />
  </View>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16 },
  choice: { paddingVertical: 12, paddingHorizontal: 8 },
});
