/*
 * Maps the outermost parts of the app to imports that run on demand.
 */
import {
  DEVELOPMENT_SCREEN,
  GLOBAL_MODAL_STACK,
  LOGGED_IN_SCREEN_STACK_KEY,
  LOGGED_OUT_SCREEN_STACK_KEY,
} from '@/navigation/screens/shell';

import type { ScreenTable } from './table';

/** Beside the launch screen, which is there from the start. */
export const rootStack = {
  [LOGGED_IN_SCREEN_STACK_KEY]: {
    // preloadFirstScreens asks for this one at launch when a refresh token is stored, and
    // otherwise for the logged-out stack below.
    load: async () => (await import('../loggedIn/LoggedInStack')).LoggedInStack,
  },
  [LOGGED_OUT_SCREEN_STACK_KEY]: {
    load: async () => (await import('@/auth/LoggedOutStack')).LoggedOutStack,
  },
  [GLOBAL_MODAL_STACK]: {
    load: async () => (await import('../modalStack/ModalStack')).ModalStack,
  },
  [DEVELOPMENT_SCREEN]: {
    load: async () => (await import('../development/DevelopmentScreen')).DevelopmentScreen,
  },
} satisfies ScreenTable;
