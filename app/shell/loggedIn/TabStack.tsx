import { Waiting } from '@/components/loading/Waiting';
import { createStackNavigator } from '@/platform/stackNavigator';
import { declareScreens } from '../screens/table';
import { tabStack } from '../screens/tabStack';
import { usePrepareUser } from './usePrepareUser';

const Stack = createStackNavigator();
const screens = declareScreens(tabStack);

/** The tab bar and all that opens above it, once the signed-in user is prepared. */
export function TabStack() {
  const { isLoading } = usePrepareUser();
  if (isLoading) return <Waiting />;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
