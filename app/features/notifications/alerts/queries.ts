import { gql, type TypedDocumentNode } from '@apollo/client';

/** The server answers with a bare number, which the store keeps as the record's `id`. */
export const GET_UNREAD_COUNT = gql`
  query getUnreadAlerts {
    unreadAlertCount
      @rest(type: "AlertUnreadCount", path: "/api/alerts/unread/count?alertType=3") {
      id
    }
  }
` as TypedDocumentNode<{ unreadAlertCount: { id: number } | null }>;
