import { setupUserProfile } from '@/auth/session/profile';
import { logErrorFromException } from '@/core/logger';
import { registerDevice } from '@/store/notifications/deviceRegistration';

const SETUP_DEVICE_ERROR = 'SETUP_DEVICE_ERROR';

/**
 * Makes the device known as the user's. The profile decides what the tab bar shows; the push
 * registration goes on by itself, since it can take seconds.
 */
export async function setupDevice(): Promise<boolean> {
  try {
    await setupUserProfile({ fetchPolicy: 'cache-first' });
    registerDevice();
    return true;
  } catch (errorFromExceptionValue) {
    logErrorFromException({ errorFromExceptionValue, errorMessageOrigin: SETUP_DEVICE_ERROR });
    return false;
  }
}
