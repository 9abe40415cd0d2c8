/*
 * Holds the three steps of changing the PIN: the current one, the new one and the new one again.
 * The settings open it without naming a screen, so it begins with the first one listed; their
 * order matters.
 */
import {
  CONFIRM_CURRENT_PIN_SCREEN_KEY,
  CONFIRM_NEW_PIN_SCREEN_KEY,
  SET_NEW_PIN_SCREEN_KEY,
} from '@/navigation/screens/security';
import { createStackNavigator } from '@/platform/stackNavigator';

import { ConfirmCurrentPin } from './ConfirmCurrentPin';
import { ConfirmNewPin } from './ConfirmNewPin';
import { SetNewPin } from './SetNewPin';

const Stack = createStackNavigator<{
  [CONFIRM_CURRENT_PIN_SCREEN_KEY]: undefined;
  [SET_NEW_PIN_SCREEN_KEY]: undefined;
  /**
   * The new PIN travels here as a param, as it is not stored until repeated.
   */
  [CONFIRM_NEW_PIN_SCREEN_KEY]: { pin: string };
}>();

export function ResetPinStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={CONFIRM_CURRENT_PIN_SCREEN_KEY} component={ConfirmCurrentPin} />
      <Stack.Screen name={SET_NEW_PIN_SCREEN_KEY} component={SetNewPin} />
      <Stack.Screen name={CONFIRM_NEW_PIN_SCREEN_KEY} component={ConfirmNewPin} />
    </Stack.Navigator>
  );
}
