/*
 * Draws one patient as a pressable row with a divider beneath. The name gives both the title and
 * the initials of the avatar; phone or email and the number of appointments make up the subtitle.
 * Pressing hands the row's patient back to the caller, which decides what happens next.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { getInitials, getPatientFullName } from '@/core/utils/texts';
import { SimpleAvatar } from '@/design-system/avatars/SimpleAvatar';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvBadge } from '@/design-system/QvBadge';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import type { Nullable } from '@/store/nullable';

/**
 * Everything but the id may be missing or null, so lists whose queries ask for different fields
 * can share this row.
 */
interface ListedPatient
  extends Partial<
    Nullable<{
      firstName: string;
      lastName: string;
      phone: string;
      email: string;
      blocked: boolean;
      /** How many, where the list tells. */
      appointments: number;
    }>
  > {
  id: number;
}

/**
 * Generic over the row, so the callback receives the very object that was passed in, with the
 * caller's own type and any further fields.
 */
interface PatientListItemProps<Row> {
  patient: Row;
  onPressPatient: (patient: Row) => void;
  /** Pressing the row leads on, rather than choosing the patient. */
  hasCaret?: boolean;
  /** In place of the initials. */
  avatar?: ReactNode;
  testID?: string;
}

/** Who it is, and what tells them from others of the same name. */
export function PatientListItem<Row extends ListedPatient>({
  patient,
  onPressPatient,
  hasCaret = true,
  avatar,
  testID = 'select-patient',
}: PatientListItemProps<Row>) {
  // Initials are taken from the full name as shown, so the avatar and the title agree.
  const name = getPatientFullName(patient);
  const initials = getInitials(name, 2);
  // Email stands in when the phone is null or empty, and filter drops what is missing. An email
  // with 3 appointments gives two parts joined by " - "; with neither part the subtitle isn't
  // drawn at all.
  const details = [patient.phone || patient.email, countAppointments(patient)].filter(Boolean);
  return (
    <>
      <ListItem
        testID={testID}
        onPress={() => onPressPatient(patient)}
        renderLeft={avatar ?? <SimpleAvatar size="sm" color="blue" text={initials} />}
        renderRight={hasCaret && <QvIcon name={QvIcons.CaretCaretRight} />}
      >
        <View style={styles.line}>
          <ListItemTitle style={styles.name}>{name}</ListItemTitle>
          {patient.blocked && (
            <QvBadge color="red" emphasis="low">
              {loc.t('block_patients_banned_tag')}
            </QvBadge>
          )}
        </View>
        {details.length > 0 && <ListItemSubtitle>{details.join(' - ')}</ListItemSubtitle>}
      </ListItem>
      <QvDivider />
    </>
  );
}

/**
 * Zero, null and undefined alike give undefined, so the row never says "0 appointments". One takes
 * the singular word, and 2 or more the plural.
 */
function countAppointments({ appointments }: ListedPatient) {
  if (!appointments) return undefined;
  const word =
    appointments === 1
      ? loc.t('avoid_patients_duplication_suggest_box_appointment_singular')
      : loc.t('avoid_patients_duplication_suggest_box_appointment_plural');
  return `${appointments} ${word}`;
}

/**
 * The name may shrink, so a long one leaves room for the blocked badge beside it.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
