import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useMemo } from 'react';

import { clientInstance } from '@/core/clientInstance';
import { doctorAtom, rememberDoctor } from '@/core/forgetting';
import { listUnsaved, type Unsaved } from '@/core/unsaved';
import { openUnsaved } from '@/core/unsavedTexts';
import { GET_HOST } from '@/store/general/queries';

import { hasChanges, leave, type Memory, NOTHING } from './formLife';

/** What a form is about: whoever opens a form about the same finds what it remembers. */
export interface FormKey<Values, Sent = unknown> {
  path: string;
  /** Long work, which is kept on the device until it is saved. */
  isKept: boolean;
  /** For the compiler alone. */
  types?: { values: Values; sent: Sent };
}

/**
 * `const medicalInfo = formAbout<Texts>('medicalInfo')`; `medicalInfo(1001)` is that of one patient. All that the
 * form was opened with belongs in there: two calendars' forms must not share what was typed.
 */
export const formAbout =
  <Values, Sent = unknown>(subject: string, { isKept = false } = {}) =>
  (...record: (string | number | undefined)[]): FormKey<Values, Sent> => ({
    path: [subject, ...record].join('/'),
    isKept,
  });

interface Held {
  memory: Memory<object>;
  isKept: boolean;
}

const WRITING_INTERVAL = 1000;

const store = getDefaultStore();
const heldAtom = doctorAtom<Record<string, Held | undefined>>({});

function describe({ memory, isKept }: Held): Unsaved[] {
  if (memory.state === 'sending') return ['sending'];
  if (memory.state === 'typed' || !hasChanges(memory)) return [];
  return [isKept ? 'kept' : 'waiting'];
}

listUnsaved(
  atom((get) => Object.values(get(heldAtom)).flatMap((held) => (held ? describe(held) : []))),
);

/** A colleague may treat the same patient. */
function openKept(path: string) {
  const doctor = clientInstance.instance?.readQuery({ query: GET_HOST })?.kelvoraDoctorId;
  const text = openUnsaved<Memory<object>>(`${path}/${doctor}`);
  return {
    ...text,
    read(): Memory<object> | undefined {
      const kept = text.read();
      // What was on its way when the app ended may have arrived.
      return kept && { ...NOTHING, ...kept, state: 'failed' };
    },
  };
}

/** Belongs to the doctor for whom it was opened: what a late answer changes reaches no other. */
export function openMemory<Values, Sent>({ path, isKept }: FormKey<Values, Sent>) {
  const isSameDoctor = rememberDoctor();
  const kept = isKept ? openKept(path) : undefined;
  let memory: Memory<object> = store.get(heldAtom)[path]?.memory ?? kept?.read() ?? NOTHING;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function read() {
    if (isSameDoctor()) memory = store.get(heldAtom)[path]?.memory ?? memory;
    return memory as Memory<Values, Sent>;
  }

  /** Writes at once what the device still waits for: the app may end, which leaves the form. */
  function flush() {
    if (timer === undefined) return;
    clearTimeout(timer);
    timer = undefined;
    kept?.write(leave(memory) === NOTHING ? undefined : memory);
  }

  return {
    read,
    flush,
    isSameDoctor,
    /** Takes one of the steps in `formLife.ts`. */
    take(step: (memory: Memory<Values, Sent>) => Memory<Values, Sent>) {
      const known = read();
      const next = step(known);
      if (next === known) return;
      memory = next as Memory<object>;
      if (isSameDoctor()) store.set(heldAtom, (all) => ({ ...all, [path]: { memory, isKept } }));
      if (kept) timer ??= setTimeout(flush, WRITING_INTERVAL);
      if (memory === NOTHING) flush();
    },
  };
}

/** What is remembered about this, or a part of it. Draws anew when that changes. */
export function useMemory<Values, Sent, Part>(
  { path, isKept }: FormKey<Values, Sent>,
  select: (memory: Memory<Values, Sent>) => Part,
) {
  const part = useMemo(() => {
    const kept = isKept ? openKept(path).read() : undefined;
    return atom((get) => select((get(heldAtom)[path]?.memory ?? kept ?? NOTHING) as never));
  }, [path, isKept, select]);
  return useAtomValue(part);
}
