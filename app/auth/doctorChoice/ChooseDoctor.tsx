import { useEffect } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import {
  ListItem,
  ListItemSubtitle,
  ListItemTitle,
  palette,
  QvDivider,
  QvHeader,
  QvIcon,
  QvIcons,
  WorkSans,
} from '@/design-system';
import { hideBootSplash } from '@/shell/bootSplashState';

import { ChoiceMessage } from './ChoiceMessage';
import type { DoctorRow } from './handleHosts';

interface ChooseDoctorProps {
  isLoading: boolean;
  doctors: DoctorRow[];
  onSelectDoctor: (doctor: DoctorRow) => void;
}

export function ChooseDoctor({ isLoading, doctors, onSelectDoctor }: ChooseDoctorProps) {
  useEffect(hideBootSplash, []);

  if (isLoading) {
    return (
      <View style={styles.loading} testID="loading">
        <ActivityIndicator size="large" color={palette.blueDark} />
      </View>
    );
  }
  if (doctors.length === 0) {
    return <ChoiceMessage text={loc.t('qr_section_mobile_error_no_clinics_allowed')} />;
  }
  return (
    <View style={styles.page} testID="choose-doctor">
      <ChooseDoctorHeader />
      <FlatList
        data={doctors}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={QvDivider}
        renderItem={({ item }) => (
          <ListItem
            size="md"
            onPress={() => onSelectDoctor(item)}
            accessibilityLabel={item.name}
            testID={`doctor-${item.id}`}
            renderLeft={<QvIcon name={QvIcons.HumanUserFilled} />}
            renderRight={<QvIcon name={QvIcons.CaretCaretRight} />}
          >
            <ListItemTitle>{item.name}</ListItemTitle>
            <ListItemSubtitle>{item.username}</ListItemSubtitle>
          </ListItem>
        )}
      />
    </View>
  );
}

const ChooseDoctorHeader = () => (
  <QvHeader
    renderLeft={<WorkSans size="xl">{loc.t('mobile_secretary_impersonate_doctor')}</WorkSans>}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.gray100 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { paddingTop: 16, width: '100%', maxWidth: 928, alignSelf: 'center' },
});
