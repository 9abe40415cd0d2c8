import { getDefaultStore, useAtom } from 'jotai';

import { doctorAtom } from '@/core/forgetting';

/** What was typed for each patient and isn't sent yet. */
const draftsAtom = doctorAtom<Record<number, string>>({});

export function useDraft(patientId: number) {
  const [drafts, setDrafts] = useAtom(draftsAtom);
  const setText = (text: string) => setDrafts((all) => ({ ...all, [patientId]: text }));
  return [drafts[patientId] ?? '', setText] as const;
}

/** Puts a text before what has been typed: one that could not be sent, or a template. */
export function addToDraft(patientId: number, text: string) {
  getDefaultStore().set(draftsAtom, (all) => {
    const typedSince = all[patientId];
    return { ...all, [patientId]: typedSince ? `${text}\n${typedSince}` : text };
  });
}
