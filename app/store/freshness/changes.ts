import type { DocumentNode } from '@apollo/client';

import { within } from '@/core/utils/within';

import { restartOpenQueries } from '../link/openOperations';
import { readSubjects, type Subject } from './subjects';

/** Each change has a number: here the last one of each subject, and the last that may have been of any. */
const lastOf = new Map<Subject, number>();
let lastOfAll = 0;
let count = 0;

/** The last change of what an answer is about: with another number than before, the answer is old. */
export const getLastChange = (document: DocumentNode) =>
  Math.max(
    lastOfAll,
    ...readSubjects(document, 'about').map((subject) => lastOf.get(subject) ?? 0),
  );

/** Whether the user has just changed it here: then the server's answer may lag behind. */
export type Follow = (isOwnChange: boolean) => unknown;

const followers = new Set<Follow>();

/** Calls a function after each change; the returned one ends it. */
export function followChanges(follow: Follow) {
  followers.add(follow);
  return () => void followers.delete(follow);
}

let following: Promise<unknown> = Promise.resolve();

/** Nobody waits longer for what only follows, in ms. */
const LONGEST_WAIT = 5000;

/** Settles once what is on screen knows of the last change. */
export const untilUpToDate = () =>
  within(LONGEST_WAIT, following, 'No answer').catch(() => undefined);

/**
 * Has everything about these subjects asked anew: at once what is on screen, the rest when it shows again.
 * Without any it may be all that has changed, as after a return to the app. Mutations tell by themselves;
 * this is for what happens elsewhere.
 */
export function noteChange(subjects?: readonly Subject[], isOwnChange = false) {
  count += 1;
  if (subjects) for (const subject of subjects) lastOf.set(subject, count);
  else lastOfAll = count;
  // What is still on its way may have been answered before the change.
  restartOpenQueries(({ query }) => getLastChange(query) === count);
  following = Promise.allSettled([...followers].map((follow) => follow(isOwnChange)));
  return following;
}
