import { loc } from '@/core/localisation';
import type { CustomField, Episode } from '@/store/records/types';

import { getAInotesForEpisode, parseHtmlSections } from '../mergeNotes';

export const withNotes = ({ iaPrivateNotes }: Episode, notes: string) => ({
  iaPrivateNotes: notes ? [{ ...iaPrivateNotes?.[0], notes }] : [],
});

/** Notes without any heading would reach no field. */
export function toSections(notes: string) {
  if (parseHtmlSections(notes).length > 0) return notes;
  const heading = loc.t('ai_assistant_in_doctors_app_patient_section_ai_notes_title');
  return `<p><strong>${heading}</strong></p>${notes}`;
}

const readTexts = (fields: readonly CustomField[]) =>
  JSON.stringify(fields.map(({ label, value }) => [label, value]));

/**
 * Brings the notes to the episode's fields. Each try begins with the same fields: an earlier one may have
 * arrived although no answer came.
 */
export function createMerging() {
  let before: readonly CustomField[] = [];
  let sent: string | undefined;
  return (episode: Episode, notes: string) => {
    const current = episode.customFields ?? [];
    if (readTexts(current) !== sent) before = current;
    const customFields = getAInotesForEpisode(toSections(notes), before);
    sent = readTexts(customFields);
    return { ...withNotes(episode, notes), customFields };
  };
}
