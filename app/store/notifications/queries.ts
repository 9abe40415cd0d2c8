/*
 * Reads the device token from the local state and the notification settings from the REST API.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { localQuery } from '@/core/localState/clientOnly';

import { gql } from '../document';
import type { NotificationSettings } from './types';

/** The push token that this device registered last; empty when none is registered. */
export const GET_DEVICE_TOKEN = localQuery('GetDeviceToken', ['deviceToken']);

/**
 * The `id` is needed later, in the path of `UPDATE_NOTIFICATION_SETTINGS`. The settings may be
 * null, so callers need a case for that.
 */
export const GET_NOTIFICATION_SETTINGS = gql`
  query getNotificationSettings {
    notificationSettings
      @rest(type: "NotificationSettings", path: "/api/notificationSettings", about: "account") {
      id
      email
      phone
      notifyByPhone
      notifyByEmail
      notifyByPush
      notifyByPhoneIfPushFails
      exceptions
    }
  }
` as TypedDocumentNode<{ notificationSettings: NotificationSettings | null }>;
