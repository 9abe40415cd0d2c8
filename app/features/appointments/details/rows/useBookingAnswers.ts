/*
 * Fetches what a patient answered while booking and hands it on as a plain list along with the
 * failure, if there was one. PatientItem reads both.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { getFailed } from '@/components/fetched/FailedPart';
import { useQuery } from '@/store';
import { gql } from '@/store/document';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { usePublicPractitioner } from '@/store/user/usePublicPractitioner';

interface BookingAnswer {
  questionId: number;
  questionTitle: string;
  answerInput: string;
}

const GET_BOOKING_ANSWERS = gql`
  query getBookingAnswers($bookingId: Int!) {
    bookingAnswers(bookingId: $bookingId)
      @rest(
        type: "BookingRules"
        path: "/api/bookingRules/answers/{args.bookingId}"
        about: "visits"
      ) {
      answers
    }
  }
` as TypedDocumentNode<
  { bookingAnswers: { answers: BookingAnswer[] | null } | null },
  { bookingId: number }
>;

/** What the patient answered when booking, where the practice asks questions. */
export function useBookingAnswers(bookingId: number) {
  const { isPublicPractitioner } = usePublicPractitioner();
  const hasQuestions = useUnleashFeatureToggle(UNLEASH_REGISTRY.BookingRulesQuestions);
  // Either condition is enough to ask; the query is skipped only when both are false.
  const query = useQuery(GET_BOOKING_ANSWERS, {
    variables: { bookingId },
    skip: !isPublicPractitioner && !hasQuestions,
  });
  // A skipped, pending or null result comes out as an empty list, so callers can read its length
  // without a check.
  return { answers: query.data?.bookingAnswers?.answers ?? [], failed: getFailed(query) };
}
