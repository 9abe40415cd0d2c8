/*
 * Fills a page of a sheet with a searchable list of patients under a header that leads back. The
 * search state comes from `useGetPatients` and is handed to `PatientSearch`, which draws each
 * patient through `renderRow`. A pressed row goes straight to the caller, and the page doesn't
 * close itself: leaving it is up to `onPressPatient` and `onGoBack`.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SheetScrollView } from '@/components/sheets/frames/SheetWindow';
import { useListScroll } from '@/components/sheets/frames/scrollOffset';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { PatientListItem } from '@/features/patients/shared/PatientListItem';
import { PatientSearch } from '@/features/patients/shared/PatientSearch';
import { useGetPatients } from '@/features/patients/shared/useGetPatients';
import type { PatientRow } from '@/store/patients/types';

import { EventHeader } from '../details/EventHeader';

interface SelectPatientListProps {
  onPressPatient: (patient: PatientRow) => void;
  onGoBack: () => void;
}

/** Room for what shows of the screen above the sheet. */
const ABOVE = 100;

/** A page of a sheet on which one of the practice's patients is picked. */
export function SelectPatientList({ onPressPatient, onGoBack }: SelectPatientListProps) {
  const search = useGetPatients();
  const onScroll = useListScroll();
  const { top } = useSafeAreaInsets();
  // The page gets a fixed height that follows the window: 800 high with a top inset of 50 gives
  // 800 - 50 - 100 = 650.
  const height = useWindowDimensions().height - top - ABOVE;

  return (
    <View style={[styles.page, { height }]}>
      <EventHeader title={loc.t('mis_pacientes')} onGoBack={onGoBack} />
      <PatientSearch
        search={search}
        renderRow={(patient) => (
          <PatientListItem patient={patient} onPressPatient={onPressPatient} />
        )}
        renderScrollComponent={SheetScrollView}
        onScroll={onScroll}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: palette.white } });
