import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { declareScreens } from '../screens/table';
import { tabStack } from '../screens/tabStack';

const Stack = createNativeStackNavigator();
const screens = declareScreens(tabStack);

export function TabStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
