/*
 * Draws the unlock screen: a greeting, the PIN pad and a footer. The pad hands a complete PIN or a
 * press on its biometric button to the unlock hook, and gets the error and the loading state back
 * from it. The component itself neither checks a PIN nor navigates. While an unlock is under way,
 * a spinner takes the footer's place from the help for a forgotten PIN.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ForgotPin } from '@/auth/lock/ForgotPin';
import { PinFooter } from '@/auth/lock/PinFooter';
import { PinCode } from '@/auth/lock/pad/PinCode';
import { useDisplayUserName } from '@/auth/lock/useDisplayUserName';
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { QvSpinner } from '@/components/QvSpinner';
import { hideBootSplash } from '@/core/bootSplashState';
import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { useUnlock } from './useUnlock';

/** Stands before the launch while the app lock is on: only the PIN or biometrics lead on. */
export function AuthLaunch() {
  // Without a name the greeting falls back to an anonymous text.
  const { displayUserName } = useDisplayUserName();
  const { enterPin, pinError, verifyBiometric, isBiometricEnabled, isLoading } = useUnlock();
  // Runs once after the first render. The user has to act here, so the splash can't wait for the
  // launch to end.
  useEffect(hideBootSplash, []);

  return (
    <SafeAreaContainer testID="unlock-screen">
      <View style={styles.header}>
        <QvIcon name={QvIcons.LogosKelvora} size="4xl" color="blue" />
        <QvText type={textTypes.heading.h2SemiBold} align="center">
          {displayUserName
            ? `${loc.t('app_for_doctors_security_access_title', { patient: displayUserName })}.`
            : loc.t('app_for_doctors_explore_header_hello_anonymous')}
        </QvText>
        <QvSpacer size={0.5} />
        <QvText type={textTypes.heading.h3Regular} align="center">
          {loc.t('app_for_doctors_security_access_subtitle')}
        </QvText>
      </View>
      <QvSpacer size={0.5} />
      <PinCode
        onFulfill={enterPin}
        pinError={pinError}
        isBiometricEnabled={isBiometricEnabled}
        onPressBiometric={verifyBiometric}
        isLoading={isLoading}
      />
      <PinFooter>{isLoading ? <QvSpinner full={false} /> : <ForgotPin />}</PinFooter>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: 24, paddingHorizontal: 16 },
});
