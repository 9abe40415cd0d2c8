import { emptyWebData } from './webData';

/** Their code is only read when they are needed. */
const files = (): typeof import('./localFiles') => require('./localFiles');

let isNewRun = true;

/** Copies of patients' files that an earlier run has left; Android may build the views of one run anew. */
export function removeOldCopies(): void {
  if (!isNewRun) return;
  isNewRun = false;
  try {
    files().removeKeptFiles();
  } catch {
    // They go at the next start or logout.
  }
}

/** What a session leaves on the device beside the app's stores. */
export function removeLeftovers(): void {
  emptyWebData();
  files().removeKeptFiles();
  files().removeShownPictures();
}
