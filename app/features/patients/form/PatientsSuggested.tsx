import { StyleSheet } from 'react-native';

import { FetchedList } from '@/components/fetched/FetchedList';
import { useFetched } from '@/components/fetched/useFetched';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { Form } from '@/design-system/forms/Form';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { GET_SUGGESTED_PATIENTS } from '@/store/patients/queries';
import type { SuggestedPatient } from '@/store/patients/types';

import { openPatientDetail } from '../shared/openPatientDetail';
import { PatientListItem } from '../shared/PatientListItem';
import type { PatientFormParams } from './PatientEditCreate';
import { useNewPatient } from './usePatientForm';

/** People who look like the patient that is being created: one of them is taken, or all are others. */
export function PatientsSuggested(params: PatientFormParams) {
  const { isAppointmentForm = false, scheduleId, onPressPatient } = params;
  const { form, save, discard, isSaving } = useNewPatient(params, true);
  const { firstName, lastName, phone } = form.getValues();
  const suggested = useFetched(GET_SUGGESTED_PATIENTS, {
    variables: {
      firstName,
      lastName,
      phone,
      extraArgs: scheduleId ? { scheduleId } : undefined,
    },
    select: (data) => data.patientsSuggested,
  });

  function choose(patient: SuggestedPatient) {
    discard();
    if (onPressPatient) onPressPatient(patient);
    else openPatientDetail(patient);
  }

  return (
    <Background type="secondary">
      <Form form={form} />
      <QvHeader safeArea onGoBack={popScreen} />
      <ResponsiveContainer style={styles.texts} testID="patients-suggested">
        <QvText type={textTypes.heading.h3SemiBold} accessibilityRole="header">
          {loc.t('avoid_patients_duplication_alert_title')}
        </QvText>
        {firstName && lastName && (
          <QvText type={textTypes.body.smallRegular} color="gray600" testID="patient-full-name">
            {loc.t('avoid_patients_duplication_alert_body', {
              Name: getPatientFullName({ firstName, lastName }),
            })}
          </QvText>
        )}
      </ResponsiveContainer>
      <FetchedList
        list={suggested}
        renderRow={(patient) => (
          <PatientListItem
            patient={patient}
            onPressPatient={choose}
            hasCaret={!isAppointmentForm}
          />
        )}
      />
      <ResponsiveContainer style={styles.footer}>
        <QvButton
          variant="primary"
          size="lg"
          onPress={() => save(form.getValues())}
          isLoading={isSaving || suggested.status === 'loading'}
          testID="footer-button"
        >
          {loc.t('clinics_calendar_synchronization_cta_continue')}
        </QvButton>
      </ResponsiveContainer>
    </Background>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 8, paddingHorizontal: 24 },
  footer: { paddingHorizontal: 16 },
});
