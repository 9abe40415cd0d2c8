import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';

/** Whether patients may write from the doctor's public profile. */
export const GET_PROFILE_CHAT_ENABLED = gql`
  query getProfileChatEnabled {
    profileChatEnabled
      @rest(
        type: "ProfileChatEnabled"
        path: "/api/profile/chat-enabled"
        kind: "uncached"
        about: "account"
      ) {
      id
    }
  }
` as TypedDocumentNode<{ profileChatEnabled: { id: boolean | null } | null }>;

/**
 * The setting is sent as isEnabled but comes back as id, which is a boolean here and no
 * identifier. Type and path match those of the query above.
 */
export const UPDATE_PROFILE_CHAT_ENABLED = gql`
  mutation updateProfileChatEnabled($input: Payload!) {
    updateProfileChatEnabled(input: $input)
      @rest(
        type: "ProfileChatEnabled"
        path: "/api/profile/chat-enabled"
        method: "PUT"
        changes: "account"
      ) {
      id
    }
  }
` as TypedDocumentNode<
  { updateProfileChatEnabled: { id: boolean | null } | null },
  { input: { isEnabled: boolean } }
>;

/** Refused as not found while there are too few replies. */
export const GET_REPLY_TIME = gql`
  query getReplyTime($id: Int!) {
    replyTime(id: $id)
      @rest(type: "ReplyTime", path: "/api/chat-doctor-stats/{args.id}", endpoint: "stats") {
      avgChatReplyRateMs
    }
  }
` as TypedDocumentNode<{ replyTime: { avgChatReplyRateMs: number | null } | null }, { id: number }>;
