/*
 * Shows a link for a forgotten PIN; pressing it logs the user out and then marks the lock offer as
 * due again.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { setShouldShowSecurityActivationModal } from '@/core/session/lockFlags';
import { palette } from '@/design-system/palette';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { forceLogoutWithError } from '@/store/response/forceLogout';

/** A new login is the only way around the PIN; after it the lock is offered again. */
async function logOutAndStartOver() {
  // The logout is awaited first: if it rejects, neither the event nor the flag below follows.
  await forceLogoutWithError({ asToast: false });
  trackEvent('dappSecurity', 'forgotPin');
  // ActivationModal clears this flag as soon as it mounts, so without setting it again the offer
  // would not return after the new login.
  await setShouldShowSecurityActivationModal(true);
}

export function ForgotPin() {
  return (
    <View style={styles.block}>
      <QvText type={textTypes.body.smallRegular}>
        {loc.t('app_for_doctors_pin_access_configuration_forgotten_pin_title')}
      </QvText>
      <QvLink onPress={logOutAndStartOver} textProps={{ align: 'center' }} testID="forgot-pin">
        {loc.t('app_for_doctors_pin_access_configuration_forgotten_pin_descr_logout')}
      </QvLink>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingHorizontal: 16, backgroundColor: palette.white },
});
