import { rememberDoctor } from '@/core/forgetting';
import { isNetworkError, messageOf } from '@/core/logger';
import { openUnsaved } from '@/core/unsavedTexts';
import type { AiNote, Episode } from '@/store/records/types';

import { addNotesToDraft } from '../../editor/addNotesToDraft';
import { changeEpisode, type EpisodePlace } from '../../episodeChanges';
import { joinNotes } from '../mergeNotes';
import { createMerging, toSections, withNotes } from './notesInEpisode';

const PAUSE = 1000;

/** A server may write the same HTML in another way. */
const getWords = (html: string) => html.replace(/<[^>]*>|&\w+;|\s/g, '');

interface Unsaved {
  text: string;
  /** What the server had when it was written. */
  before: string;
}

/**
 * The notes while they are edited. They are saved after each pause; what the server doesn't have yet stays
 * on the device, and the next opening begins with it. Where somebody else has written meanwhile, `onNewerText`
 * shows their text, with the sections changed here.
 */
export function openNotes(
  place: EpisodePlace,
  note: AiNote | undefined,
  onNewerText: (html: string) => void,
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

  const keep = () => unsaved.write(text === saved ? undefined : { text, before: saved });

  /** `seen` is what the server had when this began: a save before it may have found more. */
  function checkForOthers({ iaPrivateNotes }: Episode, seen: string) {
    const found = iaPrivateNotes?.[0]?.notes;
    if (!found || [seen, sent, text].map(getWords).includes(getWords(found))) return;
    // The save before this one may have shown them already.
    if (getWords(found) !== getWords(saved)) {
      text = joinNotes(found, text, saved);
      saved = found;
      keep();
      timer = setTimeout(save, PAUSE);
      onNewerText(text);
    }
    throw new Error('The notes were changed elsewhere');
  }

  async function send(change: typeof withNotes) {
    clearTimeout(timer);
    keep();
    const seen = saved;
    let changed: Episode | undefined;
    await changeEpisode(place, (episode) => {
      checkForOthers(episode, seen);
      sent = text;
      changed = { ...episode, ...change(episode, sent) };
      return changed;
    });
    saved = sent;
    keep();
    return changed;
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
    async addToEpisode() {
      const episode = await send(merge);
      if (episode) addNotesToDraft(episode, toSections(text));
    },
    async remove() {
      isRemoved = true;
      const seen = saved;
      const removeNow = () =>
        changeEpisode(place, (episode) => {
          // Nobody has meant to delete what was written meanwhile.
          checkForOthers(episode, seen);
          return { iaPrivateNotes: [] };
        });
      try {
        await removeNow().catch((failure) => {
          if (!isNetworkError(messageOf(failure))) throw failure;
          // It may have arrived: as with each deletion, the second answer tells.
          return removeNow();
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
