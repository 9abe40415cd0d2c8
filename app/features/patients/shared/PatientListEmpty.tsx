import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { Alignment } from '@/design-system/alignment';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

export interface PatientListEmptyProps {
  hasSearchText: boolean;
  onAddPatient?: () => void;
  onImportPatient?: () => void;
}

export function PatientListEmpty({
  hasSearchText,
  onAddPatient,
  onImportPatient,
}: PatientListEmptyProps) {
  const [icon, title, description] = hasSearchText
    ? ([
        QvIcons.ActionSearch,
        'import_contacts_searching_contacts_zero_contacts_title',
        'import_contacts_searching_contacts_no_found_desc',
      ] as const)
    : ([
        QvIcons.HumanPatients,
        'import_contacts_empty_state_title',
        'import_contacts_empty_state_descr',
      ] as const);
  return (
    <View style={styles.page} testID="empty-list">
      <View style={styles.circle}>
        <QvIcon name={icon} size="5xl" color="blueDark" />
      </View>
      <View style={styles.texts}>
        <QvText type={textTypes.heading.h2SemiBold} align={Alignment.Center}>
          {loc.t(title)}
        </QvText>
        <QvText color="gray600" align={Alignment.Center}>
          {loc.t(description)}
        </QvText>
      </View>
      {onAddPatient && (
        <QvButton size="lg" onPress={onAddPatient} testID="empty-add-patient">
          {loc.t('app_shortcuts_android_ios_title_create_patient')}
        </QvButton>
      )}
      {onImportPatient && (
        <QvButton
          size="lg"
          variant="primary"
          onPress={onImportPatient}
          testID="empty-import-contacts"
        >
          {loc.t('import_contacts_modal_cta_import')}
        </QvButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 24 },
  circle: {
    width: 120,
    height: 120,
    borderRadius: 60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blueLight,
  },
  texts: { gap: 8, maxWidth: 400 },
});
