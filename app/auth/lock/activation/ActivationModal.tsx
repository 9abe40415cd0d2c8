/*
 * Presents the app lock with two ways out: creating a PIN, or closing, which the header and the
 * secondary button share. Showing the modal is enough to use up the offer, since the flag is
 * cleared on mount and not by either choice.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { loc } from '@/core/localisation';
import { setShouldShowSecurityActivationModal } from '@/core/session/lockFlags';
import { Alignment } from '@/design-system/alignment';
import { QvModalHeader } from '@/design-system/headers/QvModalHeader';
import { QvButton } from '@/design-system/QvButton';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen, replaceScreen } from '@/navigation';
import { SET_PIN_SCREEN_KEY } from '@/navigation/screens/security';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';

import { ShieldPicture } from './ShieldPicture';

function onClose() {
  popScreen();
  trackEvent('dappSecurity', 'closeSecurityModal');
}

function onCreate() {
  // Replacing takes the modal out of the stack, so going back from the PIN screen doesn't return
  // to the offer. The calendar is passed along because the last step of the setup pops to that
  // key.
  replaceScreen(SET_PIN_SCREEN_KEY, { originSecurityFlowScreenKey: SCREEN_KEY_CALENDAR });
  trackEvent('dappSecurity', 'createPinButton', { properties: { origin: 'modal' } });
}

/** Offers the lock, once. */
export function ActivationModal() {
  useEffect(() => {
    // A failed write is swallowed: it must not disturb the user, and at worst the offer comes up
    // another time.
    setShouldShowSecurityActivationModal(false).catch(() => undefined);
  }, []);

  return (
    <SafeAreaContainer testID="lock-offer">
      <QvModalHeader onClose={onClose} />
      <ActivateSecurityOnDevice />
    </SafeAreaContainer>
  );
}

/**
 * The title and picture scroll while the buttons stay below them, so the choice remains in reach
 * on a small screen.
 */
function ActivateSecurityOnDevice() {
  return (
    <View style={styles.body}>
      <ScrollView contentContainerStyle={styles.offer}>
        <QvText type={textTypes.heading.h2SemiBold} align={Alignment.Center}>
          {loc.t('app_for_doctors_pin_access_screen_title')}
        </QvText>
        <QvSpacer size={8} />
        <ShieldPicture />
        <QvSpacer size={8} />
      </ScrollView>
      <QvButton variant="primary" onPress={onCreate} testID="create-pin">
        {loc.t('app_for_doctors_pin_access_screen_cta_create')}
      </QvButton>
      <QvSpacer size={1} />
      <QvButton variant="secondary" onPress={onClose}>
        {loc.t('app_for_doctors_pin_access_screen_cta_maybe_later')}
      </QvButton>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20 },
  offer: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
