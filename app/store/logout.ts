import { clientInstance } from '@/core/clientInstance';
import { forgetSession, forgetUser } from '@/core/forgetting';
import { clearUser, logErrorFromException } from '@/core/logger';
import { setIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { removeSecurityOnDevice } from '@/core/session/removeSecurity';
import { writeStoredTokens } from '@/core/session/storedTokens';
import { setStateAuthTokens } from '@/core/session/tokens';
import { within } from '@/core/utils/within';
import { resetScreen } from '@/navigation';
import { LOGGED_OUT_SCREEN_STACK_KEY } from '@/navigation/screens/shell';
import { removeLeftovers } from '@/platform/leftovers';

import { getValuesToPersist, setValuesToPersist } from './client/carryOver';
import { persistor } from './client/persistence';
import { dropOpenOperations } from './link/openOperations';

/** The server gets a moment to forget the device; nobody waits longer to log out or go on. */
export const LONGEST_FAREWELL = 5000;

/**
 * Empties the client but for the market and the rating data. The client's own `stop` and
 * `clearStore` would also fail the request whose refusal ends the session.
 */
async function resetStoreWithValuesToPersist() {
  const client = clientInstance.instance;
  if (!client) return;
  const valuesToPersist = getValuesToPersist(client);
  for (const query of client.getObservableQueries('all')) query.stop();
  dropOpenOperations();
  await client.cache.reset({ discardWatches: true });
  setValuesToPersist(client, valuesToPersist);
  // At once: an app that ends now must not bring the data back at its next start.
  persistor.write();
}

/** A failing step is reported and the others still run: tokens and patient data must always go. */
async function runStep(step: () => unknown) {
  try {
    await step();
  } catch (failure) {
    logErrorFromException({
      errorFromExceptionValue: failure,
      errorMessageOrigin: 'ERROR_LOGOUT_AND_RESET_STORE',
    });
  }
}

async function deleteRegistration() {
  const registration = await import('./notifications/deviceRegistration');
  await registration.deleteRegistration();
}

/** Nobody waits for it, and what fails is tried again later. */
async function endPushes() {
  const pushes = await import('./notifications/endPushes');
  pushes.endPushes().catch(() => undefined);
}

async function runSteps(skipTokenDelete: boolean) {
  const steps = [
    () => !skipTokenDelete && within(LONGEST_FAREWELL, deleteRegistration(), 'No answer'),
    endPushes,
    () => setIsAccessTokenExpired(false),
    () => removeSecurityOnDevice(false),
    () => writeStoredTokens({}),
    resetStoreWithValuesToPersist,
    // Whose session the server has ended gets them back at the next login.
    () => !skipTokenDelete && forgetUser(),
    () => setStateAuthTokens({}),
    clearUser,
    forgetSession,
    removeLeftovers,
    () => resetScreen(LOGGED_OUT_SCREEN_STACK_KEY),
  ];
  for (const step of steps) await runStep(step);
}

let running: Promise<void> | undefined;

export const isLoggingOut = () => running !== undefined;

/** The one way out of a session; whoever asks while it runs gets the same logout. */
export function logoutAndResetStore({ skipTokenDelete = false } = {}): Promise<void> {
  running ??= runSteps(skipTokenDelete).finally(() => {
    running = undefined;
  });
  return running;
}
