import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useOnChange } from '@/core/effects';
import { palette } from '@/design-system/palette';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_PATIENTS_SELECTION } from '@/navigation/screens/patients';

import { openPatientDetail } from '../shared/openPatientDetail';
import { PatientListItem } from '../shared/PatientListItem';
import { PatientSearch } from '../shared/PatientSearch';
import { sortPeopleIntoSections } from '../shared/sections';
import { useGetPatients } from '../shared/useGetPatients';
import { PatientListHeader } from './PatientListHeader';
import { PatientSectionHeader } from './PatientSectionHeader';
import { useCreatePatient } from './useCreatePatient';

type PatientListProps = ScreenParams[typeof SCREEN_KEY_PATIENTS_SELECTION];

/** The practice's patients from A to Z: a tab, and where the appointment form has one picked. */
export function PatientList(props: PatientListProps) {
  const { isFromAppointmentForm = false, scheduleId, onPressPatient = openPatientDetail } = props;
  const search = useGetPatients({ scheduleId, onlyActive: isFromAppointmentForm });
  const createPatient = useCreatePatient(props);
  const isFocused = useIsFocused();
  useOnChange(isFocused, () => {
    // Patients are created, changed and deleted on other screens.
    if (isFocused) search.patients.update?.();
  });

  const sections = sortPeopleIntoSections(search.patients.data ?? []);
  const counts = new Map(sections.map(({ title, data }) => [title, data.length]));
  const titles = new Map(sections.flatMap(({ title, data }) => data.map(({ id }) => [id, title])));
  const patients = search.patients.data
    ? { ...search.patients, data: sections.flatMap(({ data }) => data) }
    : search.patients;

  return (
    <View style={styles.screen} testID="patients-list-container">
      <PatientListHeader isPicker={isFromAppointmentForm} onAddPatient={createPatient} />
      <PatientSearch
        search={{ ...search, patients }}
        renderRow={(patient) => (
          <PatientListItem
            patient={patient}
            onPressPatient={onPressPatient}
            hasCaret={!isFromAppointmentForm}
          />
        )}
        getSection={({ id }) => titles.get(id) ?? ''}
        renderSection={(title) => <PatientSectionHeader title={title} count={counts.get(title)} />}
        hasStickySections
        onAddPatient={createPatient}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
