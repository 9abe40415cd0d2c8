/*
 * Builds two navigators for switching the lock on from one shared set of steps. They differ in
 * where they start: one opens on the offer, the other directly on the first PIN entry.
 */
import {
  ACTIVATION_MODAL_SCREEN_KEY,
  CONFIRM_PIN_SCREEN_KEY,
  ENABLE_BIOMETRIC_SCREEN_KEY,
  SET_PIN_SCREEN_KEY,
  type SecurityFlow,
} from '@/navigation/screens/security';
import { createStackNavigator } from '@/platform/stackNavigator';

import { ActivationModal } from './ActivationModal';
import { ConfirmPin } from './ConfirmPin';
import { EnableBiometric } from './EnableBiometric';
import type { PinConfirmation } from './params';
import { SetPin } from './SetPin';

/**
 * Ties each screen key to the params it must be opened with; the PIN itself belongs to the confirm
 * step alone.
 */
const Stack = createStackNavigator<{
  [ACTIVATION_MODAL_SCREEN_KEY]: undefined;
  [SET_PIN_SCREEN_KEY]: SecurityFlow;
  [CONFIRM_PIN_SCREEN_KEY]: PinConfirmation;
  [ENABLE_BIOMETRIC_SCREEN_KEY]: SecurityFlow;
}>();

/**
 * SetPin has to stay first, since a stack without an initial route opens on its first screen, and
 * the settings stack holds nothing else before it.
 */
const steps = (
  <>
    <Stack.Screen name={SET_PIN_SCREEN_KEY} component={SetPin} />
    <Stack.Screen name={CONFIRM_PIN_SCREEN_KEY} component={ConfirmPin} />
    <Stack.Screen name={ENABLE_BIOMETRIC_SCREEN_KEY} component={EnableBiometric} />
  </>
);

/** The app offers its lock to who hasn't heard of it. */
export function SecurityActivationModalStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ACTIVATION_MODAL_SCREEN_KEY} component={ActivationModal} />
      {steps}
    </Stack.Navigator>
  );
}

/** Whoever comes from the settings has asked for it. */
export function SecurityActivationSettingsStack() {
  return <Stack.Navigator screenOptions={{ headerShown: false }}>{steps}</Stack.Navigator>;
}
