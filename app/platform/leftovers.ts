import { clearCookies } from './cookies';

/** Their code is only read when they are needed. */
const files = (): typeof import('./localFiles') => require('./localFiles');

/** Copies of patients' files that an earlier run of the app has left. */
export const removeOldCopies = (): void => files().removeKeptFiles();

/** What a session leaves on the device beside the app's stores. */
export function removeLeftovers(): void {
  clearCookies();
  files().removeKeptFiles();
  files().removeShownPictures();
}
