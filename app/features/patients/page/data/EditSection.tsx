import { StyleSheet, View } from 'react-native';

import { FetchedView } from '@/components/fetched/FetchedView';
import { useOutcome } from '@/components/fetched/useOutcome';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { Form } from '@/design-system/forms/Form';
import { useValues } from '@/design-system/forms/useValues';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_PATIENT_DATA_EDIT_SECTION } from '@/navigation/screens/patients';
import type { Patient } from '@/store/patients/types';

import { SaveLink } from '../SaveLink';
import { useFreshPatient } from '../useFreshPatient';
import { FieldInput } from './FieldInput';
import { listShownFields } from './fields';
import type { FormValues } from './formValues';
import { useSectionForm } from './useSectionForm';

export type SectionParams = ScreenParams[typeof SCREEN_KEY_PATIENT_DATA_EDIT_SECTION];

/** Edits one section of a patient's data. */
export function EditSection(params: SectionParams) {
  const { patientId } = params;
  const fetched = useOutcome(useFreshPatient(patientId), {
    question: patientId,
    select: (patient) => patient,
  });
  if (fetched.data) return <SectionForm patient={fetched.data} params={params} />;
  return (
    <Background type="secondary">
      <Header />
      <FetchedView fetched={fetched}>{() => null}</FetchedView>
    </Background>
  );
}

const Header = ({ isSaving }: { isSaving?: boolean }) => (
  <QvScreenHeader
    title={loc.t('edit')}
    safeArea
    onClose={isSaving ? () => {} : popScreen}
    ContentRight={isSaving !== undefined && <SaveLink isSaving={isSaving} />}
  />
);

function SectionForm({ patient, params }: { patient: Patient; params: SectionParams }) {
  const { form, submit, isSaving, showFaults } = useSectionForm(patient, params);
  return (
    <Background type="secondary">
      <Form form={form} onSubmit={submit}>
        <Header isSaving={isSaving} />
        <KeyboardAwareScrollView extraScrollHeight={20}>
          <ResponsiveContainer
            pointerEvents={isSaving ? 'none' : 'auto'}
            style={styles.fields}
            testID="patient-section-form"
          >
            <Fields sectionId={params.sectionId} onLeave={showFaults} />
          </ResponsiveContainer>
        </KeyboardAwareScrollView>
      </Form>
    </Background>
  );
}

function Fields({
  sectionId,
  onLeave,
}: Pick<SectionParams, 'sectionId'> & { onLeave: () => void }) {
  const { values } = useValues<FormValues>();
  return listShownFields(sectionId, values, getLocalCountry().culture).map((field) => (
    <View key={field.id}>
      <FieldInput field={field} onLeave={onLeave} />
    </View>
  ));
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 16, gap: 16 },
});
