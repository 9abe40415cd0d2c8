import { atom, getDefaultStore } from 'jotai';

/**
 * Whose a value is. What belongs to a doctor also goes with the session. What a user has made and the server
 * doesn't have yet stays when the server ends a session: it goes at a logout, or when another user comes in.
 */
type Owner = 'doctor' | 'session' | 'user';

const forgetters: Record<Owner, Set<() => void>> = {
  doctor: new Set(),
  session: new Set(),
  user: new Set(),
};

/** Runs `forget` whenever the owner goes. */
export function whenLeaving(owner: Owner, forget: () => void) {
  forgetters[owner].add(forget);
}

function ownedAtom<Value>(owner: Owner, initialValue: Value) {
  const owned = atom(initialValue);
  whenLeaving(owner, () => getDefaultStore().set(owned, () => initialValue));
  return owned;
}

/** For what a screen remembers of one doctor: filters, choices, drafts, patients. */
export const doctorAtom = <Value>(initialValue: Value) => ownedAtom('doctor', initialValue);

/** For what holds for all doctors that a user works for. */
export const sessionAtom = <Value>(initialValue: Value) => ownedAtom('session', initialValue);

let changesOfDoctor = 0;

/** For work that takes its time: tells afterwards whether the app still acts for the same doctor. */
export function rememberDoctor() {
  const changesBefore = changesOfDoctor;
  return () => changesBefore === changesOfDoctor;
}

/** What belongs to one doctor must not reach the next. */
export function forgetDoctor() {
  changesOfDoctor += 1;
  for (const forget of forgetters.doctor) forget();
}

export function forgetUser() {
  for (const forget of forgetters.user) forget();
}

export function forgetSession() {
  forgetDoctor();
  for (const forget of forgetters.session) forget();
}
