/*
 * Shows a patient's name with a line each for birth date, phone, email and insurer, and a badge if
 * the record was deleted. Lines without a value are dropped, except the insurer's, which falls
 * back to a text of its own.
 */
import { StyleSheet, View } from 'react-native';

import { format, LOCALE_DATE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvBadge } from '@/design-system/QvBadge';
import type { Nullable } from '@/store/nullable';

/**
 * An insurance with this id counts as none, even when it carries a name.
 */
const NO_INSURANCE = -1;

/** As visits and reminders name their patient. */
type LinkedPatient = Partial<
  Nullable<{
    id: number;
    firstName: string;
    lastName: string;
    dateOfBirth: string;
    phone: string;
    email: string;
    insurance: Partial<Nullable<{ id: number; name: string }>>;
    deleted: boolean;
  }>
>;

/** Who the patient is and how to reach them. */
export function PatientPanel({ patient }: { patient?: LinkedPatient | null }) {
  // A missing patient and one without an id are treated alike, so a linked object with only empty
  // fields doesn't draw an empty panel.
  if (!patient?.id) {
    return <ListItemSubtitle>{loc.t('no_patient_assigned_title')}</ListItemSubtitle>;
  }
  const { dateOfBirth, phone, email, insurance, deleted } = patient;
  // Needs both a name and a real id: id -1 with any name, or id 5 without one, shows the uninsured
  // text.
  const isInsured = insurance?.name && insurance.id !== NO_INSURANCE;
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

/**
 * Keeps the badge as wide as its text instead of stretching it across the panel.
 */
const styles = StyleSheet.create({ badge: { alignItems: 'flex-start', marginTop: 4 } });
