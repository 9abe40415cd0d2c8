/*
 * Switches the app lock off once the current PIN has been entered.
 */
import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { removeSecurityOnDevice } from '@/core/session/removeSecurity';
import { popScreen } from '@/navigation';

import { reportFailure } from '../useBiometrics';
import { CurrentPinScreen } from './CurrentPinScreen';

/**
 * Leaving and tracking wait for the removal: if that fails, the screen stays open and the failure
 * is reported.
 */
async function deactivate() {
  try {
    await removeSecurityOnDevice();
    popScreen();
    trackEvent('dappSecurity', 'disableSecurity');
  } catch (failure) {
    reportFailure(failure);
  }
}

export function RemoveSecurity() {
  return (
    <CurrentPinScreen
      title={loc.t('app_for_doctors_pin_access_configuration_remove_pin_title')}
      onSuccess={deactivate}
    />
  );
}
