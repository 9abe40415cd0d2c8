import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';
import type { Nullable } from '@/store/nullable';

export type ListCategory = 'Main' | 'Archived';

/**
 * Tag and count may be null or absent, so whoever reads them has to cover both.
 */
export interface Conversation
  extends Partial<Nullable<{ tag: string; unreadMessageCount: number }>> {
  /** Its channel at the chat service. */
  providerId: string;
  lastMessage: { content?: string | null } | null;
  patient: { id: number; displayName?: string | null };
}

/**
 * The path takes both arguments and asks for ten rows a page. The rows are requested without
 * subfields, and the cast isn't checked against the answer: a changed row must be changed in
 * Conversation by hand.
 */
export const GET_CONVERSATIONS_LIST = gql`
  query getConversationList($category: String!, $providerNextToken: String!) {
    getConversationList(category: $category, providerNextToken: $providerNextToken)
      @rest(
        type: "ConversationListResponse"
        path: "/api/v2/chat/patients/conversations?category={args.category}&limit=10&providerNextToken={args.providerNextToken}"
        about: "conversations patients"
      ) {
      conversations
      providerNextToken
    }
  }
` as TypedDocumentNode<
  {
    getConversationList: Nullable<{
      conversations: Conversation[];
      /** Asks for the page after this one. */
      providerNextToken: string;
    }> | null;
  },
  { category: ListCategory; providerNextToken: string }
>;
