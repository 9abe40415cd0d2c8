import { EVENT_PUSH_OPEN, trackCustomEvent } from '@/analytics';
import { rememberDoctor } from '@/core/forgetting';
import { logErrorFromException } from '@/core/logger';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push.types';
import { noteChange } from '@/store/freshness/changes';
import { handleTokenRefresh } from '@/store/notifications/deviceRegistration';

import { whenSignedIn } from '../links/whenSignedIn';
import { readMessage } from './readMessage';
import { openMessage } from './routes';

/** Only testers see it, as a toast: the service takes no event without an action. */
const report = ({ data }: PushMessage) =>
  trackCustomEvent({
    category: EVENT_PUSH_OPEN,
    action: '',
    properties: { PushNotificationType: String(data?.type ?? '') },
  });

/** Behind the app lock it waits; a message for another doctor than the one who then enters is dropped. */
function handleOpened(message: PushMessage) {
  report(message);
  const isSameDoctor = rememberDoctor();
  whenSignedIn(() => {
    if (isSameDoctor()) openMessage(readMessage(message));
  });
}

/** Opens nothing: what the user is busy with stays. But what is on screen may have changed. */
function handleForeground(message: PushMessage) {
  report(message);
  noteChange();
}

let subscriptions: (() => void)[] = [];

/** Each time that the user is prepared; what was subscribed before ends, so that nothing opens twice. */
export async function setupPushes() {
  for (const end of subscriptions) end();
  subscriptions = [];
  try {
    subscriptions = [
      push.onOpened(handleOpened),
      push.onForegroundMessage(handleForeground),
      push.onTokenChange(handleTokenRefresh),
    ];
    const initial = await push.getInitialMessage();
    if (initial) handleOpened(initial);
  } catch (errorFromExceptionValue) {
    logErrorFromException({
      errorFromExceptionValue,
      errorMessageOrigin: 'NOTIFICATION_SETUP_ERROR',
    });
  }
}
