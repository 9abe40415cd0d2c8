/*
 * Mounts the gallery once the locale is set up, without awaiting the fonts.
 */
import { registerRootComponent } from 'expo';

import { setupLocale } from '@/core/localisation';
import { loadFonts } from '@/design-system/fonts';

import { Gallery } from './Gallery';

loadFonts();
setupLocale().then(() => registerRootComponent(Gallery));
