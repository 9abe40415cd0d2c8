import { type AppStateName, onAppStateChange } from '@/platform/appState';
import { type NetworkState, onNetworkState } from '@/platform/networkState';

import { logErrorFromException } from '../logger';

const ON_APP_STATE_CHANGE_ERROR = 'ON_APP_STATE_CHANGE_ERROR';

export type AppStateChange = { nextAppState: AppStateName; currentAppState: AppStateName | null };

/** Each subscription remembers the state that it saw last, at first none. */
export function setupAppState({
  onChange,
}: {
  onChange?: (change: AppStateChange) => unknown;
}): () => void {
  let currentAppState: AppStateName | null = null;
  return onAppStateChange((nextAppState) => {
    const change = { nextAppState, currentAppState };
    currentAppState = nextAppState;
    onChange?.(change);
  });
}

export function setupNetworkState({
  onChange,
}: {
  onChange?: (change: { state: NetworkState }) => unknown;
}): () => void {
  return onNetworkState((state) => onChange?.({ state }));
}

/** What a return to the foreground needs from the rooms above. */
export type ForegroundWork = {
  isUserSessionValid: () => Promise<boolean>;
  /** For all that may have changed meanwhile. */
  askAnew: () => Promise<unknown>;
  registerDevice: () => Promise<unknown>;
};

/** Makes the handler that brings a signed-in user up to date on coming back to the app. */
export function createOnAppStateChange(work: ForegroundWork) {
  return async ({ nextAppState, currentAppState }: AppStateChange): Promise<void> => {
    if (nextAppState !== 'active' || !currentAppState || currentAppState === 'active') return;
    try {
      if (!(await work.isUserSessionValid())) return;
      // The views tell of what they lack; the device reports its failures itself.
      work.askAnew().catch(() => undefined);
      work.registerDevice().catch(() => undefined);
    } catch (errorFromExceptionValue) {
      logErrorFromException({
        errorFromExceptionValue,
        errorMessageOrigin: ON_APP_STATE_CHANGE_ERROR,
      });
    }
  };
}
