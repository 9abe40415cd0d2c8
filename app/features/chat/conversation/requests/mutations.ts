/*
 * Moves a conversation between folders, in two forms that differ in how they name it. One takes
 * the patient's id and a numeric folder, the other a provider id and a folder by word. Both are
 * PUT requests tagged as changing "conversations", the word that the conversation queries carry in
 * `about`.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';

/** 0 is the inbox, 1 holds what is resolved. */
export const MOVE_TO_FOLDER = gql`
  mutation MoveToFolder($input: moveTo, $patientId: Int!, $conversationType: Int!) {
    moveToFolder(input: $input, patientId: $patientId, conversationType: $conversationType)
      @rest(
        type: "MoveToFolder"
        path: "/api/chat/patients/{args.patientId}/conversation?conversationType={args.conversationType}"
        method: "PUT"
        changes: "conversations"
        repeatable: true
      ) {
      id
    }
  }
` as TypedDocumentNode<
  unknown,
  { patientId: number; conversationType: 0 | 1; input: { conversationType: 0 | 1 } }
>;

/**
 * The path has no placeholders, so both the conversation and its target folder travel inside
 * `input`.
 */
export const MOVE_TO_FOLDER_BY_PROVIDER_ID = gql`
  mutation MoveToFolderByProviderId($input: MoveToByProviderId!) {
    moveToFolderByProviderId(input: $input)
      @rest(
        type: "MoveToFolderByProviderId"
        path: "/api/chat/patients/conversation/category"
        method: "PUT"
        changes: "conversations"
        repeatable: true
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<
  unknown,
  { input: { conversationProviderId: string; category: 'Main' | 'Archived' } }
>;
