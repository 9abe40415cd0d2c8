/*
 * Last step of changing the PIN: stores the repeated one and returns to the security settings.
 */
import { trackEvent } from '@/analytics';
import { PIN_CODE } from '@/core/session/constants';
import { popToScreen } from '@/navigation';
import { SECURITY_SETTINGS_SCREEN_KEY } from '@/navigation/screens/security';
import { secureStorage } from '@/platform/secureStorage';

import { showSuccessToastPin } from '../pinToasts';
import { useRepeatedPin } from '../useRepeatedPin';

/** Puts the new PIN in force once it has been entered twice. */
export function useConfirmNewPin({ pin }: { pin: string }) {
  // Storing comes first, so a failure there shows no success and leaves the screen open. It
  // overwrites the entry that useAuthPinCode reads, so the next check already expects the new PIN.
  async function onMatch(code: string) {
    await secureStorage.setSecrets(PIN_CODE, { pin: code }, false);
    showSuccessToastPin();
    popToScreen(SECURITY_SETTINGS_SCREEN_KEY);
    trackEvent('dappSecurity', 'resetPin');
  }

  return useRepeatedPin({ pin, onMatch });
}
