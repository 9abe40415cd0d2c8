import { readStoredTokens } from '@/core/session/storedTokens';
import {
  LOGGED_IN_SCREEN_STACK_KEY,
  LOGGED_OUT_SCREEN_STACK_KEY,
  STACK_MAIN,
  TAB_NAVIGATOR,
} from '@/navigation/screens/shell';
import { firstFiles } from './firstFiles';
import { preloadScreen } from './screens/table';

const LOGGED_IN = [LOGGED_IN_SCREEN_STACK_KEY, STACK_MAIN, TAB_NAVIGATOR] as const;

/** Has them draw at once. A screen that could not be loaded says so when it is opened. */
export async function preloadFirstScreens() {
  await firstFiles.catch(() => undefined);
  const keys = readStoredTokens().refreshToken
    ? LOGGED_IN
    : ([LOGGED_OUT_SCREEN_STACK_KEY] as const);
  await Promise.all(keys.map(preloadScreen));
}
