import type { DocumentNode } from '@apollo/client';

import { within } from '@/core/utils/within';

import { restartOpenQueries } from '../link/openOperations';
import { isLagging, readSubjects, type Subject } from './subjects';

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

/** The server's agenda may lag behind a change by this time, in ms. */
export const LAG = 2500;
let lastOwnChangeAt = Number.NEGATIVE_INFINITY;

/** How long the server's answer may still lack what was changed here, in ms. */
export const untilKnown = (document: DocumentNode) =>
  isLagging(document) ? Math.max(0, lastOwnChangeAt + LAG - Date.now()) : 0;

const followers = new Set<() => unknown>();

/** Calls a function after each change; the returned one ends it. */
export function followChanges(follow: () => unknown) {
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
  if (isOwnChange) lastOwnChangeAt = Date.now();
  if (subjects) for (const subject of subjects) lastOf.set(subject, count);
  else lastOfAll = count;
  // What is still on its way may have been answered before the change.
  restartOpenQueries(({ query }) => getLastChange(query) === count);
  following = Promise.allSettled([...followers].map((follow) => follow()));
  return following;
}
