// biome-ignore-all assist/source/organizeImports: what the first one asks for arrives while the others are read
import { firstFiles } from '@/shell/firstFiles';

import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { bootSplash } from '@/platform/bootSplash';
import { AppContainer } from '@/shell/AppContainer';

firstFiles.catch(() => undefined);
bootSplash.keep();
LogBox.ignoreAllLogs();
registerRootComponent(AppContainer);
