import {
  DEVELOPMENT_SCREEN,
  GLOBAL_MODAL_STACK,
  LOGGED_IN_SCREEN_STACK_KEY,
  LOGGED_OUT_SCREEN_STACK_KEY,
} from '@/navigation/screenKeys';
import type { ScreenEntry } from './table';

/** Beside the launch screen, which is there from the start. */
export const rootStack: ScreenEntry[] = [
  {
    key: LOGGED_IN_SCREEN_STACK_KEY,
    load: async () => (await import('../loggedIn/LoggedInStack')).LoggedInStack,
  },
  {
    key: LOGGED_OUT_SCREEN_STACK_KEY,
    load: async () => (await import('@/auth/LoggedOutStack')).LoggedOutStack,
  },
  {
    key: GLOBAL_MODAL_STACK,
    load: async () => (await import('../modalStack/ModalStack')).ModalStack,
  },
  {
    key: DEVELOPMENT_SCREEN,
    load: async () => (await import('../development/DevelopmentScreen')).DevelopmentScreen,
  },
];
