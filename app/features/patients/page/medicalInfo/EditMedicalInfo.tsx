/*
 * Edits three free texts about a patient and saves them together. `FreshPatient` supplies the
 * patient, and only then is `MedicalInfoForm` mounted, so its hook starts from loaded data. The
 * header is drawn in two ways: bare when handed to `FreshPatient`, and with a save link inside the
 * form. A link parameter can make the form open at one of the fields.
 */
import { type ReactNode, useRef } from 'react';
import { type ScrollView, View } from 'react-native';

import { FormTextField } from '@/components/inputs/formFields';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { FormColumn } from '@/components/saving/FormColumn';
import { SaveLink } from '@/components/saving/SaveLink';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { Form } from '@/design-system/forms/Form';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { ScreenTitle } from '@/design-system/headers/ScreenTitle';
import { popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_EDIT_MEDICAL_INFO } from '@/navigation/screens/patients';
import type { MedicalInformation, Patient } from '@/store/patients/types';

import { FreshPatient } from '../../shared/FreshPatient';
import { labels, useMedicalInfoForm } from './useMedicalInfoForm';

export type MedicalInfoParams = ScreenParams[typeof SCREEN_KEY_EDIT_MEDICAL_INFO];

/**
 * Applies to each field by itself, not to the three together.
 */
const MOST_CHARACTERS = 4000;

interface Field {
  name: keyof MedicalInformation;
  /** The form opens there. */
  link?: MedicalInfoParams['linkParam'];
}

/**
 * The order here is the order on the screen. Allergies come first and need no link, as the form
 * opens at its top anyway.
 */
const fields: Field[] = [
  { name: 'patientAllergies' },
  { name: 'patientPrecedents', link: 'background' },
  { name: 'patientMedications', link: 'medication' },
];

/** What to know of a patient before treating them. */
export function EditMedicalInfo(params: MedicalInfoParams) {
  return (
    <FreshPatient patientId={params.patientId} header={<Header />}>
      {(patient) => <MedicalInfoForm patient={patient} params={params} />}
    </FreshPatient>
  );
}

/**
 * The children take the right side. The save link is passed this way because it gets no form as a
 * prop, and the whole header therefore sits within `Form`.
 */
const Header = ({ children }: { children?: ReactNode }) => (
  <QvHeader
    align="left"
    safeArea
    onGoBack={popScreen}
    renderContent={<ScreenTitle>{loc.t('antecedentes')}</ScreenTitle>}
    renderRight={children}
  />
);

/**
 * Kept apart from the screen because the hook needs a patient, which the screen doesn't have until
 * `FreshPatient` calls its child.
 */
function MedicalInfoForm({ patient, params }: { patient: Patient; params: MedicalInfoParams }) {
  const { form } = useMedicalInfoForm(patient);
  const scroller = useRef<ScrollView>(null);
  return (
    <Background type="secondary">
      <Form form={form}>
        <Header>
          <SaveLink testID="save-patient" />
        </Header>
        <KeyboardAwareScrollView ref={scroller} extraScrollHeight={17}>
          <FormColumn>
            {fields.map(({ name, link }) => (
              <View
                key={name}
                onLayout={({ nativeEvent }) => {
                  // A field's position is known only once it is laid out, so the scrolling waits
                  // for this event. With `medication` as the parameter, the first two fields
                  // return here and the third scrolls to its own top. Without a parameter no field
                  // does.
                  if (!link || link !== params.linkParam) return;
                  scroller.current?.scrollTo({ y: nativeEvent.layout.y, animated: false });
                }}
              >
                <FormTextField
                  name={name}
                  label={loc.t(labels[name])}
                  multiline
                  maxLength={MOST_CHARACTERS}
                  autoCapitalize="sentences"
                  testID={`edit-${name}`}
                />
              </View>
            ))}
          </FormColumn>
        </KeyboardAwareScrollView>
      </Form>
    </Background>
  );
}
