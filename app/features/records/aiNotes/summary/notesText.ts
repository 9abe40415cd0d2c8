import { rememberDoctor } from '@/core/forgetting';
import { loc } from '@/core/localisation';
import { openUnsaved } from '@/core/unsavedTexts';
import type { AiNote, CustomField, Episode } from '@/store/records/types';

import { changeEpisode, type EpisodePlace } from '../../episodeChanges';
import { getAInotesForEpisode, getNewSections, parseHtmlSections } from '../mergeNotes';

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

const readTexts = (fields: readonly CustomField[]) =>
  JSON.stringify(fields.map(({ label, value }) => [label, value]));

/** A server may write the same HTML in another way. */
const getWords = (html: string) => html.replace(/<[^>]*>|&\w+;|\s/g, '');

/** Each try begins with the same fields: an earlier one may have arrived although no answer came. */
function createMerging() {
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

interface Unsaved {
  text: string;
  /** What the server had when it was written. */
  before: string;
}

/**
 * The notes while they are edited. They are saved after each pause; what the server doesn't have yet stays
 * on the device, and the next opening begins with it. Where somebody else has written meanwhile, their text
 * and the sections changed here stay for the doctor to choose from, and `onBothTexts` shows them.
 */
export function openNotes(
  place: EpisodePlace,
  note: AiNote | undefined,
  onBothTexts: (html: string) => void,
) {
  const unsaved = openUnsaved<Unsaved>(`notes/${place.episodeId}/${note?.id ?? ''}`);
  const merge = createMerging();
  const start = unsaved.read();
  let saved = start?.before ?? note?.notes ?? '';
  let text = start?.text ?? saved;
  /** May have arrived although no answer came. */
  let sent = text;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isRemoved = false;
  const isSameDoctor = rememberDoctor();

  const keep = () => unsaved.write({ text, before: saved });

  function checkForOthers({ iaPrivateNotes }: Episode) {
    const found = iaPrivateNotes?.[0]?.notes;
    if (!found || [saved, sent, text].map(getWords).includes(getWords(found))) return;
    const own = getNewSections(text, saved, found) || text;
    text = `${found}<p>${loc.t('ai_notes_changed_meanwhile')}</p>${own}`;
    saved = found;
    keep();
    timer = setTimeout(save, PAUSE);
    onBothTexts(text);
    throw new Error('The notes were changed elsewhere');
  }

  async function send(change: typeof withNotes) {
    clearTimeout(timer);
    keep();
    await changeEpisode(place, (episode) => {
      checkForOthers(episode);
      sent = text;
      return change(episode, sent);
    });
    saved = sent;
    if (text === sent) unsaved.write();
  }

  function save() {
    if (text === saved || isRemoved) return;
    if (isSameDoctor()) send(withNotes).catch(() => undefined);
    else keep();
  }

  return {
    getText: () => text,
    change(html: string) {
      text = html;
      clearTimeout(timer);
      timer = setTimeout(save, PAUSE);
    },
    save,
    addToEpisode: () => send(merge),
    async remove() {
      isRemoved = true;
      try {
        await changeEpisode(place, (episode) => {
          // Nobody has meant to delete what was written meanwhile.
          checkForOthers(episode);
          return { iaPrivateNotes: [] };
        });
        unsaved.write();
      } catch (failure) {
        isRemoved = false;
        save();
        throw failure;
      }
    },
  };
}
