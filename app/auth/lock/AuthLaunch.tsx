/*
 * Draws the unlock screen: a greeting, the PIN pad and a footer. What acts here comes from
 * useUnlock, so the pad hands its code and its biometric button straight to that hook, and the
 * hook's error and loading state flow back down as props.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvSpinner } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { QvIcon, QvIcons, QvSpacer, QvText, textTypes } from '@/design-system';
import { hideBootSplash } from '@/shell/bootSplashState';

import { ForgotPin } from './ForgotPin';
import { PinFooter } from './PinFooter';
import { PinCode } from './pad/PinCode';
import { StyledWrapper } from './StyledWrapper';
import { useDisplayUserName } from './useDisplayUserName';
import { useUnlock } from './useUnlock';

/** Stands before the launch while the app lock is on: only the PIN or biometrics lead on. */
export function AuthLaunch() {
  const { displayUserName } = useDisplayUserName();
  const { enterPin, pinError, verifyBiometric, isBiometricEnabled, isLoading } = useUnlock();
  // Effects run after the first render is committed, so the lock is already in place when the
  // splash goes. The empty list keeps later renders from hiding it again.
  useEffect(hideBootSplash, []);

  // While isLoading holds, the spinner replaces the forgotten-PIN link, so a logout can't be
  // started from here in the middle of an unlock.
  return (
    <StyledWrapper testID="unlock-screen">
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
    </StyledWrapper>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: 24, paddingHorizontal: 16 },
});
