/*
 * Draws the message settings as a stack of their own, from the screens declared for it.
 */
import { createStackNavigator } from '@/platform/stackNavigator';

import { messageSettingsStack } from '../screens/messageSettingsStack';
import { declareScreens } from '../screens/table';

/**
 * Made outside the component: a new navigator at each render would mount its screens afresh.
 */
const Stack = createStackNavigator();
const screens = declareScreens(messageSettingsStack);

/** Covers the app until its first screen is closed. */
export const MessageSettingsStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {screens.map((screen) => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
);
