import type { ComponentProps } from 'react';

import { FetchedList } from '@/components/fetched/FetchedList';
import { loc } from '@/core/localisation';
import type { PatientRow } from '@/store/patients/types';

import { PatientListEmpty, type PatientListEmptyProps } from './PatientListEmpty';
import type { useGetPatients } from './useGetPatients';

type ListProps = ComponentProps<typeof FetchedList<PatientRow>>;

interface PatientSearchProps
  extends Omit<ListProps, 'list' | 'search' | 'empty'>,
    Omit<PatientListEmptyProps, 'hasSearchText'> {
  /** What `useGetPatients` gave. */
  search: ReturnType<typeof useGetPatients>;
}

/** In screens: by then the next page is there before the thumb. */
const PAGES_AHEAD = 3;

/** The patients with the box that searches them. */
export function PatientSearch({
  search: { patients, searchText, setSearchText },
  onAddPatient,
  onImportPatient,
  ...rest
}: PatientSearchProps) {
  const hasSearchText = searchText !== '';
  return (
    <FetchedList
      list={patients}
      empty={<PatientListEmpty {...{ hasSearchText, onAddPatient, onImportPatient }} />}
      search={{
        placeholder: loc.t('busca_por'),
        accessibilityLabel: 'searchPatient',
        onChangeText: setSearchText,
        testID: 'search-patient',
      }}
      onEndReachedThreshold={PAGES_AHEAD}
      // What is found can begin with others than those that were at hand.
      maintainVisibleContentPosition={{ disabled: hasSearchText }}
      {...rest}
    />
  );
}
