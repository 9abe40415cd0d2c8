import type { AuthBrowser, AuthResult } from './authBrowser.types';

const CLOSED_CHECK_INTERVAL = 300;

let openWindow: Window | null = null;

/** Opens the sign-in page in a window of its own, which posts the redirect back. */
export const authBrowser: AuthBrowser = {
  isAvailable: async () => true,
  closeAuth: () => openWindow?.close(),
  openAuth: (url) =>
    new Promise<AuthResult>((resolve, reject) => {
      const handBackTo = encodeURIComponent(window.location.origin);
      const page = window.open(
        `${url}&web_redirect=${handBackTo}`,
        'sign-in',
        'popup,width=480,height=720',
      );
      if (!page) {
        reject(new Error('Could not open URL: the browser blocked the sign-in window'));
        return;
      }
      openWindow = page;

      const finish = (result: AuthResult) => {
        clearInterval(closedCheck);
        window.removeEventListener('message', onMessage);
        openWindow = null;
        page.close();
        resolve(result);
      };
      const onMessage = ({ origin, data }: MessageEvent) => {
        if (origin !== new URL(url).origin || data?.type !== 'sso-redirect') return;
        finish({ type: 'success', url: String(data.url) });
      };
      const closedCheck = setInterval(() => {
        if (page.closed) finish({ type: 'cancel' });
      }, CLOSED_CHECK_INTERVAL);
      window.addEventListener('message', onMessage);
    }),
};
