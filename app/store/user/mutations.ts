import { gql } from '../document';

export const SEND_FEEDBACK = gql`
  mutation sendFeedback($input: feedbackRequest!) {
    sendFeedback(input: $input)
      @rest(type: "Feedback", path: "/api/feedback", method: "POST", bodySerializer: "text") {
      id
    }
  }
`;

/**
 * The field name must match the key in `mutationResolvers`, by which Apollo finds the resolver.
 */
export const UPDATE_QV_WRAPPED_STATUS = gql`
  mutation UpdateQvWrappedStatus($hasQvWrapped: Boolean!, $qvWrappedShown: Boolean!) {
    updateQvWrappedStatus(hasQvWrapped: $hasQvWrapped, qvWrappedShown: $qvWrappedShown) @client {
      success
    }
  }
`;
