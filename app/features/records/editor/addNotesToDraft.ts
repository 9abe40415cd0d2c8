import { openMemory } from '@/components/saving/formMemory';
import { isFormOpen } from '@/components/saving/useSavedForm';
import type { Episode } from '@/store/records/types';

import { getAInotesForEpisode } from '../aiNotes/mergeNotes';
import { episodeText, getFieldValues, withChanges } from './episodeText';

/**
 * What the doctor has begun to write in an episode gets the notes that the episode got: saved later, it would
 * take their place.
 */
export function addNotesToDraft({ id, patientId, eventId, customFields }: Episode, notes: string) {
  const about = episodeText({
    patientId: patientId ?? 0,
    ehrId: id,
    eventId: eventId ?? undefined,
  });
  // Someone is writing there now: at the save they see both texts.
  if (isFormOpen(about)) return;
  const draft = openMemory(about);
  const { changes, before } = draft.read();
  const fields = customFields ?? [];
  const stored = getFieldValues(fields);
  const joined = getFieldValues(getAInotesForEpisode(notes, withChanges(fields, changes)));
  const written = Object.keys(changes).filter((name) => name in stored);
  if (written.length === 0) return;

  const pick = (values: Record<string, unknown>) =>
    Object.fromEntries(written.map((name) => [name, values[name]]));
  draft.take((known) => ({
    ...known,
    changes: { ...changes, ...pick(joined) },
    before: { ...before, ...pick(stored) },
  }));
  draft.flush();
}
