/*
 * Lets the user link a patient to the form, swap it for another or take it off. Without a patient
 * there is only a link that opens the list. With one, pressing the panel opens the same list and
 * the icon beside it clears the field. The choice comes back through callbacks that are passed
 * along with the switch to the list page.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import type { SwitchView } from '@/components/sheets/frames/NavigationContainer';
import { loc } from '@/core/localisation';
import { useField } from '@/design-system/forms/useField';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { Touchable } from '@/design-system/Touchable';
import { PatientPanel } from '@/features/patients/shared/PatientPanel';

import type { LinkedPatient } from '../../requests/reminders';
import { REMINDER_FORM_FIELDS, SELECT_PATIENT_LIST } from '../views';

interface FormPatientFieldProps {
  name: string;
  /** Of the form's own pages. */
  switchView: SwitchView;
}

/** A row of the patients list names the insurance in fields of its own. */
const withInsurance = (patient: LinkedPatient): LinkedPatient => ({
  ...patient,
  insurance: {
    id: patient.insurance?.id ?? patient.insuranceId ?? null,
    name: patient.insurance?.name ?? patient.insuranceName ?? null,
  },
});

export function FormPatientField({ name, switchView }: FormPatientFieldProps) {
  const { value, setValue } = useField(name);
  // The field's value is the whole patient and not just an id, so the panel can show it without a
  // request.
  const patient: LinkedPatient | null = value;

  function openPicker() {
    trackEvent('dappReminders', 'linkPatient');
    // Returning names the form page explicitly, and both the list's back button and a picked
    // patient use it.
    const onGoBack = () => switchView(REMINDER_FORM_FIELDS);
    switchView(SELECT_PATIENT_LIST, {
      onGoBack,
      onPressPatient: (picked: LinkedPatient) => {
        // The field is set before the page changes, and going back without picking leaves it as it
        // was.
        setValue(picked);
        onGoBack();
      },
    });
  }

  if (!patient) {
    return (
      <View style={styles.link}>
        <QvLink onPress={openPicker} testID="link-patient">
          {loc.t('reminders_link_with_patient')}
        </QvLink>
      </View>
    );
  }
  // The insurance is reshaped for display only: the form keeps the patient as it was picked.
  return (
    <View style={styles.box}>
      <Touchable onPress={openPicker} hasInnerRing style={styles.panel} testID="linked-patient">
        <PatientPanel patient={withInsurance(patient)} />
      </Touchable>
      <QvIcon
        name={QvIcons.ActionCloseCircle}
        size="xs"
        color="blue"
        onPress={() => setValue(null)}
        accessibilityLabel={loc.t('delete_generic')}
        testID="unlink-patient"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  link: { alignItems: 'center' },
  box: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.gray300,
  },
  panel: { flex: 1, paddingVertical: 12, paddingLeft: 16 },
});
