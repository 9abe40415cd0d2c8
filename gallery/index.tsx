import { registerRootComponent } from 'expo';

import { loadFonts } from '@/design-system/fonts';

import { Gallery } from './Gallery';

loadFonts();
registerRootComponent(Gallery);
