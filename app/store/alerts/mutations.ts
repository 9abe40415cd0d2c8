/*
 * Changes alerts on the server over REST. Each document carries its own path and method, expects
 * no data back, and is marked as changing "alerts", the word that the alert queries carry in
 * `about`.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/** Marks an alert as read, and with it the older ones. */
export const READ_ALERTS = gql`
  mutation readAlerts($input: readAlertRequest!) {
    readAlerts(input: $input)
      @rest(
        type: "ReadAlerts"
        path: "/api/alerts/{args.input.id}/read"
        method: "POST"
        changes: "alerts"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { input: { id: number } }>;

export const DELETE_ALERT = gql`
  mutation deleteAlert($id: String!) {
    deleteAlert(id: $id)
      @rest(
        type: "DeleteAlert"
        path: "/api/alerts/{args.id}"
        method: "DELETE"
        changes: "alerts"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { id: number }>;

/**
 * Takes no variables: without an id the path stands for the alerts as a whole.
 */
export const DELETE_ALERTS = gql`
  mutation deleteAlerts {
    deleteAlerts
      @rest(
        type: "DeleteAlerts"
        path: "/api/alerts"
        method: "DELETE"
        changes: "alerts"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode;
