/*
 * Holds the queries that open a chat: which service has the conversation, the conversation and its
 * patient on either service, and a session token. The newer service answers under `/api/v2/chat`
 * with conversation and patient apart, whereas the older one gives both in one response. The
 * conversation and patient queries share the tags "conversations patients", while the token query
 * is marked as uncached and carries none.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';
import type { Nullable } from '@/store/nullable';

/** Whether the conversation has moved to the newer service. */
export const GET_CHAT_MIGRATION_STATUS = gql`
  query getMigrationStatus($patientId: Int!) {
    getMigrationStatus(patientId: $patientId)
      @rest(
        type: "MigrationStatusResponse"
        path: "/api/v2/chat/patients/{args.patientId}/migration-status"
        about: "conversations patients"
      ) {
      isMigratedToChatApp
    }
  }
` as TypedDocumentNode<
  { getMigrationStatus: { isMigratedToChatApp: boolean | null } | null },
  { patientId: number }
>;

/**
 * Members are identified by `providerId` here but by `id` in `OlderConversation`, so the two lists
 * can't be read by the same code without a mapping.
 */
export type ChatMember = { providerId: string; type: string };

/**
 * `members` is selected without fields of its own although it holds objects, so nothing but the
 * cast below describes their shape.
 */
export const GET_CHAT_CONVERSATION_DATA = gql`
  query getChatConversationData($patientId: Int!) {
    getChatConversationData(patientId: $patientId)
      @rest(
        type: "ConversationDataStatusResponse"
        path: "/api/v2/chat/patients/{args.patientId}/conversation"
        about: "conversations patients"
      ) {
      providerId
      lastReadBrowserPageAt
      members
    }
  }
` as TypedDocumentNode<
  {
    getChatConversationData: Nullable<{
      providerId: string;
      lastReadBrowserPageAt: number;
      members: ChatMember[];
    }> | null;
  },
  { patientId: number }
>;

/**
 * The counterpart of `patientBasicInfo` in the older response, under partly different names:
 * `fullName` here is `name` there.
 */
export const GET_CHAT_PATIENT_DATA = gql`
  query getChatPatientData($patientId: Int!) {
    getChatPatientData(patientId: $patientId)
      @rest(
        type: "PatientDataStatusResponse"
        path: "/api/v2/chat/patients/{args.patientId}/patient-data"
        about: "conversations patients"
      ) {
      canBookOnline
      fullName
      futureBookingId
      patientId
      patientProfileId
    }
  }
` as TypedDocumentNode<
  {
    getChatPatientData: Nullable<{
      canBookOnline: boolean;
      fullName: string;
      futureBookingId: number;
      patientId: number;
      patientProfileId: number;
    }> | null;
  },
  { patientId: number }
>;

/**
 * Shared by both older queries, whether they look up by patient or by provider id.
 */
export type OlderConversation = Nullable<{
  channelUrl: string;
  lastMessageReadByMpWeb: number;
  /**
   * A member may come without either patient id, so finding the patient among the members can
   * fail.
   */
  members: { id: string; patientId?: number | null; patientProfileId?: number | null }[];
  /**
   * Its fields may be absent as well as null, so a check against null alone has to be a loose one.
   */
  patientBasicInfo: Partial<
    Nullable<{
      patientId: number;
      patientProfileId: number;
      futureEventId: number;
      canBookOnline: boolean;
      name: string;
    }>
  >;
}>;

/** A conversation of the older service, with its patient. */
export const GET_CONVERSATION_DATA = gql`
  query getConversationData($patientId: Int!) {
    getConversationData(patientId: $patientId)
      @rest(
        type: "ConversationResponse"
        path: "/api/chat/patients/{args.patientId}/conversation"
        about: "conversations patients"
      ) {
      channelUrl
      members
      patientBasicInfo
      lastMessageReadByMpWeb
    }
  }
` as TypedDocumentNode<{ getConversationData: OlderConversation | null }, { patientId: number }>;

/**
 * Has the same operation name and result field as the query by patient id; the two differ in
 * argument and path. Code that goes by the operation name can't tell them apart.
 */
export const GET_CONVERSATION_DATA_BY_PROVIDER_ID = gql`
  query getConversationData($providerId: String!) {
    getConversationData(providerId: $providerId)
      @rest(
        type: "ConversationResponse"
        path: "/api/chat/patients/conversation/provider-id/{args.providerId}"
        about: "conversations patients"
      ) {
      channelUrl
      members
      patientBasicInfo
      lastMessageReadByMpWeb
    }
  }
` as TypedDocumentNode<{ getConversationData: OlderConversation | null }, { providerId: string }>;

/** Lets the current user into the chat service; every connection asks for its own. */
export const GET_SESSION_TOKEN = gql`
  query getSessionToken {
    getSessionToken
      @rest(
        type: "SessionTokenResponse"
        path: "/api/chat/users/current-user/session-token"
        kind: "uncached"
      ) {
      sessionToken
    }
  }
` as TypedDocumentNode<{ getSessionToken: { sessionToken: string | null } | null }>;
