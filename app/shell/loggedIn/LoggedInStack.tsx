/*
 * Draws the stack of screens for a signed-in user and, on mount, gives the session its way to
 * renew tokens.
 */
import { useEffect } from 'react';

import { handleRefreshToken } from '@/auth/tokenExchange';
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { renewSessionWith } from '@/core/session/renewal';
import { createStackNavigator } from '@/platform/stackNavigator';

import { loggedInStack } from '../screens/loggedInStack';
import { covering, declareScreens } from '../screens/table';

const Stack = createStackNavigator();
const screens = declareScreens(loggedInStack);

export function LoggedInStack() {
  // What renewSessionWith returns goes to React as the effect's cleanup, so it has to be a
  // function or undefined.
  useEffect(() => renewSessionWith(handleRefreshToken), []);

  return (
    <SafeAreaContainer>
      <Stack.Navigator screenOptions={{ ...covering, headerShown: false }}>
        {screens.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
      </Stack.Navigator>
    </SafeAreaContainer>
  );
}
