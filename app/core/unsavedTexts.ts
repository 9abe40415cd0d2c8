import { atom, getDefaultStore, useAtomValue } from 'jotai';

import { openEncryptedStore } from '@/platform/encryptedStore';
import { onAnyChangeElsewhere } from '@/platform/otherWindows';
import { settings } from '@/platform/settings';

import { forgetUser, whenLeaving } from './forgetting';
import { loc } from './localisation';

/** Apart from the copy of the server's data, which an update of the app may drop. */
const ID = 'unsaved-texts';
const store = openEncryptedStore({ id: ID, formerKey: settings.storeEncryptionKey });
const WRITER = 'writer';

let deletions = 0;
const isFullAtom = atom(false);
const noteFull = (isFull: boolean) => getDefaultStore().set(isFullAtom, isFull);

const describe = (isFull: boolean) => loc.t(isFull ? 'text_not_kept' : 'text_kept_on_device');

/** What to tell of a text that the server doesn't have. */
export const describeKept = () => describe(getDefaultStore().get(isFullAtom));
export const useKeptDescription = () => describe(useAtomValue(isFullAtom));

function parse<Value>(text?: string): Value | undefined {
  try {
    return JSON.parse(text || 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * What a user has written and the server doesn't have. It outlives the end of the app.
 */
export function openUnsaved<Value>(entry: string) {
  const deletionsBefore = deletions;
  return {
    read: () => parse<Value>(store.getText(entry)),
    /** Without a value, nothing is left to keep. */
    write(value?: Value) {
      if (deletions !== deletionsBefore) return;
      try {
        noteFull(!store.set(entry, value === undefined ? '' : JSON.stringify(value)));
      } catch {
        noteFull(true);
      }
    },
  };
}

/** Tells whatever another window writes, and in which entry. */
export const onUnsavedElsewhere = <Value>(listener: (entry: string, value?: Value) => void) =>
  onAnyChangeElsewhere(ID, (entry, text) => listener(entry, parse(text)));

export const hasUnsavedTexts = () =>
  store.getKeys().some((key) => key !== WRITER && store.getText(key));

whenLeaving('user', () => {
  deletions += 1;
  store.clearAll();
});

/** For each user who comes in. */
export function keepUnsavedOf(user: number) {
  if (store.getText(WRITER) === String(user)) return;
  forgetUser();
  store.set(WRITER, String(user));
}
