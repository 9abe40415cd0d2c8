import { loc } from '@/core/localisation';
import { messageForReport, messageOf, warn } from '@/core/logger';
import { authBrowser } from '@/platform/authBrowser';
import { canOpenLink, openLink } from '@/platform/links';

import { DEEP_LINK_REDIRECT, getSSOConnectionData, type SSOChoice } from '../ssoConnection';

const NO_BROWSERS_AVAILABLE = 'NO_BROWSERS_AVAILABLE';
const OPEN_IN_APP_BROWSER_FAILED = 'Unable to open url';
const OPEN_URL_FAILED = 'Could not open URL';
const BROWSER_ERRORS = [NO_BROWSERS_AVAILABLE, OPEN_IN_APP_BROWSER_FAILED, OPEN_URL_FAILED];

type OnRedirect = (url: string) => void;

/**
 * Opens the market's login page and hands on the redirect that ends it. Gives true when the system
 * browser shows the page: the redirect then arrives as a link to the app. Never fails.
 */
export async function onLogin(choice: SSOChoice, onRedirect: OnRedirect): Promise<boolean> {
  try {
    const { mainUri } = await getSSOConnectionData(choice);
    const result = await openInApp(mainUri);
    if (!result) {
      await openInSystemBrowser(mainUri);
      return true;
    }
    if (result.type === 'success') onRedirect(result.url);
  } catch (failure) {
    const message = messageOf(failure);
    warn({
      message: BROWSER_ERRORS.some((text) => message.includes(text))
        ? loc.t('doctors_app_login_browser_error_message')
        : loc.t('mobile_app_doctors_general_error_message'),
      asToast: true,
      track: true,
      data: messageForReport(failure),
    });
  }
  return false;
}

/** A login that is under way belongs to the market it was begun for. */
export const closeLoginPage = () => authBrowser.closeAuth();

/** Gives nothing where the app can't show the page itself. */
async function openInApp(address: string) {
  if (!(await authBrowser.isAvailable())) return undefined;
  authBrowser.closeAuth();
  try {
    return await authBrowser.openAuth(address, DEEP_LINK_REDIRECT);
  } catch (failure) {
    if (messageOf(failure).includes(OPEN_IN_APP_BROWSER_FAILED)) return undefined;
    throw failure;
  }
}

async function openInSystemBrowser(address: string) {
  if (!(await canOpenLink(address))) throw new Error(NO_BROWSERS_AVAILABLE);
  await openLink(address);
}
