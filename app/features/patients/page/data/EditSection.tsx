/*
 * Shows a form with the fields of one section and a save link in its header. FreshPatient supplies
 * the patient, from which the form is set up; from then on the form's current values decide which
 * fields are shown. Leaving a text field calls back into the section's form hook, which also owns
 * what is shown as faulty.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { FormColumn } from '@/components/saving/FormColumn';
import { SaveLink } from '@/components/saving/SaveLink';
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

import { FreshPatient } from '../../shared/FreshPatient';
import { FieldInput } from './FieldInput';
import { listShownFields } from './fields';
import type { FormValues } from './formValues';
import { useSectionForm } from './useSectionForm';

export type SectionParams = ScreenParams[typeof SCREEN_KEY_PATIENT_DATA_EDIT_SECTION];

/** Edits one section of a patient's data. */
export function EditSection(params: SectionParams) {
  // The form is a component of its own because its hook needs a patient, which exists only inside
  // this callback, where no hook may be called.
  return (
    <FreshPatient patientId={params.patientId} header={<Header />}>
      {(patient) => <SectionForm patient={patient} params={params} />}
    </FreshPatient>
  );
}

/**
 * Used twice: bare while FreshPatient has no form to show, and with the save link inside the form.
 * Both close the same way.
 */
const Header = ({ children }: { children?: ReactNode }) => (
  <QvScreenHeader title={loc.t('edit')} safeArea onClose={popScreen} ContentRight={children} />
);

function SectionForm({ patient, params }: { patient: Patient; params: SectionParams }) {
  const { form, showFaults } = useSectionForm(patient, params);
  // The header sits inside Form, since the save link is given no handler and has to find the form
  // around it.
  return (
    <Background type="secondary">
      <Form form={form}>
        <Header>
          <SaveLink testID="save-patient" />
        </Header>
        <KeyboardAwareScrollView extraScrollHeight={20}>
          <FormColumn testID="patient-section-form">
            <Fields sectionId={params.sectionId} onLeave={showFaults} />
          </FormColumn>
        </KeyboardAwareScrollView>
      </Form>
    </Background>
  );
}

/**
 * Must be rendered inside Form, from which useValues takes the values.
 */
function Fields({
  sectionId,
  onLeave,
}: Pick<SectionParams, 'sectionId'> & { onLeave: () => void }) {
  // Reads what is being typed and not the stored patient, so a field that depends on another comes
  // or goes during editing.
  const { values } = useValues<FormValues>();
  // Keyed by id, so an input keeps its state when a field above it appears or vanishes.
  return listShownFields(sectionId, values, getLocalCountry().culture).map((field) => (
    <View key={field.id}>
      <FieldInput field={field} onLeave={onLeave} />
    </View>
  ));
}
