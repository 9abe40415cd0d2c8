let isHeld = false;
let postponed: (() => void) | undefined;

/** For what a relaunch would destroy and nobody could repeat: the recording of a visit. */
export function holdRelaunch() {
  isHeld = true;
  return () => {
    isHeld = false;
    postponed?.();
    postponed = undefined;
  };
}

export function relaunchWhenFree(relaunch: () => void) {
  if (isHeld) postponed = relaunch;
  else relaunch();
}
