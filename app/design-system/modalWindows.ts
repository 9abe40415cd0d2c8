import { isIOS } from './utilities';

/** How long a window takes to slide or fade out, in ms. */
const LEAVING = 600;

let count = 0;
const waiting = new Set<() => void>();

/** Notes a modal window that opens; the returned function notes that it closes. */
export function noteWindow() {
  count += 1;
  return () => {
    setTimeout(() => {
      count -= 1;
      if (count > 0) return;
      for (const go of waiting) go();
      waiting.clear();
    }, LEAVING);
  };
}

/**
 * On an iPhone a sheet that opens behind a modal window, or while one leaves, never shows, and all later
 * ones would stand inside it.
 */
export const hasModalWindow = () => isIOS && count > 0;

export const untilWindowsAreGone = () => new Promise<void>((resolve) => void waiting.add(resolve));
