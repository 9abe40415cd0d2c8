import { useEffect, useState } from 'react';

import { LAUNCH_SCREEN_KEY } from '@/navigation/screens/shell';
import { createStackNavigator } from '@/platform/stackNavigator';

import { findFirstRoute } from './firstRoute';
import { LaunchScreen } from './launch/LaunchScreen';
import { handleInitialLink } from './links/dynamicLinks';
import { rootStack } from './screens/rootStack';
import { declareScreens } from './screens/table';

const Stack = createStackNavigator();
const screens = declareScreens(rootStack);

/** The root stack: where the user is while, before and after being signed in. */
export function Routes() {
  const [firstRoute] = useState(findFirstRoute);

  // Else the link would open after a later login.
  useEffect(() => {
    if (firstRoute !== LAUNCH_SCREEN_KEY) handleInitialLink();
  }, [firstRoute]);

  return (
    <Stack.Navigator
      initialRouteName={firstRoute}
      screenOptions={{ headerShown: false, animation: 'none', gestureEnabled: false }}
    >
      <Stack.Screen name={LAUNCH_SCREEN_KEY} component={LaunchScreen} />
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
