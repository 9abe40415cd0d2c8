import { setIsAccessTokenExpired } from '@/auth/expiredFlag';
import { removeSecurityOnDevice } from '@/auth/lock/removeSecurity';
import { writeStoredTokens } from '@/auth/storedTokens';
import { setStateAuthTokens } from '@/auth/tokens';
import { clientInstance } from '@/core/clientInstance';
import { clearUser, logErrorFromException } from '@/core/logger';
import { forgetDoctorsCalendar } from '@/features/calendar/state/atoms';
import { deleteRegistration } from '@/features/notifications/deviceRegistration';
import { resetScreen } from '@/shell/navigation';
import { LOGGED_OUT_SCREEN_STACK_KEY } from '@/shell/screenKeys';

import { getValuesToPersist, setValuesToPersist } from './client/carryOver';

/** Empties the client but for the market and the rating data; requests under way are dropped. */
export async function resetStoreWithValuesToPersist() {
  const client = clientInstance.instance;
  if (!client) return;
  const valuesToPersist = getValuesToPersist(client);
  client.stop();
  await client.clearStore();
  setValuesToPersist(client, valuesToPersist);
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

/** `skipTokenDelete`: the session is over already, so the server would refuse the request. */
export async function logoutAndResetStore({ skipTokenDelete = false } = {}) {
  const steps = [
    () => !skipTokenDelete && deleteRegistration(),
    () => setIsAccessTokenExpired(false),
    () => removeSecurityOnDevice(false),
    () => writeStoredTokens({}),
    resetStoreWithValuesToPersist,
    () => setStateAuthTokens({}),
    clearUser,
    forgetDoctorsCalendar,
    () => resetScreen(LOGGED_OUT_SCREEN_STACK_KEY),
  ];
  for (const step of steps) await runStep(step);
}
