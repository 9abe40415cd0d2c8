import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { Alert } from './types';

/** The server answers with a bare number, which the store keeps as the record's `id`. */
export const GET_UNREAD_COUNT = gql`
  query getUnreadAlerts {
    unreadAlertCount
      @rest(
        type: "AlertUnreadCount"
        path: "/api/alerts/unread/count?alertType=3"
        about: "alerts"
      ) {
      id
    }
  }
` as TypedDocumentNode<{ unreadAlertCount: { id: number } | null }>;

export const GET_ALERTS = gql`
  query getAlerts {
    alerts @rest(type: "[Alerts]", path: "/api/alerts?alertType=3", about: "alerts") {
      id
      createdAt
      params
      readed
      triggerUserId
      type
      userId
    }
  }
` as TypedDocumentNode<{ alerts: Alert[] | null }>;
