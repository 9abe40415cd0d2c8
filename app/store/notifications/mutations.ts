import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { NotificationSettings, PushNotificationRegisterRequest } from './types';

export const UPDATE_PUSH_REGISTER = gql`
  mutation UpdatePushRegister($input: PushNotificationRegisterRequest) {
    updatePushRegister(input: $input)
      @rest(type: "PushNotificationRegister", path: "/api/v2/pushregister", method: "POST") {
      deviceId
      pushNotificationsEnabled
    }
  }
` as TypedDocumentNode<unknown, { input: PushNotificationRegisterRequest }>;

/**
 * Runs `setDeviceToken` in the resolvers, which writes the value that `GET_DEVICE_TOKEN` reads
 * back.
 */
export const SET_DEVICE_TOKEN = gql`
  mutation SetDeviceToken($deviceToken: String!) {
    setDeviceToken(deviceToken: $deviceToken) @client {
      success
    }
  }
` as TypedDocumentNode<unknown, { deviceToken: string }>;

/**
 * The id becomes the last part of the path: `abc` gives `/api/v2/pushregister/abc`.
 */
export const DELETE_DEVICE_TOKEN = gql`
  mutation DeleteDeviceToken($deviceId: String!) {
    deleteDeviceToken(deviceId: $deviceId)
      @rest(
        type: "DeleteDeviceToken"
        path: "/api/v2/pushregister/{args.deviceId}"
        method: "DELETE"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { deviceId: string }>;

/**
 * The word `account` is the one that `GET_NOTIFICATION_SETTINGS` carries in `about`; rename one
 * without the other and they no longer match.
 */
export const UPDATE_NOTIFICATION_SETTINGS = gql`
  mutation UpdateNotificationSettings($input: NotificationSettingsRequest, $id: Int!) {
    updateNotificationSettings(input: $input, id: $id)
      @rest(
        type: "UpdateNotificationSettings"
        path: "/api/notificationSettings/{args.id}"
        method: "PUT"
        changes: "account"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { input: NotificationSettings; id: number }>;
