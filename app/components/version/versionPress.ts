/*
 * Counts presses in a ref that the caller owns. Each press short of the tenth restarts a timer
 * that sets the count back to zero; the tenth clears the count, shows a toast and flips the flag
 * through the setter.
 */
import { showToast, TOAST_POSITION } from '@/core/logger';

const PRESSES = 10;
const PAUSE = 2000;

let resetTimer: ReturnType<typeof setTimeout> | undefined;

interface VersionPress {
  versionPressCountRef: { current: number };
  showDeveloperOptions: boolean;
  setShowDeveloperOptions: (isShown: boolean) => void;
}

/** Ten quick presses show the developer options or hide them again. */
export function handleVersionPress({
  versionPressCountRef,
  showDeveloperOptions,
  setShowDeveloperOptions,
}: VersionPress) {
  const startAgain = () => {
    versionPressCountRef.current = 0;
  };
  // Comes first, as the timer of the previous press would otherwise wipe the count in the middle
  // of a run.
  clearTimeout(resetTimer);
  versionPressCountRef.current += 1;
  if (versionPressCountRef.current < PRESSES) {
    resetTimer = setTimeout(startAgain, PAUSE);
    return;
  }
  startAgain();
  // The flag still has its old value here, so true means that the options are about to be hidden.
  showToast({
    message: `${showDeveloperOptions ? 'Hiding' : 'Showing'} developer options`,
    type: 'info',
    position: TOAST_POSITION.top,
  });
  setShowDeveloperOptions(!showDeveloperOptions);
}
