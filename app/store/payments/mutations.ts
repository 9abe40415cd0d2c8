/*
 * Mutations that send a payment reminder for an appointment and switch online payment on or off
 * for a schedule. The ids go into the path, and `changes` names the subjects that a mutation
 * touches. For the two switches these are the words that the payments queries carry in `about`, so
 * the two sides must be spelled alike.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/**
 * `Record<string, never>` admits no member with a value, so callers pass `{}` as the input. The id
 * may be a number because it ends up as text in the path: 7 gives
 * `/api/payments/activate-schedule/7`.
 */
interface SwitchVariables {
  id: number | string;
  input: Record<string, never>;
}

/**
 * The id here is the appointment's, not the schedule's: 12 gives
 * `/api/payments/events/12/reminder`.
 */
export const SEND_PAYMENT_LINK = gql`
  mutation sendPaymentLink($input: sendPaymentRequest!, $appointmentId: Int!) {
    sendPaymentLink(input: $input, appointmentId: $appointmentId)
      @rest(
        type: "SendPaymentLink"
        path: "/api/payments/events/{args.appointmentId}/reminder"
        method: "POST"
        changes: "visits"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { appointmentId: number; input: Record<string, never> }>;

/** The `id` is the schedule's. */
export const ACTIVATE_ONLINE_PAYMENT = gql`
  mutation activateOnlinePayment($id: String!, $input: ActivateOnlinePaymentInput!) {
    activateOnlinePayment(id: $id, input: $input)
      @rest(
        type: "ActivateOnlinePayment"
        path: "/api/payments/activate-schedule/{args.id}"
        method: "POST"
        changes: "payments schedules"
      ) {
      success
    }
  }
` as TypedDocumentNode<
  { activateOnlinePayment: { success: boolean | null } | null },
  SwitchVariables
>;

/**
 * The counterpart of `ACTIVATE_ONLINE_PAYMENT`, with the same variables and the schedule's id.
 * Both the result and its `success` may be null, so a caller has to compare with true.
 */
export const DEACTIVATE_ONLINE_PAYMENT = gql`
  mutation deactivateOnlinePayment($id: String!, $input: DeactivateOnlinePaymentInput!) {
    deactivateOnlinePayment(id: $id, input: $input)
      @rest(
        type: "DeactivateOnlinePayment"
        path: "/api/payments/deactivate-schedule/{args.id}"
        method: "POST"
        changes: "payments schedules"
      ) {
      success
    }
  }
` as TypedDocumentNode<
  { deactivateOnlinePayment: { success: boolean | null } | null },
  SwitchVariables
>;
