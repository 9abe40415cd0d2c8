import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { modalStack } from '../screens/modalStack';
import { declareScreens } from '../screens/table';

const Stack = createNativeStackNavigator();
const screens = declareScreens(modalStack);

export function ModalStack() {
  return (
    <Stack.Navigator screenOptions={{ presentation: 'containedModal', headerShown: false }}>
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
