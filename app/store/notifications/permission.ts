/*
 * Asks the user to allow notifications, and reports a failure instead of throwing it. On iOS the
 * caller goes on before the user has answered; on Android it waits for the answer.
 */
import { error as logError } from '@/core/logger';
import { platformOS, systemVersion } from '@/platform/device';
import { push } from '@/platform/push';

const FIRST_ANDROID_THAT_IS_ASKED = 30;

const reportFailure = (failure: unknown) =>
  logError({
    message: 'Error requesting push notifications permissions',
    track: true,
    data: failure,
  });

/** The next registration of the device tells the server what the user answered. */
export async function requestPushNotificationsPermissions(): Promise<void> {
  if (platformOS === 'ios') {
    // Not awaited, so a rejection needs this `catch` of its own.
    push.requestPermission().catch(reportFailure);
  } else if (platformOS === 'android' && Number(systemVersion) >= FIRST_ANDROID_THAT_IS_ASKED) {
    try {
      if (!(await push.hasPermission())) await push.requestPermission();
    } catch (failure) {
      reportFailure(failure);
    }
  }
}

export const hasPushNotificationPermissions = (): Promise<boolean> => push.hasPermission();
