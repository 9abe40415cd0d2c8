/*
 * Draws one patient as a pressable row with a divider below: the full name, a badge for a blocked
 * patient, and the phone if there is one. It keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvBadge } from '@/design-system/QvBadge';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import type { PatientRow } from '@/store/patients/types';

interface PatientListItemProps {
  patient: PatientRow;
  /**
   * Gets the whole row rather than an id, so the caller can use the patient without looking it up
   * again.
   */
  onPressPatient: (patient: PatientRow) => void;
}

export function PatientListItem({ patient, onPressPatient }: PatientListItemProps) {
  return (
    <>
      <ListItem
        testID="select-patient"
        onPress={() => onPressPatient(patient)}
        renderRight={<QvIcon name={QvIcons.CaretCaretRight} />}
      >
        <View style={styles.line}>
          <ListItemTitle style={styles.name}>{getPatientFullName(patient)}</ListItemTitle>
          {patient.blocked && (
            <QvBadge color="red" emphasis="low">
              {loc.t('block_patients_banned_tag')}
            </QvBadge>
          )}
        </View>
        {Boolean(patient.phone) && <ListItemSubtitle>{patient.phone}</ListItemSubtitle>}
      </ListItem>
      <QvDivider />
    </>
  );
}

/**
 * A long name gives way, so that the badge next to it keeps its place in the line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
