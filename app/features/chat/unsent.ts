import { equal } from '@wry/equality';
import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useMemo } from 'react';

import { whenLeaving } from '@/core/forgetting';
import { listUnsaved } from '@/core/unsaved';
import { onUnsavedElsewhere, openUnsaved } from '@/core/unsavedTexts';
import type { PickedFile } from '@/platform/attachmentPicker';
import { platformOS } from '@/platform/device';
import { spareFile } from '@/platform/localFiles';
import { GET_DOCTOR_ID, GET_HOST } from '@/store/general/queries';
import { readLocalState } from '@/store/readLocalState';

import { mergeChange } from './mergeChange';
import { joinTexts, mergeTyped } from './mergeTyped';

export interface Writing {
  text: string;
  /** Its beginning was sent after the message of this time, and had no answer: it may have arrived. */
  tried?: { text: string; since: number };
}

export interface Attachment extends PickedFile {
  /** It was sent after the message of this time, and had no answer. */
  since?: number;
}

/** On its way: a text or a file. */
export interface Outgoing extends Writing {
  /** Below zero, where the service has none. */
  id: number;
  createdAt: number;
  file?: Attachment;
  /** By an earlier run or session, and nobody was told how it ended; or another window is sending it. */
  isLeft?: boolean;
}

/** What a patient hasn't got yet: in the composer, and on its way until the service has it. */
export interface Unsent extends Writing {
  files: readonly Attachment[];
  outgoing: readonly Outgoing[];
  /** What has last come back into the composer, since it couldn't be sent. */
  returned?: { text: string; at: number };
}

/** In ms: a phone's field may tell until then of keys that were pressed before it showed a new text. */
const FIELD_DELAY = platformOS === 'web' ? 0 : 500;

const CONVERSATION = 'conversation/';
const NOTHING: Unsent = { text: '', files: [], outgoing: [] };

/** By doctor and patient: what is written for one doctor waits there for the return to them. */
const allAtom = atom<Readonly<Record<string, Unsent>>>({});
const store = getDefaultStore();
let users = 0;
let lastId = 0;

whenLeaving('user', () => {
  users += 1;
  store.set(allAtom, {});
});
whenLeaving('session', () => {
  const files = Object.values(store.get(allAtom)).flatMap(({ files, outgoing }) => [
    ...files,
    ...outgoing.flatMap(({ file }) => file ?? []),
  ]);
  for (const { uri } of files) spareFile(uri);
});

listUnsaved(
  atom((get) =>
    Object.values(get(allAtom)).flatMap(({ files, outgoing }) => [
      ...outgoing.filter(({ isLeft }) => !isLeft).map(() => 'sending' as const),
      ...files.map(() => 'kept' as const),
    ]),
  ),
);

/** Files go with the app; the device keeps the texts. */
export type Kept = Pick<Unsent, 'text' | 'tried' | 'outgoing'>;

const toKept = ({ text, tried, outgoing }: Kept): Kept => ({
  text,
  tried,
  outgoing: outgoing.filter(({ file }) => !file).map(({ isLeft: _, ...each }) => each),
});

const recall = ({ text, tried, outgoing }: Kept = NOTHING): Unsent => ({
  text,
  tried,
  files: [],
  outgoing: outgoing.map((each) => ({ ...each, isLeft: true })),
});

/** Also tells the other windows what it was before. */
function keep(path: string, next: Kept, before: Kept) {
  const device = openUnsaved<Kept & { before: Kept }>(path);
  const kept = toKept(next);
  device.write({ ...kept, before: toKept(before) });
  if (!kept.text && !kept.outgoing.length) device.write();
}

/**
 * All windows show the same text. Two may change it at the same moment: so each makes the other's change to what
 * it has by now, instead of taking over the whole. Files stay its own.
 */
