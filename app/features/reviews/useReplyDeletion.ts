import { useMutation } from '@/store';
import { DELETE_OPINION_REPLY, DELETE_OPINION_REPLY_FACILITY } from '@/store/reviews/mutations';
import type { Review } from '@/store/reviews/types';

/** Takes back the practice's reply to a review. The facility is that of a clinic's review. */
export function useReplyDeletion(facilityId?: string) {
  const { action: deleteOfDoctor } = useMutation(DELETE_OPINION_REPLY);
  const { action: deleteOfClinic } = useMutation(DELETE_OPINION_REPLY_FACILITY);
  return ({ id, opinion_answer: answer }: Pick<Review, 'id' | 'opinion_answer'>) =>
    facilityId
      ? deleteOfClinic({
          variables: { opinionAnswerId: answer?.opinion_answer_id ?? 0, facilityId },
        })
      : deleteOfDoctor({ variables: { opinionId: id } });
}
