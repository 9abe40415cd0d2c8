/*
 * Holds the steps that switch the lock on from the settings: choose a PIN, repeat it, then
 * biometrics. It uses the screens of the activation folder, which learn from their params where
 * the flow began.
 */
import {
  CONFIRM_PIN_SCREEN_KEY,
  ENABLE_BIOMETRIC_SCREEN_KEY,
  SET_PIN_SCREEN_KEY,
  type SecurityFlow,
} from '@/navigation/screens/security';
import { createStackNavigator } from '@/platform/stackNavigator';
import { ConfirmPin } from '../activation/ConfirmPin';
import { EnableBiometric } from '../activation/EnableBiometric';
import type { PinConfirmation } from '../activation/params';
import { SetPin } from '../activation/SetPin';

const Stack = createStackNavigator<{
  /**
   * The settings pass their own screen key in here as originSecurityFlowScreenKey when they open
   * the stack.
   */
  [SET_PIN_SCREEN_KEY]: SecurityFlow;
  [CONFIRM_PIN_SCREEN_KEY]: PinConfirmation;
  [ENABLE_BIOMETRIC_SCREEN_KEY]: SecurityFlow;
}>();

export function SecurityActivationSettingsStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={SET_PIN_SCREEN_KEY} component={SetPin} />
      <Stack.Screen name={CONFIRM_PIN_SCREEN_KEY} component={ConfirmPin} />
      <Stack.Screen name={ENABLE_BIOMETRIC_SCREEN_KEY} component={EnableBiometric} />
    </Stack.Navigator>
  );
}
