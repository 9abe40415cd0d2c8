import { Waiting } from '@/components/loading/Waiting';
import { useOnChange } from '@/core/effects';
import { SCREEN_KEY_APPOINTMENT_DETAILS } from '@/navigation/screens/appointments';
import { CONVERSATION_SCREEN_KEY } from '@/navigation/screens/messages';
import { createStackNavigator } from '@/platform/stackNavigator';

import { declareScreens, preloadScreen } from '../screens/table';
import { tabStack } from '../screens/tabStack';
import { usePrepareUser } from './usePrepareUser';

const Stack = createStackNavigator();
const screens = declareScreens(tabStack);

const AFTER_CALENDAR = 1500;

/** What users open first has to be there at once, but not before the calendar is. */
function usePreload(isReady: boolean) {
  useOnChange(isReady, () => {
    if (!isReady) return;
    const timer = setTimeout(() => {
      preloadScreen(SCREEN_KEY_APPOINTMENT_DETAILS);
      preloadScreen(CONVERSATION_SCREEN_KEY);
    }, AFTER_CALENDAR);
    return () => clearTimeout(timer);
  });
}

/** The tab bar and all that opens above it, once the signed-in user is prepared. */
export function TabStack() {
  const { isLoading } = usePrepareUser();
  usePreload(!isLoading);
  if (isLoading) return <Waiting />;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
