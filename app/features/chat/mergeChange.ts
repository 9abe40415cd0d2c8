import { equal } from '@wry/equality';

import { mergeTyped } from './mergeTyped';
import type { Kept, Outgoing, Unsent } from './unsent';

const find = (outgoing: readonly Outgoing[], { id }: Outgoing) =>
  outgoing.find((each) => each.id === id);

/**
 * Another window has made `after` of `before`. Here the same change is made to what this window has by now, which
 * may have changed at the same moment.
 */
export function mergeChange(known: Unsent, before: Kept, after: Kept): Unsent {
  const isGone = (each: Outgoing) => find(before.outgoing, each) && !find(after.outgoing, each);
  const isNew = (each: Outgoing) => !find(before.outgoing, each) && !find(known.outgoing, each);
  // What this window is sending, it knows best.
  const follow = (each: Outgoing) =>
    each.isLeft ? { ...each, ...find(after.outgoing, each) } : each;
  return {
    ...known,
    text: mergeTyped(before.text, after.text, known.text),
    tried: equal(before.tried, after.tried) ? known.tried : after.tried,
    outgoing: [
      ...known.outgoing.filter((each) => !isGone(each)).map(follow),
      ...after.outgoing.filter(isNew).map((each) => ({ ...each, isLeft: true })),
    ],
  };
}
