/*
 * Draws the modal screens listed in the `modalStack` table as one stack navigator without headers.
 */
import { createStackNavigator } from '@/platform/stackNavigator';

import { modalStack } from '../screens/modalStack';
import { covering, declareScreens } from '../screens/table';

const Stack = createStackNavigator();
/**
 * Declared once at load, so every render passes on the same screens.
 */
const screens = declareScreens(modalStack);

export function ModalStack() {
  return (
    <Stack.Navigator screenOptions={{ ...covering, headerShown: false }}>
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
