/*
 * Writes what a user does about a review: reports it, answers it or takes the answer back, with
 * separate documents for a doctor's and a clinic's answers. Each one sends its ids in the path and
 * is tagged as changing "reviews", the word that the review queries carry in their about. Only the
 * report reads something back; the others select the placeholder NoResponse and are typed unknown,
 * so a caller can't read fields from their result without narrowing it first.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/**
 * Shared by the documents that address the review itself. Deleting a clinic's answer goes by the
 * answer's id, so it doesn't use this.
 */
interface OfReview {
  opinionId: number;
}

/** The answer's message is for the user. */
export const REPORT_OPINION = gql`
  mutation reportOpinion($input: ReportInfo!, $opinionId: Int!) {
    reportOpinion(input: $input, opinionId: $opinionId)
      @rest(
        type: "ReportOpinion"
        endpoint: "marketplace"
        path: "/api/v3/opinion-abuse/opinions-management/{args.opinionId}/add"
        method: "POST"
        changes: "reviews"
      ) {
      message
    }
  }
` as TypedDocumentNode<
  { reportOpinion: { message: string | null } | null },
  OfReview & { input: { reason: string; comment: string } }
>;

/**
 * A doctor's answer is a bare text. DELETE_OPINION_REPLY uses the same path with another method,
 * so the two have to change together.
 */
export const REPLY_OPINION = gql`
  mutation replyOpinion($input: ReplyInfo!, $opinionId: Int!) {
    replyOpinion(input: $input, opinionId: $opinionId)
      @rest(
        type: "ReplyOpinion"
        endpoint: "marketplace"
        path: "/api/v3/opinions/{args.opinionId}/answer"
        method: "POST"
        changes: "reviews"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, OfReview & { input: { answer: string } }>;

/**
 * Besides the text, the input has to say who answers, and the author type is fixed to "Facility".
 */
export const REPLY_OPINION_FACILITY = gql`
  mutation replyOpinionFacility(
    $input: ReplyOpinionFacility!
    $opinionId: Int!
    $facilityId: Int!
  ) {
    replyOpinionFacility(input: $input, opinionId: $opinionId, facilityId: $facilityId)
      @rest(
        type: "ReplyOpinionFacility"
        endpoint: "marketplace"
        path: "/api/v3/facilities/{args.facilityId}/opinions/{args.opinionId}/answer"
        method: "POST"
        changes: "reviews"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<
  unknown,
  OfReview & {
    facilityId: string;
    input: { content: string; author_id: string; author_type: 'Facility' };
  }
>;

export const DELETE_OPINION_REPLY = gql`
  mutation deleteOpinionReply($opinionId: Int!) {
    deleteOpinionReply(opinionId: $opinionId)
      @rest(
        type: "DeleteOpinion"
        endpoint: "marketplace"
        path: "/api/v3/opinions/{args.opinionId}/answer"
        method: "DELETE"
        changes: "reviews"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, OfReview>;

/**
 * Needs the id of the answer, not of the review: for review 7 with answer 31, pass 31. The path
 * also differs from the one that the clinic's answer was posted to.
 */
export const DELETE_OPINION_REPLY_FACILITY = gql`
  mutation deleteOpinionReplyFacility($opinionAnswerId: Int!, $facilityId: Int!) {
    deleteOpinionReplyFacility(opinionAnswerId: $opinionAnswerId, facilityId: $facilityId)
      @rest(
        type: "DeleteOpinionFacility"
        endpoint: "marketplace"
        path: "/api/v3/facilities/{args.facilityId}/opinions-management/opinion-answers/{args.opinionAnswerId}/delete"
        method: "DELETE"
        changes: "reviews"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { opinionAnswerId: number; facilityId: string }>;
