import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useMemo } from 'react';

import { whenLeaving } from '@/core/forgetting';
import { listUnsaved } from '@/core/unsaved';
import { onUnsavedElsewhere, openUnsaved } from '@/core/unsavedTexts';
import type { PickedFile } from '@/platform/attachmentPicker';
import { spareFile } from '@/platform/localFiles';
import { GET_DOCTOR_ID, GET_HOST } from '@/store/general/queries';
import { readLocalState } from '@/store/readLocalState';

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
interface Unsent extends Writing {
  files: readonly Attachment[];
  outgoing: readonly Outgoing[];
}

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
function toKept({ text, tried, outgoing }: Unsent): Unsent | undefined {
  const texts = outgoing.filter(({ file }) => !file);
  return text || texts.length ? { text, tried, files: [], outgoing: texts } : undefined;
}

function recall(kept?: Unsent): Unsent {
  if (!kept) return NOTHING;
  return { ...kept, outgoing: kept.outgoing.map((each) => ({ ...each, isLeft: true })) };
}

/** All windows show the same text. Files, and what this window is sending, stay its own. */
onUnsavedElsewhere((path) => {
  if (!path.startsWith(CONVERSATION)) return;
  const { files, outgoing } = store.get(allAtom)[path] ?? NOTHING;
  const own = outgoing.filter(({ file, isLeft }) => file || !isLeft);
  const kept = recall(openUnsaved<Unsent>(path).read());
  const others = kept.outgoing.filter(({ id }) => !own.some((each) => each.id === id));
  store.set(allAtom, (all) => ({
    ...all,
    [path]: { ...kept, files, outgoing: [...own, ...others] },
  }));
});

const join = (...texts: string[]) => texts.filter(Boolean).join('\n');

/** Belongs to the doctor for whom it was opened. What is on its way outlives a session that the server ends. */
export function openUnsent(patientId: number) {
  const { kelvoraDoctorId } = readLocalState(GET_HOST);
  const { doctorId } = readLocalState(GET_DOCTOR_ID);
  const path = CONVERSATION + [kelvoraDoctorId, doctorId, patientId].join('/');
  const device = openUnsaved<Unsent>(path);
  const recalled = recall(device.read());
  const user = users;
  const unsentAtom = atom((get) => get(allAtom)[path] ?? recalled);
  const read = () => store.get(unsentAtom);

  function change(part: Partial<Unsent>) {
    if (user !== users) return;
    const next = { ...read(), ...part };
    store.set(allAtom, (all) => ({ ...all, [path]: next }));
    device.write(toKept(next));
  }

  return {
    path,
    atom: unsentAtom,
    read,
    change,
    /** What was erased and typed anew is something new. */
    type: (text: string) => change(text ? { text } : { text, tried: undefined }),
    addText: (text: string) => change({ text: join(read().text, text) }),

    /** From the composer on its way. Files go alone: the text stays for the next press. */
    take(): Outgoing[] {
      const { text, tried, files, outgoing } = read();
      const writings = files.length ? files.map((file) => ({ text: '', file })) : [{ text, tried }];
      const taken = writings.map((writing) => {
        const createdAt = Date.now();
        lastId = Math.min(lastId - 1, -createdAt);
        return { ...writing, id: lastId, createdAt };
      });
      const left = files.length ? { files: [] } : { text: '', tried: undefined };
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
      change({ text: join(...texts, text), tried: given.tried, outgoing: rest });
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
