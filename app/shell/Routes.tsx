import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { LaunchScreen } from './launch/LaunchScreen';
import { navigationRef } from './navigation';
import {
  LAUNCH_SCREEN_KEY,
  LOGGED_IN_SCREEN_STACK_KEY,
  LOGGED_OUT_SCREEN_STACK_KEY,
} from './screenKeys';

const Stack = createNativeStackNavigator();

const loadLogin = () => require('@/auth/login/LoginScreen').LoginScreen;
const loadCalendar = () => require('@/features/calendar/CalendarScreen').CalendarScreen;

export function Routes() {
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name={LAUNCH_SCREEN_KEY} component={LaunchScreen} />
        <Stack.Screen name={LOGGED_IN_SCREEN_STACK_KEY} getComponent={loadCalendar} />
        <Stack.Screen name={LOGGED_OUT_SCREEN_STACK_KEY} getComponent={loadLogin} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
