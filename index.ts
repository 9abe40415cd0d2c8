// biome-ignore-all assist/source/organizeImports: what the first one asks for arrives while the others are read
import '@/shell/firstFiles';

import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { bootSplash } from '@/platform/bootSplash';
import { AppContainer } from '@/shell/AppContainer';
import { startUp } from '@/shell/useStartUp';

bootSplash.keep();
LogBox.ignoreAllLogs();
startUp();
registerRootComponent(AppContainer);
