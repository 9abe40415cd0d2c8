import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';
import type { Nullable } from '@/store/nullable';

/**
 * The fields within `Nullable` may come without a value, so readers need a fallback; `id` and
 * `type` stand outside it and can be used directly.
 */
export interface TemplateRecord
  extends Nullable<{
    customText: string;
    /** A key of our texts, as the title is too unless the doctor wrote it. */
    defaultText: string;
    title: string;
    /**
     * Tells whether `customText` is in use, so that field being filled doesn't by itself mean it
     * is sent.
     */
    useCustomText: boolean;
    viewName: string;
  }> {
  id: number | string;
  type: number;
}

/**
 * The selected fields must match `TemplateRecord`: the cast is not checked against the query, so a
 * field left out here would still compile.
 */
export const GET_TEMPLATES = gql`
  query getTemplates {
    getTemplates
      @rest(
        type: "[TemplatesListResponse]"
        path: "/api/chat/user-templates"
        endpoint: "templates"
        about: "templates"
      ) {
      id
      customText
      defaultText
      title
      type
      useCustomText
      viewName
    }
  }
` as TypedDocumentNode<{ getTemplates: TemplateRecord[] | null }>;

/**
 * Either a platform text, with its wording and whether to use it, or the doctor's own, marked by
 * `isCustom` and needing a title.
 */
export type TemplateInput = {
  /** Says which of the platform's texts a new one stands for. */
  type?: number;
} & (
  | { customText: string; useCustomText: boolean }
  // An older screen calls the text `text`.
  | { title: string; customText?: string; text?: string; isCustom: true }
);

export const ADD_TEMPLATE = gql`
  mutation AddTemplate($input: Payload!) {
    addTemplate(input: $input)
      @rest(
        type: "AddTemplate"
        path: "/api/chat/user-templates"
        method: "POST"
        changes: "templates"
      ) {
      id
    }
  }
` as TypedDocumentNode<unknown, { input: TemplateInput }>;

/**
 * `{args.id}` in the path is filled from the mutation's argument, so id 12 goes to
 * `/api/chat/user-templates/12`.
 */
export const EDIT_TEMPLATE = gql`
  mutation EditTemplate($id: String!, $input: Payload!) {
    editTemplate(id: $id, input: $input)
      @rest(
        type: "EditTemplate"
        path: "/api/chat/user-templates/{args.id}"
        method: "PUT"
        changes: "templates"
      ) {
      id
    }
  }
` as TypedDocumentNode<unknown, { id: number | string; input: TemplateInput }>;

/**
 * Needs nothing but the id, which goes into the path; no input is sent along.
 */
export const REMOVE_TEMPLATE = gql`
  mutation RemoveTemplate($id: String!) {
    removeTemplate(id: $id)
      @rest(
        type: "RemoveTemplate"
        path: "/api/chat/user-templates/{args.id}"
        method: "DELETE"
        changes: "templates"
      ) {
      id
    }
  }
` as TypedDocumentNode<unknown, { id: number | string }>;

/** Has the platform send the patient one of its texts. */
export const SEND_QUICK_REMINDER = gql`
  mutation SendQuickReminder($input: Payload!) {
    sendQuickReminder(input: $input)
      @rest(
        type: "SendQuickReminder"
        path: "/api/chat/patient-notifications/quick-action"
        method: "POST"
        changes: "conversations"
      ) {
      id
    }
  }
` as TypedDocumentNode<
  unknown,
  { input: { type: number; patientId: number } | { type: number; bookingId: number } }
>;
