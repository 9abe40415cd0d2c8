import type { TypedDocumentNode } from '@apollo/client';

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
  const { data, error, refetch } = useQuery(GET_BOOKING_ANSWERS, {
    variables: { bookingId },
    skip: !isPublicPractitioner && !hasQuestions,
  });
  const answers = data?.bookingAnswers?.answers ?? [];
  return { answers, isFailed: Boolean(error) && !data, refetch };
}
