import type { Notification, NotificationResponse } from 'expo-notifications';
import { Platform } from 'react-native';

import type { PushMessage, PushService } from './push.types';
import { getPushToken, onPushTokenChange } from './pushToken';

/** The service's code is only read once someone is signed in. */
const service = (): typeof import('expo-notifications') => require('expo-notifications');

/** The system may tell of one opened message both at launch and to a listener. */
const given = new Set<string>();

function takeOnce({ notification }: NotificationResponse): PushMessage | null {
  // A message can replace an earlier one under the same name.
  const key = `${notification.request.identifier} ${notification.date}`;
  if (given.has(key)) return null;
  given.add(key);
  return toMessage(notification);
}

/** Where the data map stands depends on the system that delivered the message. */
function toMessage({ request }: Notification): PushMessage {
  const { content, trigger } = request;
  const delivered = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  return {
    data: {
      ...delivered?.payload,
      ...delivered?.remoteMessage?.data,
      ...content.data,
    },
  };
}

/** Android shows messages by their channel, and from version 13 asks only apps that have one. */
async function prepareChannel() {
  if (Platform.OS !== 'android') return;
  const { AndroidImportance, setNotificationChannelAsync } = service();
  await setNotificationChannelAsync('default', {
    name: 'Practice',
    importance: AndroidImportance.HIGH,
  });
}

export const push: PushService = {
  async requestPermission() {
    await prepareChannel();
    await service().requestPermissionsAsync();
  },
  async hasPermission() {
    const { getPermissionsAsync, IosAuthorizationStatus } = service();
    const { granted, ios } = await getPermissionsAsync();
    return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
  },
  async getToken() {
    await prepareChannel();
    return getPushToken();
  },
  async endRegistration() {
    const { dismissAllNotificationsAsync, unregisterForNotificationsAsync } = service();
    await dismissAllNotificationsAsync();
    await unregisterForNotificationsAsync();
  },
  async dismissShown() {
    await service().dismissAllNotificationsAsync();
  },
  async getInitialMessage() {
    const response = service().getLastNotificationResponse();
    return response && takeOnce(response);
  },
  onOpened(listener) {
    const subscription = service().addNotificationResponseReceivedListener((response) => {
      const message = takeOnce(response);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },
  onForegroundMessage(listener) {
    const subscription = service().addNotificationReceivedListener((notification) =>
      listener(toMessage(notification)),
    );
    return () => subscription.remove();
  },
  onTokenChange: onPushTokenChange,
};
