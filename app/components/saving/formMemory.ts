import { equal } from '@wry/equality';
import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useMemo } from 'react';

import { clientInstance } from '@/core/clientInstance';
import { doctorAtom, rememberDoctor } from '@/core/forgetting';
import { listUnsaved, type Unsaved } from '@/core/unsaved';
import { openUnsaved } from '@/core/unsavedTexts';
import { GET_HOST } from '@/store/general/queries';

/** What a form is about: whoever opens a form about the same finds what it holds. */
export interface FormKey<Values, Sent = unknown> {
  path: string;
  /** Long work, which is kept on the device until it is saved. */
  isKept: boolean;
  /** For the compiler alone. */
  types?: { values: Values; sent: Sent };
}

/** `const medicalInfo = formAbout<Texts>('medicalInfo')`; `medicalInfo(1001)` is that of one patient. */
export const formAbout =
  <Values, Sent = unknown>(subject: string, { isKept = false } = {}) =>
  (...record: (string | number | undefined)[]): FormKey<Values, Sent> => ({
    path: [subject, ...record].join('/'),
    isKept,
  });

export interface Memory<Values, Sent = unknown> {
  /** What was typed over the form's beginning. */
  changes: Partial<Values>;
  /** What stood there when it was typed. */
  before: Partial<Values>;
  /** The changes of the last try, which may have arrived. */
  tried?: Partial<Values>;
  /** Has been sent, and may have arrived: no answer came. */
  sent?: Sent;
}

type Memories = Record<string, Memory<object> | undefined>;

/** An emptied text is as good as none. */
export const isSameValue = (one: unknown, other: unknown) => equal(one ?? '', other ?? '');

const NOTHING: Memory<object> = { changes: {}, before: {} };
const WRITING_INTERVAL = 1000;

const store = getDefaultStore();
const memoriesAtom = doctorAtom<Memories>({});
/** What became of each save; one that has arrived is gone from here. */
const savesAtom = doctorAtom<Record<string, Unsaved>>({});
listUnsaved(atom((get) => Object.values(get(savesAtom))));

const setSave = (path: string, state?: Unsaved) =>
  store.set(savesAtom, ({ [path]: _, ...others }) =>
    state ? { ...others, [path]: state } : others,
  );

/** A colleague may treat the same patient. */
function openKept(path: string) {
  const doctor = clientInstance.instance?.readQuery({ query: GET_HOST })?.kelvoraDoctorId;
  return openUnsaved<Memory<object>>(`${path}/${doctor}`);
}

/** Belongs to the doctor for whom it was opened: what a late answer changes reaches no other. */
export function openMemory<Values, Sent>({ path, isKept }: FormKey<Values, Sent>) {
  const isSameDoctor = rememberDoctor();
  const kept = isKept ? openKept(path) : undefined;
  let memory = store.get(memoriesAtom)[path] ?? kept?.read() ?? NOTHING;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function read() {
    if (isSameDoctor()) memory = store.get(memoriesAtom)[path] ?? memory;
    return memory as Memory<Values, Sent>;
  }

  function flush() {
    if (timer === undefined) return;
    clearTimeout(timer);
    timer = undefined;
    kept?.write(memory === NOTHING ? undefined : memory);
  }

  function write(next: Memory<object>) {
    memory = next;
    if (isSameDoctor()) store.set(memoriesAtom, (all) => ({ ...all, [path]: next }));
    if (kept) timer ??= setTimeout(flush, WRITING_INTERVAL);
  }

  return {
    read,
    isSameDoctor,
    note(part: Partial<Memory<Values, Sent>>) {
      write({ ...read(), ...part });
    },
    forget() {
      write(NOTHING);
      flush();
      if (isSameDoctor()) setSave(path);
    },
    /** Gives false while the same is on its way already: it must not be sent twice. */
    startSave() {
      const isFirst = store.get(savesAtom)[path] !== 'sending';
      if (isFirst) setSave(path, 'sending');
      return isFirst;
    },
    hasFailed: () => isSameDoctor() && store.get(savesAtom)[path] === 'waiting',
    /** What it was about waits in its form, or on the device. */
    noteFailure() {
      if (isSameDoctor()) setSave(path, isKept ? 'kept' : 'waiting');
    },
    /** Writes at once what the device still waits for: the app may end. */
    flush,
  };
}

/** What is remembered about this, or a part of it. Draws anew when that changes. */
export function useMemory<Values, Sent, Part>(
  { path, isKept }: FormKey<Values, Sent>,
  select: (memory: Memory<Values, Sent>) => Part,
) {
  const part = useMemo(() => {
    const kept = isKept ? openKept(path).read() : undefined;
    return atom((get) => select((get(memoriesAtom)[path] ?? kept ?? NOTHING) as never));
  }, [path, isKept, select]);
  return useAtomValue(part);
}

export const hasChanges = ({ changes }: Memory<object>) => Object.keys(changes).length > 0;

export const useIsBeingSaved = (path: string) => useAtomValue(savesAtom)[path] === 'sending';
