import { createStackNavigator } from '@/platform/stackNavigator';

import { LaunchScreen } from './launch/LaunchScreen';
import { LAUNCH_SCREEN_KEY } from './screenKeys';
import { rootStack } from './screens/rootStack';
import { declareScreens } from './screens/table';

const Stack = createStackNavigator();
const screens = declareScreens(rootStack);

/** The root stack: where the user is while, before and after being signed in. */
export function Routes() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name={LAUNCH_SCREEN_KEY} component={LaunchScreen} />
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
