import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';

/** How many conversations with patients wait to be read. */
export const GET_UNREAD_COUNT = gql`
  query getUnreadMessages {
    unreadMessagesCount
      @rest(
        type: "MessagesUnreadCount"
        path: "/api/v2/chat/users/unread-counter?types=PatientChat"
        about: "conversations"
      ) {
      counters
    }
  }
` as TypedDocumentNode<{
  unreadMessagesCount: { counters: { PatientChat?: number } | null } | null;
}>;
