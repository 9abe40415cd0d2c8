import { useEffect } from 'react';

import { List } from '@/components/list/List';
import { QvSpinner } from '@/components/QvSpinner';
import { Background } from '@/components/views/Background';
import { PlainPage } from '@/components/views/PlainPage';
import { hideBootSplash } from '@/core/bootSplashState';
import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { WorkSans } from '@/design-system/ScaledText';
import { logoutAndResetStore } from '@/store/logout';

import type { DoctorRow } from './handleHosts';

interface ChooseDoctorProps {
  isLoading: boolean;
  doctors: DoctorRow[];
  onSelectDoctor: (doctor: DoctorRow) => void;
}

export function ChooseDoctor({ isLoading, doctors, onSelectDoctor }: ChooseDoctorProps) {
  useEffect(hideBootSplash, []);

  if (isLoading) return <QvSpinner />;
  if (doctors.length === 0) {
    return (
      <PlainPage
        message={loc.t('qr_section_mobile_error_no_clinics_allowed')}
        buttonText={loc.t('Salir_menu')}
        onPress={() => logoutAndResetStore()}
      />
    );
  }
  return (
    <Background testID="choose-doctor">
      <QvHeader
        renderLeft={<WorkSans size="xl">{loc.t('mobile_secretary_impersonate_doctor')}</WorkSans>}
      />
      <List
        data={doctors}
        keyExtractor={({ id }) => String(id)}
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
    </Background>
  );
}
