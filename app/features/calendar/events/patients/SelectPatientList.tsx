import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TextField } from '@/components/inputs/TextField';
import { QvSpinner, QvSpinnerSizes } from '@/components/QvSpinner';
import { SheetFlatList, useListScroll } from '@/components/sheets/frames';
import { loc } from '@/core/localisation';
import { Alignment } from '@/design-system/alignment';
import { palette } from '@/design-system/palette';
import { QvIcons } from '@/design-system/QvIcons';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import type { PatientRow } from '@/store/patients/types';

import { ErrorScreen } from '../../ErrorScreen';
import { EventHeader } from '../details/EventHeader';
import { PatientListItem } from './PatientListItem';
import { useGetPatients } from './useGetPatients';

interface SelectPatientListProps {
  onPressPatient: (patient: PatientRow) => void;
  onGoBack: () => void;
}

/** Room for what shows of the screen above the sheet. */
const ABOVE = 100;

/** A page of a sheet on which one of the practice's patients is picked. */
export function SelectPatientList({ onPressPatient, onGoBack }: SelectPatientListProps) {
  const { patients, loading, error, refetch, hasMore, loadMore, hasSearchText, setSearchText } =
    useGetPatients();
  const onScroll = useListScroll();
  const { top } = useSafeAreaInsets();
  const height = useWindowDimensions().height - top - ABOVE;
  const placeholder =
    patients.length === 0 &&
    (loading ? <QvSpinner full /> : error && <ErrorScreen failure={error} onRetry={refetch} />);

  return (
    <View style={[styles.page, { height }]}>
      <EventHeader title={loc.t('mis_pacientes')} onGoBack={onGoBack} />
      <View style={styles.search}>
        <TextField
          clearable
          iconName={QvIcons.ActionSearch}
          placeholder={loc.t('busca_por')}
          accessibilityLabel="searchPatient"
          onChangeText={setSearchText}
          testID="search-patient"
        />
      </View>
      {placeholder || (
        <SheetFlatList
          data={patients}
          keyExtractor={({ id }, index) => `${id}-${index}`}
          renderItem={({ item }) => (
            <PatientListItem patient={item} onPressPatient={onPressPatient} />
          )}
          ListFooterComponent={
            hasMore ? <QvSpinner size={QvSpinnerSizes.lg} /> : <QvSpacer size={6} />
          }
          ListEmptyComponent={<NoPatients hasSearchText={hasSearchText} />}
          onScroll={onScroll}
          onEndReached={loadMore}
          onEndReachedThreshold={0.2}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          style={styles.list}
        />
      )}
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
  search: { paddingHorizontal: 16, paddingBottom: 16 },
  list: { flex: 1 },
  empty: { padding: 32, gap: 8 },
});
