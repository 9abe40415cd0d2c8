/*
 * Stands in for the camera screen while a permission is missing: it names the permission, offers a
 * button to the settings and a way back.
 */
import { StyleSheet, View } from 'react-native';

import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { SettingsButton } from '@/components/SettingsButton';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

/** Tells which permission is missing and where to give it. */
export function NoPermissions({ hasCameraPermission }: { hasCameraPermission: boolean }) {
  // The camera comes first: if both are missing, only the camera is named. With the camera
  // allowed, the text is about photos, which holds because the caller shows this screen only when
  // at least one is missing. `as const` keeps the keys as literal types; otherwise they would
  // widen to plain strings.
  const [title, description] = hasCameraPermission
    ? ([
        'doctors_app_manage_permissions_for_photos_title',
        'doctors_app_manage_permissions_for_photos_desc',
      ] as const)
    : ([
        'doctors_app_manage_permissions_for_camera_title',
        'doctors_app_manage_permissions_for_camera_desc',
      ] as const);
  return (
    <SafeAreaContainer>
      <QvScreenHeader onGoBack={popScreen} />
      <View style={styles.content}>
        <QvText type={textTypes.heading.h3SemiBold} align="center">
          {loc.t(title)}
        </QvText>
        <QvText align="center">{loc.t(description)}</QvText>
        <SettingsButton />
      </View>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 24, gap: 16 },
});
