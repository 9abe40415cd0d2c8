import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { LaunchScreen } from './launch/LaunchScreen';
import { navigationRef } from './navigation';
import { LAUNCH_SCREEN_KEY } from './screenKeys';
import { rootStack } from './screens/rootStack';
import { declareScreens } from './screens/table';

const Stack = createNativeStackNavigator();
const screens = declareScreens(rootStack);

export function Routes() {
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name={LAUNCH_SCREEN_KEY} component={LaunchScreen} />
        {screens.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
