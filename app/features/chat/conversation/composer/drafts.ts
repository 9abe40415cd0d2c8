import { getDefaultStore, useAtomValue } from 'jotai';

import { clientInstance } from '@/core/clientInstance';
import { doctorAtom } from '@/core/forgetting';
import { openUnsaved } from '@/core/unsavedTexts';
import { GET_HOST } from '@/store/general/queries';

type Drafts = Record<number, string>;

/** What was typed for each patient and isn't sent yet. */
const draftsAtom = doctorAtom<Drafts>({});

/** The device may end the app while the doctor is busy with somebody else. */
function openKept(patientId: number) {
  const doctor = clientInstance.instance?.readQuery({ query: GET_HOST })?.kelvoraDoctorId;
  return openUnsaved<string>(`message/${doctor}/${patientId}`);
}

const read = (drafts: Drafts, patientId: number) =>
  drafts[patientId] ?? openKept(patientId).read() ?? '';

function change(patientId: number, getText: (before: string) => string) {
  const drafts = getDefaultStore().get(draftsAtom);
  const text = getText(read(drafts, patientId));
  openKept(patientId).write(text || undefined);
  getDefaultStore().set(draftsAtom, { ...drafts, [patientId]: text });
}

export function useDraft(patientId: number) {
  const text = read(useAtomValue(draftsAtom), patientId);
  return [text, (typed: string) => change(patientId, () => typed)] as const;
}

/** Puts a text before what has been typed: one that could not be sent, or a template. */
export const addToDraft = (patientId: number, text: string) =>
  change(patientId, (typedSince) => (typedSince ? `${text}\n${typedSince}` : text));
