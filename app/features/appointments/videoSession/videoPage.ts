import type { StateAuthTokens } from '@/core/session/tokens';

/** The address of a visit's call in the practice's web application. */
export const getVideoPageUrl = (host: string, eventId: number) =>
  `${host}/#/video-consultation?room=${encodeURIComponent(eventId)}`;

/** Signs the page in as the app's user. */
export function getSignInCookies({ tokenType = '', accessToken = '' }: StateAuthTokens) {
  const value = encodeURI(`${tokenType.toLowerCase()} ${accessToken}`);
  return ['vintaAuth', 'mkplAuth'].map((name) => `${name}=${value}`);
}

/** Whether a message of the page says that the call is over. */
export function isDisconnected(message: string) {
  try {
    return JSON.parse(message)?.event === 'disconnected';
  } catch {
    return false;
  }
}
