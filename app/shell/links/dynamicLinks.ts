import { logErrorFromException } from '@/core/logger';
import { getInitialLink, onLink } from '@/platform/links';

import { actThroughRelaunch } from './actThroughRelaunch';
import { type LinkHandler, registry } from './linkHandlers';

/** The tab bar gets this long to appear before a link covers it. */
const DELAY_AFTER_LAUNCH = 500;

const reportFailure = (errorFromExceptionValue: unknown, context: string) =>
  logErrorFromException({
    errorFromExceptionValue,
    errorMessageOrigin: 'DYNAMIC_LINKS_SETUP_ERROR',
    data: { context },
  });

/** Every handler that knows the link acts on it; none waits for another. */
export function handleDeeplink({ registry = [], url }: { registry?: LinkHandler[]; url: string }) {
  for (const handler of registry) {
    Promise.resolve(handler.condition({ url }))
      .then((isMatch) => isMatch && handler.act({ url }))
      .catch(() => undefined);
  }
}

export function setupDeeplinks() {
  try {
    return onLink((url) => actThroughRelaunch(() => handleDeeplink({ registry, url })));
  } catch (failure) {
    reportFailure(failure, 'setup');
    return () => undefined;
  }
}

let isInitialLinkTaken = false;

/** The link that opened the app counts once, however often the app launches anew. */
export async function handleInitialLink() {
  if (isInitialLinkTaken) return;
  isInitialLinkTaken = true;
  try {
    const url = await getInitialLink();
    if (url) setTimeout(() => handleDeeplink({ registry, url }), DELAY_AFTER_LAUNCH);
  } catch (failure) {
    reportFailure(failure, 'handleInitialLink');
  }
}
