/*
 * Sets up the navigation between the login screen and the QR reader, both without a header. The
 * login screen comes with this module, while the reader's code has an import of its own.
 */
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { lazyScreen } from '@/components/loading/lazyScreen';
import { SCREEN_KEY_LOGIN_SCREEN, SCREEN_KEY_READ_QR } from '@/navigation/screens/shell';
import { createStackNavigator } from '@/platform/stackNavigator';

import { LoginScreen } from './login/LoginScreen';

const Stack = createStackNavigator();
/**
 * The import stands inside a function, so loading this module doesn't load the reader.
 */
const ReadQRScreen = lazyScreen(async () => (await import('./qrLogin/ReadQRScreen')).ReadQRScreen);

/** What there is to see before a login. */
export const LoggedOutStack = () => (
  <SafeAreaContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={SCREEN_KEY_LOGIN_SCREEN} component={LoginScreen} />
      <Stack.Screen name={SCREEN_KEY_READ_QR} component={ReadQRScreen} />
    </Stack.Navigator>
  </SafeAreaContainer>
);
