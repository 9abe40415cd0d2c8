import { trackEvent } from '@/analytics';
import { PIN_CODE } from '@/core/session/constants';
import { popScreen, popToScreen, replaceScreen } from '@/navigation';
import { ENABLE_BIOMETRIC_SCREEN_KEY } from '@/navigation/screens/security';
import { secureStorage } from '@/platform/secureStorage';

import { showSuccessToastPin } from '../pinToasts';
import { setSecurityOnDevice } from '../securityOnDevice';
import { useRepeatedPin } from '../useRepeatedPin';
import type { PinConfirmation } from './params';

/** Switches the lock on once the new PIN has been entered twice. */
export function useConfirmPin({ pin, originSecurityFlowScreenKey }: PinConfirmation) {
  async function onMatch(code: string) {
    await secureStorage.setSecrets(PIN_CODE, { pin: code }, false);
    await setSecurityOnDevice();
    if (await secureStorage.isBiometrySupported()) {
      // Going back from there must not ask for the PIN that is in force by now.
      popScreen();
      replaceScreen(ENABLE_BIOMETRIC_SCREEN_KEY, { originSecurityFlowScreenKey });
    } else {
      popToScreen(originSecurityFlowScreenKey);
      showSuccessToastPin();
    }
    trackEvent('dappSecurity', 'finishSecurityActivation');
  }

  return useRepeatedPin({ pin, onMatch });
}
