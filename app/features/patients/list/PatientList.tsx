/*
 * Joins the patient query, the sections and the two ways to add patients into one searchable list.
 * The query's result is arranged into rows, which replace the raw data on the way to
 * PatientSearch. The same component serves browsing and picking for an appointment; the route's
 * params decide which.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_PATIENTS_SELECTION } from '@/navigation/screens/patients';

import { openPatientDetail } from '../shared/openPatientDetail';
import { PatientListItem } from '../shared/PatientListItem';
import { PatientSearch } from '../shared/PatientSearch';
import { SectionHeader } from '../shared/SectionHeader';
import { arrangeInSections } from '../shared/sections';
import { useGetPatients } from '../shared/useGetPatients';
import { ImportContactsBanner } from './ImportContactsBanner';
import { PatientListHeader } from './PatientListHeader';
import { useCreatePatient } from './useCreatePatient';
import { useOpenImport } from './useOpenImport';

type PatientListProps = ScreenParams[typeof SCREEN_KEY_PATIENTS_SELECTION];

/** The practice's patients from A to Z: a tab, and where the appointment form has one picked. */
export function PatientList(props: PatientListProps) {
  // The default applies to pressed rows only: without a handler in the params, a row opens the
  // patient's detail.
  const { isFromAppointmentForm = false, scheduleId, onPressPatient = openPatientDetail } = props;
  const search = useGetPatients({ scheduleId, onlyActive: isFromAppointmentForm });
  // Takes the props as they came, so onPressPatient stays undefined for the new patient's form
  // when the params hold none.
  const createPatient = useCreatePatient(props);
  const openImport = useOpenImport(props.importModalVisible);

  // Falls back to an empty list, so getSection and countSection exist before the data does.
  const { rows, getSection, countSection } = arrangeInSections(search.patients.data ?? []);
  // Only existing data is replaced. Before that the result passes unchanged, so the search can
  // tell patients not yet loaded from a list of none.
  const patients = search.patients.data ? { ...search.patients, data: rows } : search.patients;

  // The banner leaves as soon as something is typed. In the appointment form it gets no handler,
  // so there it can only show an import that is already running.
  return (
    <View style={styles.screen} testID="patients-list-container">
      <PatientListHeader onAddPatient={createPatient} />
      <PatientSearch
        search={{ ...search, patients }}
        renderRow={(patient) => (
          <PatientListItem
            patient={patient}
            onPressPatient={onPressPatient}
            hasCaret={!isFromAppointmentForm}
          />
        )}
        getSection={getSection}
        renderSection={(title) => <SectionHeader title={title} count={countSection(title)} />}
        hasStickySections
        ListHeaderComponent={
          search.searchText === '' ? (
            <ImportContactsBanner onImport={isFromAppointmentForm ? undefined : openImport} />
          ) : undefined
        }
        onImportPatient={openImport}
        onAddPatient={createPatient}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
