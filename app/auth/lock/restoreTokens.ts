import { loc } from '@/core/localisation';
import { AUTH_WITH_BIOMETRIC, AUTH_WITH_PINCODE } from '@/core/session/constants';
import type { StateAuthTokens } from '@/core/session/tokens';
import { secureStorage } from '@/platform/secureStorage';

/** Title and cancel button of every prompt that the lock opens. */
export const promptTexts = (): [title: string, cancel: string] => [
  loc.t('app_for_doctors_android_access_message_title'),
  loc.t('app_for_doctors_android_access_message_cta_cancel'),
];

type StoredTokens = Pick<StateAuthTokens, 'accessToken' | 'tokenType' | 'refreshToken'>;

/** The token set that a correct PIN gives access to. */
export const restoreTokensInStatePinCode = () =>
  secureStorage.getSecrets<StoredTokens>(AUTH_WITH_PINCODE, false, ...promptTexts());

/** Asks for the biometric check first. */
export const restoreTokensInStateBiometric = () =>
  secureStorage.getSecrets<StoredTokens>(AUTH_WITH_BIOMETRIC, true, ...promptTexts());
