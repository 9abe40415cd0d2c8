import { type Atom, atom, getDefaultStore } from 'jotai';

import { hasUnsavedTexts } from './unsavedTexts';

/**
 * What the server doesn't have yet: on its way there, waiting for the user on a screen that shows it, or kept
 * for the return to its doctor.
 */
export type Unsaved = 'sending' | 'waiting' | 'kept';

const holdersAtom = atom<readonly Atom<readonly Unsaved[]>[]>([]);
const allAtom = atom((get) => get(holdersAtom).flatMap((holder) => get(holder)));
const store = getDefaultStore();

/** For whatever holds such things: a logout, another doctor and the end of a session go by this one list. */
export const listUnsaved = (holder: Atom<readonly Unsaved[]>) =>
  store.set(holdersAtom, (holders) => [...holders, holder]);

const count = (state: Unsaved) => store.get(allAtom).filter((each) => each === state).length;

/** What another doctor would put an end to. */
export const isAnythingWaiting = () => count('waiting') > 0;

/** What a logout would put an end to. */
export const isAnythingUnsaved = () => store.get(allAtom).length > 0 || hasUnsavedTexts();

/** Until nothing is on its way any more. Tells whether all of it has arrived. */
export async function untilSent() {
  const waitingBefore = count('waiting');
  await new Promise<void>((resolve) => {
    const stop = store.sub(allAtom, look);
    function look() {
      if (count('sending') > 0) return;
      stop();
      resolve();
    }
    look();
  });
  return count('waiting') <= waitingBefore;
}
