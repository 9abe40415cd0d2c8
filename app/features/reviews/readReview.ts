import { askNow } from '@/store/askNow';
import { GET_OPINION_BY_ID } from '@/store/reviews/queries';

/** For another try: the one before, which had no answer, may have arrived. */
export const readReview = async (of: { opinionId: number; doctorId: string }) =>
  (await askNow(GET_OPINION_BY_ID, { opinionId: of.opinionId, doctorId: of.doctorId }))?.opinion;
