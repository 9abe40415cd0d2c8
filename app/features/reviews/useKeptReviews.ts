import { useState } from 'react';

import type { FetchedRows } from '@/components/fetched/fetched';
import type { Review } from '@/store/reviews/types';

interface Handled {
  review: Review;
  index: number;
}

/** Where they stood, from the first to the last: each finds the ones above it in place. */
function withHandled(rows: readonly Review[], handled: readonly Handled[]) {
  const all = [...rows];
  for (const { review, index } of [...handled].sort((a, b) => a.index - b.index)) {
    if (!all.some(({ id }) => id === review.id)) all.splice(index, 0, review);
  }
  return all;
}

/**
 * What was just answered may no longer match the filter, and the user looks for it where it was: a review that
 * was handled stays in its place until the list begins anew.
 */
export function useKeptReviews(list: FetchedRows<Review>) {
  const [handled, setHandled] = useState<readonly Handled[]>([]);
  const beginAnew = () => setHandled([]);
  const rows = withHandled(list.data ?? [], handled);
  const isHandled = ({ id }: Review) => handled.some(({ review }) => review.id === id);

  const shown: FetchedRows<Review> =
    handled.length > 0 ? { ...list, status: 'ready', data: rows } : list;

  function refresh() {
    beginAnew();
    return list.refresh();
  }
  return {
    list: { ...shown, refresh },
    isHandled,
    keep(review: Review) {
      if (!isHandled(review)) setHandled([...handled, { review, index: rows.indexOf(review) }]);
    },
    beginAnew,
  };
}
