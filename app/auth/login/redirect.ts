/*
 * Finishes a login from the address that the login page redirects to. onRedirect checks the
 * address and the state, then hands the code to handleLogin, which logs in and enters the app.
 * Loading goes on before the login and is switched off here only after a failure.
 */
import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';
import { SUBSCRIPTION_EXPIRED_KEY } from '@/store/response/messages';

import { enterApp } from '../enterApp';
import { reportLoginFailure } from '../loginFailure';
import { getLoginState, getPkceData } from '../pkce';
import { PROVIDER_KEYS } from '../session/providers';
import { createLoginAction } from '../session/useAuth';
import { DEEP_LINK_REDIRECT } from '../ssoConnection';

const CODE_FROM_SSO_NOT_RECEIVED = 'Code from SSO not received';

const loginAction = createLoginAction(PROVIDER_KEYS.ssoAuthToken);

type SetLoadingState = (isLoading: boolean) => void;

/** Takes the code out of an address that comes back from the login page; ignores all others. */
export async function onRedirect(url: string, setLoadingState: SetLoadingState) {
  const [address, query = ''] = url.split('?');
  if (address !== DEEP_LINK_REDIRECT) return;

  // The code and the state are split off, so that neither ends up in the link data that is logged
  // below.
  const { code, state, ...others } = Object.fromEntries(new URLSearchParams(query));
  // Only the stored pair will do: a new one would replace the pair that this login began with, and
  // its state could not match.
  const isOurs = state === getLoginState(await getPkceData({ cacheOnly: true }));
  if (code && isOurs) return handleLogin(code, setLoadingState);

  warn({
    message: loc.t('mobile_app_doctors_general_error_message'),
    trackingErrorMessage: CODE_FROM_SSO_NOT_RECEIVED,
    asToast: true,
    track: true,
    data: {
      linkData: JSON.stringify({ ...others, isOurs }),
      errorText: CODE_FROM_SSO_NOT_RECEIVED,
    },
  });
}

async function handleLogin(code: string, setLoadingState: SetLoadingState) {
  setLoadingState(true);
  try {
    await loginAction({ code });
    enterApp();
  } catch (failure) {
    if (isSubscriptionExpired(failure)) {
      warn({
        message: loc.t('mobile_app_login_screen_error_no_doctor_with_premium_account'),
        asToast: true,
      });
    }
    reportLoginFailure({ failure, origin: 'HANDLE_LOGIN_ERROR' });
    setLoadingState(false);
  }
}

const isSubscriptionExpired = (failure: unknown) =>
  failure instanceof Error && failure.message.includes(loc.t(SUBSCRIPTION_EXPIRED_KEY));
