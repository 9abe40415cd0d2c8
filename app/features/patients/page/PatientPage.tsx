/*
 * Loads a patient by id and shows their tabs in a layout that suits the window. Until there is
 * data, a bare header and the state of the fetch stand in its place; a refusal replaces the whole
 * page. The patient, the event and the means to refresh go down to the tabs as one object.
 */
import { useWindowDimensions } from 'react-native';

import { FetchedView } from '@/components/fetched/FetchedView';
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { LANDSCAPE, useOrientation } from '@/components/layout/useOrientation';
import { getPatientFullName } from '@/core/utils/texts';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_PATIENT_DETAILS } from '@/navigation/screens/patients';
import { useQuery } from '@/store';
import { GET_PATIENT_EVENT_FUTURE } from '@/store/patients/queries';

import { PatientMissing } from '../shared/PatientMissing';
import { CollapsingLayout } from './layout/CollapsingLayout';
import { TwoColumnLayout } from './layout/TwoColumnLayout';
import { type PatientTab, type PatientTabProps, usePatientTabs } from './tabs';
import { useNewPatientSheet } from './useNewPatientSheet';
import { usePatient } from './usePatient';

/** What a small tablet has in landscape. */
const TWO_COLUMNS_WIDTH = 960;

/**
 * Both layouts take these props, so the page can swap one for the other.
 */
export interface LayoutProps {
  tabs: readonly PatientTab[];
  content: PatientTabProps;
}

/** One patient: who they are, how to reach them, and all that the practice knows of them. */
export function PatientPage({
  patientId,
  eventId,
}: ScreenParams[typeof SCREEN_KEY_PATIENT_DETAILS]) {
  const { fetched, refusal } = usePatient(patientId);
  const tabs = usePatientTabs(patientId);
  // Along with the patient: asked by the overview alone, it would come later and move what is below.
  useQuery(GET_PATIENT_EVENT_FUTURE, { variables: { id: patientId ?? 0 }, skip: !patientId });
  // Hooks must run on each render, so the name is empty until the patient is there.
  useNewPatientSheet(fetched.data ? getPatientFullName(fetched.data) : '');
  const isLandscape = useOrientation() === LANDSCAPE;
  const hasRoom = useWindowDimensions().width >= TWO_COLUMNS_WIDTH;
  // Both conditions must hold: landscape at 959 still collapses, at 960 it gets two columns. A
  // change of layout mounts it anew, and state kept inside it is lost.
  const Layout = isLandscape && hasRoom ? TwoColumnLayout : CollapsingLayout;

  // Stays below the hooks, since returning earlier would change how many of them run between
  // renders.
  if (refusal) return <PatientMissing message={refusal} />;
  const { data: patient, refresh, isRefreshing } = fetched;
  // The separate header keeps a way back while there is no patient. FetchedView's child renders
  // nothing, because the layout takes over once data exists.
  return (
    <SafeAreaContainer testID="patient-page">
      {patient ? (
        <Layout tabs={tabs} content={{ patient, eventId, refresh, isRefreshing }} />
      ) : (
        <>
          <QvHeader onGoBack={popScreen} />
          <FetchedView fetched={fetched}>{() => null}</FetchedView>
        </>
      )}
    </SafeAreaContainer>
  );
}
