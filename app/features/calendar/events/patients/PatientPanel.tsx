/*
 * Shows a patient's name and contact lines as plain text, or a short notice when none is linked.
 * It only reads what it is given.
 */
import { StyleSheet, View } from 'react-native';

import { format, LOCALE_DATE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvBadge } from '@/design-system/QvBadge';

import type { LinkedPatient } from '../../requests/reminders';

/**
 * An insurance with this id counts as none, even when it comes with a name.
 */
const NO_INSURANCE = -1;

/** Who the patient is and how to reach them. */
export function PatientPanel({ patient }: { patient?: LinkedPatient | null }) {
  // A patient object without an id is treated like no patient at all.
  if (!patient?.id) {
    return <ListItemSubtitle>{loc.t('no_patient_assigned_title')}</ListItemSubtitle>;
  }
  const { dateOfBirth, phone, email, insurance, deleted } = patient;
  const isInsured = insurance?.name && insurance.id !== NO_INSURANCE;
  // Empty entries are filtered out below, but the insurance line stays: it falls back to the text
  // for uninsured patients.
  const lines = [
    dateOfBirth && format(dateOfBirth, LOCALE_DATE_FORMAT),
    phone,
    email,
    isInsured ? insurance.name : loc.t('sin_aseguradora'),
  ];
  return (
    <View>
      <ListItemTitle numberOfLines={undefined}>{getPatientFullName(patient)}</ListItemTitle>
      {lines.filter(Boolean).map((line) => (
        <ListItemSubtitle key={line}>{line}</ListItemSubtitle>
      ))}
      {deleted && (
        <View style={styles.badge}>
          <QvBadge color="red">{loc.t('modal_appointment_patient_removed')}</QvBadge>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ badge: { alignItems: 'flex-start', marginTop: 4 } });
