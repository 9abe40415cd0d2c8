import { storage } from '@/core/encryptedStorage';
import { rememberDoctor } from '@/core/forgetting';
import { loc } from '@/core/localisation';
import type { AiNote, Episode } from '@/store/records/types';

import { getAInotesForEpisode, parseHtmlSections } from '../mergeNotes';
import { changeEpisode, type EpisodePlace } from './episodeChanges';

const PAUSE = 1000;

const withNotes = ({ iaPrivateNotes }: Episode, notes: string) => ({
  iaPrivateNotes: notes ? [{ ...iaPrivateNotes?.[0], notes }] : [],
});

/** Notes without any heading would reach no field. */
function toSections(notes: string) {
  if (parseHtmlSections(notes).length > 0) return notes;
  const heading = loc.t('ai_assistant_in_doctors_app_patient_section_ai_notes_title');
  return `<p><strong>${heading}</strong></p>${notes}`;
}

const withMergedNotes = (episode: Episode, notes: string) => ({
  ...withNotes(episode, notes),
  customFields: getAInotesForEpisode(toSections(notes), episode.customFields ?? []),
});

/**
 * The notes while they are edited. They are saved after each pause; what the server doesn't have yet stays
 * on the device, and the next opening begins with it.
 */
export function openNotes(place: EpisodePlace, note?: AiNote) {
  const entry = `unsaved-notes/${place.episodeId}/${note?.id ?? ''}`;
  let saved = note?.notes ?? '';
  let text = storage.getText(entry) || saved;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isRemoved = false;
  const isSameDoctor = rememberDoctor();

  function keep(unsaved: string) {
    // After a logout the device must hold nothing of a patient.
    if (!isSameDoctor()) return;
    try {
      storage.set(entry, unsaved);
    } catch {
      // The editor itself still has it.
    }
  }

  async function send(change: typeof withNotes) {
    clearTimeout(timer);
    const sent = text;
    keep(sent);
    await changeEpisode(place, (episode) => change(episode, sent));
    saved = sent;
    if (text === sent) keep('');
  }

  function save() {
    if (text !== saved && !isRemoved && isSameDoctor()) send(withNotes).catch(() => undefined);
  }

  return {
    getText: () => text,
    change(html: string) {
      text = html;
      clearTimeout(timer);
      timer = setTimeout(save, PAUSE);
    },
    save,
    addToEpisode: () => send(withMergedNotes),
    async remove() {
      isRemoved = true;
      try {
        await changeEpisode(place, () => ({ iaPrivateNotes: [] }));
        keep('');
      } catch (failure) {
        isRemoved = false;
        save();
        throw failure;
      }
    },
  };
}
