/*
 * First step of changing the PIN: asks for the one in force and then puts the screen for the new
 * one in its place.
 */
import { loc } from '@/core/localisation';
import { replaceScreen } from '@/navigation';
import { SET_NEW_PIN_SCREEN_KEY } from '@/navigation/screens/security';

import { CurrentPinScreen } from './CurrentPinScreen';

export function ConfirmCurrentPin() {
  return (
    <CurrentPinScreen
      title={loc.t('app_for_doctors_pin_access_configuration_change_pin_title')}
      onSuccess={async () => replaceScreen(SET_NEW_PIN_SCREEN_KEY)}
    />
  );
}
