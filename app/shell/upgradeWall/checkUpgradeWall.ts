import {
  FB_REMOTE_CONFIG_REGISTRY,
  initRemoteConfig,
  isFeatureToggleActive,
  isFeatureToggleActiveWithRefresh,
} from '@/core/remoteConfig';
import { relaunchWhenFree } from '@/core/session/relaunch';

/**
 * How long a launch waits for the remote configuration. Over a slow network the app starts with the
 * values of the last time.
 */
const PATIENCE = 1000;

const wall = FB_REMOTE_CONFIG_REGISTRY.showUpgradeWall;

/** Whether this version must be updated before it can be used. */
export const checkUpgradeWall = () => isFeatureToggleActiveWithRefresh(wall);

let firstFetch: Promise<unknown> | undefined;

/** The app's start asks for the values at once; its first launch needs no second request. */
export function fetchRemoteConfigEarly() {
  firstFetch = initRemoteConfig();
}

/** Whether the launch ends at the wall. One that the app learns of later is shown then. */
export async function stopAtUpgradeWall(showWall: () => void) {
  const fetched = firstFetch ?? checkUpgradeWall();
  firstFetch = undefined;
  await Promise.race([fetched, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  const isUp = isFeatureToggleActive(wall);
  if (isUp) showWall();
  else fetched.then(() => isFeatureToggleActive(wall) && relaunchWhenFree(showWall));
  return isUp;
}
