import { useState } from 'react';

import { getFailed } from '@/components/fetched/FailedPart';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { QvSpinner } from '@/components/QvSpinner';
import { FormColumn } from '@/components/saving/FormColumn';
import type { useSavedForm } from '@/components/saving/useSavedForm';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { Background } from '@/components/views/Background';
import { useOnMount } from '@/core/effects';
import { FB_REMOTE_CONFIG_REGISTRY, useRemoteConfig } from '@/core/remoteConfig';
import { Form } from '@/design-system/forms/Form';
import { getPreviousScene } from '@/navigation';
import { SCREEN_KEY_PATIENT_DETAILS, SCREEN_KEY_PATIENT_EDIT } from '@/navigation/screens/patients';
import { useQuery } from '@/store';
import { GET_PLACES } from '@/store/facility/queries';
import { GET_ALL_INSURANCE } from '@/store/insurances/queries';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import type { PatientFormParams } from './PatientEditCreate';
import { PatientFields } from './PatientFields';
import { PatientFormHeader } from './PatientFormHeader';
import type { PatientValues } from './patientValues';
import { SavePatientLink } from './SavePatientLink';

interface PatientFormProps
  extends Pick<ReturnType<typeof useSavedForm<PatientValues>>, 'form' | 'isRestored'> {
  params: PatientFormParams;
  isEditing?: boolean;
}

/** From a patient's page all basic data is asked for, from elsewhere only what is needed at once. */
const openedFromPatient = () =>
  [SCREEN_KEY_PATIENT_DETAILS, SCREEN_KEY_PATIENT_EDIT].some((key) => key === getPreviousScene());

/** Lets the form come to rest before the start guide explains it. */
const GUIDE_DELAY = 1300;

export function PatientForm({ params, form, isRestored, isEditing = false }: PatientFormProps) {
  const places = useQuery(GET_PLACES);
  const insurances = useQuery(GET_ALL_INSURANCE);
  const { profile, loading } = useGetDoctor();
  const [isComplete] = useState(openedFromPatient);
  const asksForConsent = Boolean(useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.showGDPRconsent));

  useOnMount(() => {
    if (!params.showCreatePatientGuide || isRestored) return;
    showBottomSheet({ sheetId: SHEETS_IDS.PATIENT_DETAILS, delay: GUIDE_DELAY });
  });
  const needs = { isComplete, asksForConsent };

  return (
    <Background type="secondary" testID="patients-form">
      <Form form={form}>
        <PatientFormHeader isEditing={isEditing}>
          <SavePatientLink isEditing={isEditing} needs={needs} />
        </PatientFormHeader>
        {places.loading || insurances.loading || loading ? (
          <QvSpinner />
        ) : (
          <KeyboardAwareScrollView
            extraScrollHeight={17}
            resetScrollToCoords={TOP}
            keyboardShouldPersistTaps="handled"
          >
            <FormColumn>
              <PatientFields
                {...needs}
                places={places.data?.places ?? []}
                failedPlaces={getFailed(places)}
                insurances={insurances.data?.insurances ?? []}
                failedInsurances={getFailed(insurances)}
                countryCode={profile.countryCode}
              />
            </FormColumn>
          </KeyboardAwareScrollView>
        )}
      </Form>
    </Background>
  );
}

const TOP = { x: 0, y: 0 };
