/*
 * Lists a patient's allergies, background and medications under a heading with an edit button, or
 * renders nothing for users who may not see them. The rows come from a table that pairs each field
 * with its title and the text for an empty one. The pen opens the form that edits all of them.
 */
import { StyleSheet, View } from 'react-native';

import { loc, type TranslationKey } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Roboto } from '@/design-system/ScaledText';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_EDIT_MEDICAL_INFO } from '@/navigation/screens/patients';
import type { MedicalInformation, Patient } from '@/store/patients/types';

import { useCanSeeBackground } from '../useCanSeeBackground';

/**
 * `field` serves three ends: it reads the patient, keys the row and becomes its test ID.
 */
const rows: [field: keyof MedicalInformation, title: TranslationKey, missing: TranslationKey][] = [
  ['patientAllergies', 'ehr_doctor_allergies', 'mobile_ehr_no_allergy_yet'],
  ['patientPrecedents', 'ehr_doctor_medical_background', 'mobile_ehr_no_medical_background_yet'],
  ['patientMedications', 'ehr_doctor_medication', 'mobile_ehr_no_medication_yet'],
];

/** What to know before treating the patient, for those who may. */
export function MedicalBackground({ patient }: { patient: Patient }) {
  // The hook runs on every render and no other follows it, so returning early doesn't upset the
  // order of hooks.
  if (!useCanSeeBackground()) return null;
  // No link parameter is passed, so the form opens at its top.
  const edit = () => openScreenWithPush(SCREEN_KEY_EDIT_MEDICAL_INFO, { patientId: patient.id });
  // A row's subtitle has three cases. A field that is null or undefined leaves it blank, as
  // nothing is known. An empty list, or a first entry without a description, shows the "missing"
  // text. Otherwise the first entry's description appears; later entries are not shown.
  return (
    <View testID="medical-background">
      <View style={styles.heading}>
        <Roboto weight="semiBold" accessibilityRole="header">
          {loc.t('antecedentes')}
        </Roboto>
        <QvIcon
          name={QvIcons.ActionPen}
          size="md"
          offset="right"
          onPress={edit}
          accessibilityLabel={`${loc.t('edit')}: ${loc.t('antecedentes')}`}
          testID="edit-medical-background"
        />
      </View>
      {rows.map(([field, title, missing]) => (
        <View key={field}>
          <ListItem testID={field}>
            <ListItemTitle>{loc.t(title)}</ListItemTitle>
            <ListItemSubtitle numberOfLines={undefined}>
              {patient[field] && (patient[field][0]?.description || loc.t(missing))}
            </ListItemSubtitle>
          </ListItem>
          <QvDivider />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    paddingHorizontal: 24,
  },
});
