/*
 * Shows the state of the app lock and lets the user switch it on or off, change its PIN and choose
 * biometrics. State and handlers come from a single call of useSecuritySettings and are spread
 * into the two parts below, which keep nothing themselves. A press therefore only calls a handler,
 * and the screen changes when the hook's values do.
 */
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { isFirstTimeShowingSecuritySettingsAtom } from '@/core/firstVisits';
import { loc } from '@/core/localisation';
import { Alignment } from '@/design-system/alignment';
import { Switch } from '@/design-system/choices/Switch';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { ListItem } from '@/design-system/list/ListItem';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvDivider } from '@/design-system/QvDivider';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

import { BiometricIcon } from '../pad/BiometricIcon';
import { useSecuritySettings } from './useSecuritySettings';

/**
 * Taken from the hook, so a value added or renamed there reaches the parts below without a second
 * list to keep in step.
 */
type Settings = ReturnType<typeof useSecuritySettings>;

export function SecuritySettings() {
  const settings = useSecuritySettings();
  const { isSecurityEnabled, isBiometricSupported, onResetPinCodeValue } = settings;
  const setIsFirstTime = useSetAtom(isFirstTimeShowingSecuritySettingsAtom);
  // Opening the screen is enough to end its first time, whatever the user does here. The setter of
  // an atom stays the same between renders, so this runs once per mount.
  useEffect(() => setIsFirstTime(false), [setIsFirstTime]);

  // Changing the PIN is offered only while the lock is on, since that path begins by asking for
  // the PIN in force. Without biometric support the whole row goes, together with its divider.
  return (
    <SafeAreaContainer>
      <QvScreenHeader
        align={Alignment.Left}
        title={loc.t('app_for_doctors_settings_security_PIN_access_title')}
        onGoBack={popScreen}
        ContentRight={
          isSecurityEnabled && (
            <QvLink variant="secondary" onPress={onResetPinCodeValue}>
              {loc.t('app_for_doctors_settings_security_PIN_access_cta_change')}
            </QvLink>
          )
        }
      />
      <QvDivider />
      <ScrollView style={styles.body}>
        <ResponsiveContainer noPadding>
          <ListItem>
            <LockState {...settings} />
          </ListItem>
          <QvDivider />
          {isBiometricSupported && <BiometricsRow {...settings} />}
        </ResponsiveContainer>
      </ScrollView>
    </SafeAreaContainer>
  );
}

/**
 * Offers only the step that leads away from the present state. Neither button switches anything at
 * once: one opens the screen that asks for the current PIN, the other the steps that set up a new
 * one.
 */
function LockState({ isSecurityEnabled, onRemoveSecurity, onActivateSecurity }: Settings) {
  return (
    <View style={styles.state}>
      <QvText>
        {isSecurityEnabled
          ? loc.t('app_for_doctors_settings_security_on_description')
          : loc.t('app_for_doctors_settings_security_off_description')}
      </QvText>
      {isSecurityEnabled ? (
        <QvButton variant="danger" onPress={onRemoveSecurity}>
          {loc.t('app_for_doctors_settings_security_on_cta_deactivate')}
        </QvButton>
      ) : (
        <QvButton variant="primary" onPress={onActivateSecurity} testID="create-pin">
          {loc.t('app_for_doctors_pin_access_screen_cta_create')}
        </QvButton>
      )}
    </View>
  );
}

/**
 * Stays visible while the lock is off, but dimmed and with its switch disabled, as biometrics come
 * on top of a PIN. The switch shows biometricValue and not the last tap, so a change that fails to
 * take hold does not count as on.
 */
function BiometricsRow({
  isSecurityEnabled,
  isBiometricLoading,
  biometricValue,
  onChangeBiometricValue,
}: Settings) {
  // Used twice: as the visible heading and as the switch's label for screen readers.
  const title = loc.t('app_for_doctors_settings_security_biometrics_access_title');
  return (
    <>
      <View style={!isSecurityEnabled && styles.dimmed}>
        <ListItem
          renderLeft={<BiometricIcon />}
          renderRight={
            <Switch
              value={biometricValue}
              onValueChange={onChangeBiometricValue}
              isDisabled={!isSecurityEnabled}
              isLoading={isBiometricLoading}
              accessibilityLabel={title}
            />
          }
        >
          <QvText type={textTypes.heading.h3SemiBold}>{title}</QvText>
          <QvText>{loc.t('app_for_doctors_settings_security_biometrics_access_descr')}</QvText>
        </ListItem>
      </View>
      <QvDivider />
    </>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: palette.white },
  state: { gap: 16, alignItems: 'flex-start' },
  dimmed: { opacity: 0.5 },
});
