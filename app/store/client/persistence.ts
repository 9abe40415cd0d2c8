import { storage } from '@/core/encryptedStorage';
import { onAppStateChange } from '@/platform/appState';

import { cache } from './cache';
import { createPersistor } from './persistor';

export const persistor = createPersistor(cache, storage);

// The system may end an app that isn't in front at any time.
onAppStateChange((state) => state !== 'active' && persistor.flush());
