import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FetchedList } from '@/components/fetched/FetchedList';
import { useFetchedList } from '@/components/fetched/useFetchedList';
import { SheetScrollView } from '@/components/sheets/frames/SheetWindow';
import { useListScroll } from '@/components/sheets/frames/scrollOffset';
import { loc } from '@/core/localisation';
import { Alignment } from '@/design-system/alignment';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { GET_PATIENTS_LIST } from '@/store/patients/queries';
import type { PatientRow } from '@/store/patients/types';

import { EventHeader } from '../details/EventHeader';
import { PatientListItem } from './PatientListItem';

interface SelectPatientListProps {
  onPressPatient: (patient: PatientRow) => void;
  onGoBack: () => void;
}

/** Room for what shows of the screen above the sheet. */
const ABOVE = 100;

/** The practice's patients whose data match the text, page by page. */
const usePatients = (filter: string) =>
  useFetchedList(GET_PATIENTS_LIST, {
    variables: { pageNumber: 1, pageSize: 20, orderBy: 'firstName', filter },
    getPage: ({ getPatientsList: answer }) => {
      const { page, pageNumber, pagesAmount } = answer ?? {};
      const current = pageNumber ?? 1;
      return { rows: page, next: current < (pagesAmount ?? 0) && { pageNumber: current + 1 } };
    },
  });

/** A page of a sheet on which one of the practice's patients is picked. */
export function SelectPatientList({ onPressPatient, onGoBack }: SelectPatientListProps) {
  const [searchText, setSearchText] = useState('');
  const patients = usePatients(searchText);
  const onScroll = useListScroll();
  const { top } = useSafeAreaInsets();
  const height = useWindowDimensions().height - top - ABOVE;

  return (
    <View style={[styles.page, { height }]}>
      <EventHeader title={loc.t('mis_pacientes')} onGoBack={onGoBack} />
      <FetchedList
        list={patients}
        renderRow={(patient) => (
          <PatientListItem patient={patient} onPressPatient={onPressPatient} />
        )}
        empty={<NoPatients hasSearchText={searchText !== ''} />}
        search={{
          placeholder: loc.t('busca_por'),
          accessibilityLabel: 'searchPatient',
          onChangeText: setSearchText,
          testID: 'search-patient',
        }}
        renderScrollComponent={SheetScrollView}
        onScroll={onScroll}
      />
    </View>
  );
}

function NoPatients({ hasSearchText }: { hasSearchText: boolean }) {
  const [title, description] = hasSearchText
    ? ([
        'import_contacts_searching_contacts_zero_contacts_title',
        'import_contacts_searching_contacts_no_found_desc',
      ] as const)
    : (['import_contacts_empty_state_title', 'import_contacts_empty_state_descr'] as const);
  return (
    <View style={styles.empty}>
      <QvText type={textTypes.heading.h3SemiBold} align={Alignment.Center}>
        {loc.t(title)}
      </QvText>
      <QvText color="gray600" align={Alignment.Center}>
        {loc.t(description)}
      </QvText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: palette.white },
  empty: { padding: 32, gap: 8 },
});
