/*
 * Offers biometrics once the PIN has been set, and both ways out lead back to the screen where the
 * flow began. That screen's key arrives in the route params. Enabling leaves only after biometrics
 * have been switched on, while closing keeps the PIN alone and confirms it with a toast.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { loc } from '@/core/localisation';
import { HeaderControl } from '@/design-system/headers/HeaderControl';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvButton } from '@/design-system/QvButton';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popToScreen } from '@/navigation';
import type { SecurityFlow } from '@/navigation/screens/security';

import { showShortSuccess, showSuccessToastPin } from '../pinToasts';
import { useBiometrics } from '../useBiometrics';
import { BiometricsPicture } from './BiometricsPicture';
import type { RouteWith } from './params';

/** The PIN is in force by now; biometrics come on top. */
export function EnableBiometric({ route }: RouteWith<SecurityFlow>) {
  const { originSecurityFlowScreenKey } = route.params;
  const { enableBiometricOnDevice } = useBiometrics();

  async function onEnable() {
    // On a negative answer the screen stays as it is, so the user can try again or decline.
    if (!(await enableBiometricOnDevice('modal'))) return;
    // Popping to the origin leaves the whole setup at once, so going back can't land on one of the
    // PIN steps.
    popToScreen(originSecurityFlowScreenKey);
    showShortSuccess(
      loc.t('app_for_doctors_pin_access_configuration_pin_set_biometrics_activated_toaster'),
    );
  }

  // Nothing has to be undone here: useConfirmPin stored the PIN and switched the lock on before it
  // opened this screen.
  function onClose() {
    showSuccessToastPin();
    popToScreen(originSecurityFlowScreenKey);
    trackEvent('dappSecurity', 'closeBiometric');
  }

  return (
    <SafeAreaContainer>
      <QvScreenHeader ContentRight={<HeaderControl onClose={onClose} />} />
      <View style={styles.texts}>
        <QvText type={textTypes.heading.h2SemiBold} numberOfLines={4}>
          {loc.t('app_for_doctors_pin_access_configuration_pin_set_title')}
        </QvText>
        <QvSpacer size={1} />
        <QvText numberOfLines={4}>
          {loc.t('app_for_doctors_pin_access_configuration_pin_set_descr')}
        </QvText>
      </View>
      <View style={styles.picture}>
        <BiometricsPicture />
      </View>
      <View style={styles.buttons}>
        <QvButton variant="primary" onPress={onEnable}>
          {loc.t('app_for_doctors_pin_access_configuration_pin_set_cta')}
        </QvButton>
        <QvSpacer size={1} />
        <QvButton variant="secondary" onPress={onClose}>
          {loc.t('app_for_doctors_pin_access_screen_cta_maybe_later')}
        </QvButton>
      </View>
    </SafeAreaContainer>
  );
}

/**
 * The picture takes the height left between texts and buttons. It needs this flexible box because
 * its SVG is sized at 100% of the parent.
 */
const styles = StyleSheet.create({
  texts: { marginHorizontal: 16 },
  picture: { flex: 1, margin: 24 },
  buttons: { margin: 20 },
});
