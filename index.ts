/*
 * Keeps the splash and silences LogBox, then begins the start-up before registering the root
 * component.
 */
import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { bootSplash } from '@/platform/bootSplash';
import { AppContainer } from '@/shell/AppContainer';
import { startUp } from '@/shell/useStartUp';

bootSplash.keep();
LogBox.ignoreAllLogs();
startUp();
registerRootComponent(AppContainer);
