import { registerRootComponent } from 'expo';

import { AppContainer } from '@/shell/AppContainer';

registerRootComponent(AppContainer);
