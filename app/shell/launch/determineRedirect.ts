import { loc } from '@/core/localisation';
import { isNetworkError, logErrorFromException, messageOf } from '@/core/logger';
import { getUserIsLoggedIn, type StateAuthTokens, setStateAuthTokens } from '@/core/session/tokens';
import { hideToast } from '@/core/toastChannel';
import { resetScreen } from '@/navigation';
import { LOGGED_OUT_SCREEN_STACK_KEY } from '@/navigation/screens/shell';
import { oneWindowAtATime } from '@/platform/otherWindows';
import { ERROR_MESSAGES } from '@/platform/secureStorage.types';
import { isTestVortaNotFoundError } from '@/store/environment/registry';

import { handleInitialLink } from '../links/dynamicLinks';
import { isHostSaved } from './findFirstScreen';

const INVALID_TOKENS_ERROR = 'INVALID_TOKENS_ERROR';

function areAuthTokensValidValues(tokens: StateAuthTokens = {}): true {
  const { accessToken, tokenType, refreshToken } = tokens;
  if (accessToken && tokenType && refreshToken) return true;
  throw new Error(INVALID_TOKENS_ERROR);
}

interface Launch {
  restoreTokensInState: () => Promise<StateAuthTokens | undefined>;
  setIsLoading?: (isLoading: boolean) => void;
  setErrorMessage?: (message: string) => void;
}

/** Takes a stored token set to where its user belongs: the one way out of the launch screen. */
export async function handleDetermineRedirect({
  restoreTokensInState,
  setIsLoading = () => undefined,
  setErrorMessage = () => undefined,
}: Launch) {
  let hasSession = false;
  try {
    // Two windows that spend the same refresh token would end the session.
    await oneWindowAtATime('launch', async () => {
      const tokens = (await restoreTokensInState()) ?? {};
      areAuthTokensValidValues(tokens);
      setStateAuthTokens(tokens);
      hasSession = true;
      setIsLoading(true);
      // Only a session needs the store.
      const { refreshAndRedirect } = await import('./refreshAndRedirect');
      await refreshAndRedirect();
    });
  } catch (failure) {
    // A logout meanwhile has said what there was to say.
    if (hasSession && (await isLoggedOut())) return;
    await endLaunch(failure, setErrorMessage);
  } finally {
    setIsLoading(false);
  }
}

/** A logout drops the requests under way, which fails them before it is done itself. */
async function isLoggedOut() {
  await new Promise((resolve) => setTimeout(resolve));
  return !getUserIsLoggedIn();
}

/** What a session without its tokens has left, its patients and its lock, must not reach the next user. */
async function leaveToLogin() {
  if (!isHostSaved()) return resetScreen(LOGGED_OUT_SCREEN_STACK_KEY);
  const [{ getStoreClient }, { logoutAndResetStore }] = await Promise.all([
    import('@/store'),
    import('@/store/logout'),
  ]);
  await getStoreClient();
  await logoutAndResetStore({ skipTokenDelete: true });
}

async function endLaunch(failure: unknown, setErrorMessage: (message: string) => void) {
  const message = messageOf(failure);
  if (isNetworkError(message)) return setErrorMessage(loc.t('mobile_connection_error_message'));
  if (message.includes(INVALID_TOKENS_ERROR)) {
    await leaveToLogin();
    return handleInitialLink();
  }
  if (message.includes(ERROR_MESSAGES.BIOMETRIC_PROMPT_CANCELLED)) return;
  if (isTestVortaNotFoundError({ message })) {
    const { forceLogoutWithError } = await import('@/store/response/forceLogout');
    return forceLogoutWithError({ customErrorMessage: message });
  }
  logErrorFromException({
    errorFromExceptionValue: failure,
    errorMessageOrigin: 'ERROR_LAUNCH_SCREEN',
  });
  // A refused request has told the same in a toast.
  hideToast();
  setErrorMessage(loc.t('mobile_app_doctors_general_error_message'));
}
