export interface PushNotificationRegisterRequest {
  deviceId: string;
  pushNotificationsEnabled: boolean;
  deviceName: string;
}

/** How the platform notifies the account; a change sends the whole record back. */
export interface NotificationSettings {
  id: number;
  email: string | null;
  phone: string | null;
  notifyByPhone: boolean;
  notifyByEmail: boolean;
  notifyByPush: boolean;
  notifyByPhoneIfPushFails: boolean;
  exceptions: unknown;
}
