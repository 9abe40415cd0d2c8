import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { bootSplash } from '@/platform/bootSplash';
import { AppContainer } from '@/shell/AppContainer';

bootSplash.keep();
LogBox.ignoreAllLogs();
registerRootComponent(AppContainer);
