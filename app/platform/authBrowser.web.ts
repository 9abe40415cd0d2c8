/*
 * Runs the sign-in in a popup window and waits for whichever comes first: the redirect posted by
 * that window, its closing, or a call from the app to end it. All three go through one function
 * that stops the timer and the listener before it resolves.
 */
import type { AuthBrowser, AuthResult } from './authBrowser.types';

const CHECK_INTERVAL = 300;
/** The redirect of a window that closed itself may still be on its way. */
const CHECKS_AFTER_CLOSING = 4;

let endOpenSession = () => {};

/** Opens the sign-in page in a window of its own, which posts the redirect back. */
export const authBrowser: AuthBrowser = {
  isAvailable: async () => true,
  takeFirstLink: async () => undefined,
  closeAuth: () => endOpenSession(),
  openAuth: (url) =>
    new Promise<AuthResult>((resolve, reject) => {
      const handBackTo = encodeURIComponent(window.location.origin);
      // The parameter is joined with an ampersand, so the url must already carry a query.
      const page = window.open(
        `${url}&web_redirect=${handBackTo}`,
        'sign-in',
        'popup,width=480,height=720',
      );
      if (!page) {
        reject(new Error('Could not open URL: the browser blocked the sign-in window'));
        return;
      }

      const finish = (result: AuthResult) => {
        clearInterval(closedCheck);
        window.removeEventListener('message', onMessage);
        page.close();
        resolve(result);
      };
      const onMessage = ({ origin, data }: MessageEvent) => {
        // Any window may post messages here; only the redirect from the sign-in page's own origin
        // counts.
        if (origin !== new URL(url).origin || data?.type !== 'sso-redirect') return;
        finish({ type: 'success', url: String(data.url) });
      };
      let checksAfterClosing = 0;
      const closedCheck = setInterval(() => {
        // With a check every 300 ms, the fourth one after the closing gives up, roughly 0.9 to 1.2
        // seconds later.
        if (page.closed && ++checksAfterClosing >= CHECKS_AFTER_CLOSING) finish({ type: 'cancel' });
      }, CHECK_INTERVAL);
      window.addEventListener('message', onMessage);
      endOpenSession = () => finish({ type: 'dismiss' });
    }),
};
