/*
 * Shows a message with a single button that opens the app's settings. It neither asks for the
 * permission nor watches for it: the import screen swaps this page for another once `isAllowed` is
 * true.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { openAppSettings } from '@/platform/links';

import { IllustratedMessage } from '../shared/IllustratedMessage';

/** The user has refused the address book: only the system's settings can change that. */
export const PermissionPage = () => (
  <View style={styles.page} testID="contacts-permission">
    <IllustratedMessage
      picture={QvIcons.ActionLock}
      title={loc.t('import_contacts_permissions_title')}
      description={loc.t('import_contacts_permissions_descr')}
    />
    <QvButton size="lg" variant="primary" onPress={() => openAppSettings()}>
      {loc.t('import_contacts_permissions_cta')}
    </QvButton>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, padding: 16 } });