onUnsavedElsewhere<Kept & { before?: Kept }>((path, heard) => {
  if (!path.startsWith(CONVERSATION) || !heard?.before) return;
  const { before, ...after } = heard;
  if (equal(before, after)) return;
  const next = mergeChange(store.get(allAtom)[path] ?? recall(before), before, after);
  store.set(allAtom, (all) => ({ ...all, [path]: next }));
  // The device has the other's text, without what was changed here.
  if (!equal(toKept(next), after)) keep(path, next, next);
});

/** Belongs to the doctor for whom it was opened. What is on its way outlives a session that the server ends. */
export function openUnsent(patientId: number) {
  const { kelvoraDoctorId } = readLocalState(GET_HOST);
  const { doctorId } = readLocalState(GET_DOCTOR_ID);
  const path = CONVERSATION + [kelvoraDoctorId, doctorId, patientId].join('/');
  const recalled = recall(openUnsaved<Kept>(path).read());
  const user = users;
  const unsentAtom = atom((get) => get(allAtom)[path] ?? recalled);
  const read = () => store.get(unsentAtom);

  function change(part: Partial<Unsent>) {
    if (user !== users) return;
    const before = read();
    const next = { ...before, ...part };
    store.set(allAtom, (all) => ({ ...all, [path]: next }));
    keep(path, next, before);
  }

  return {
    path,
    atom: unsentAtom,
    read,
    change,
    /** What the user has made of the text that the field showed. What was erased and typed anew is something new. */
    type(typed: string, shown: string) {
      const { text: known, returned } = read();
      const isUnseen =
        returned && Date.now() - returned.at < FIELD_DELAY && !typed.startsWith(returned.text);
      const text = isUnseen ? joinTexts(returned.text, typed) : mergeTyped(shown, typed, known);
      change(text ? { text } : { text, tried: undefined });
    },
    addText: (text: string) => change({ text: joinTexts(read().text, text) }),

    /** From the composer on its way. Files go alone: the text stays for the next press. */
    take(): Outgoing[] {
      const { text, tried, files, outgoing } = read();
      const writings = files.length ? files.map((file) => ({ text: '', file })) : [{ text, tried }];
      const taken = writings.map((writing) => {
        const createdAt = Date.now();
        lastId = Math.min(lastId - 1, -createdAt);
        return { ...writing, id: lastId, createdAt };
      });
      const left = files.length
        ? { files: [] }
        : { text: '', tried: undefined, returned: undefined };
      change({ ...left, outgoing: [...outgoing, ...taken] });
      return taken;
    },
    find: (id: number) => read().outgoing.find((each) => each.id === id),
    note(id: number, part: Partial<Outgoing>) {
      const { outgoing } = read();
      change({ outgoing: outgoing.map((each) => (each.id === id ? { ...each, ...part } : each)) });
    },
    finish: (id: number) => change({ outgoing: read().outgoing.filter((each) => each.id !== id) }),

    /**
     * Back into the composer. No text may overtake another: those behind it come along. Gives false once it is
     * gone, as after a logout.
     */
    giveBack(id: number) {
      const { text, files, outgoing } = read();
      const given = outgoing.find((each) => each.id === id);
      if (!given) return false;
      if (given.file) {
        const rest = outgoing.filter((each) => each !== given);
        change({ files: [given.file, ...files], outgoing: rest });
        return true;
      }
      const texts = outgoing.filter(({ file }) => !file).map((each) => each.text);
      const rest = outgoing.filter(({ file }) => file);
      const returned = { text: joinTexts(...texts), at: Date.now() };
      change({
        text: joinTexts(returned.text, text),
        tried: given.tried,
        outgoing: rest,
        returned,
      });
      return true;
    },
  };
}

export type UnsentTo = ReturnType<typeof openUnsent>;

export const useUnsentTo = (patientId: number) => useMemo(() => openUnsent(patientId), [patientId]);

export function useHasUnsent(patientId: number) {
  const { text, files, outgoing } = useAtomValue(useUnsentTo(patientId).atom);
  return text !== '' || files.length + outgoing.length > 0;
}
