import { openUnsaved } from '@/core/unsavedTexts';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_EPISODE_CREATE } from '@/navigation/screens/records';
import type { CustomField } from '@/store/records/types';

export type EditorPlace = ScreenParams[typeof SCREEN_KEY_EPISODE_CREATE];

/** What was changed in an episode and has not reached the server. */
interface Changes {
  /** By the key of their field. */
  values: Record<string, unknown>;
  /** What the server had in their places. */
  replaced: Record<string, unknown>;
  /** Of a new episode that was sent: an answer may have been lost, or the text have changed since. */
  sentAs?: { date: string; id?: number };
}

const NONE: Changes = { values: {}, replaced: {} };
const WRITING_INTERVAL = 1000;

/** The services stand beside the fields. */
export const SERVICES = 'services';

/** Fields that the assistant has added have no id until the server has seen them. */
export const getFieldKey = ({ id, label }: CustomField) => `field ${id ?? label}`;

export const withChanges = (fields: readonly CustomField[], values: Changes['values']) =>
  fields.map((field) => {
    const key = getFieldKey(field);
    return key in values ? { ...field, value: values[key] } : field;
  });

/** A visit has one episode: what was begun before it was there belongs to it. */
const openEntry = ({ patientId, ehrId, eventId }: EditorPlace) =>
  openUnsaved<Changes>(`episode/${patientId}/${eventId ? `visit ${eventId}` : (ehrId ?? 'new')}`);

/**
 * Keeps what is being written on the device until it is saved, so that neither a way back nor the end of
 * the app loses it.
 */
export function openUnsavedEpisode(place: EditorPlace) {
  const entry = openEntry(place);
  let changes = entry.read() ?? NONE;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function write() {
    clearTimeout(timer);
    timer = undefined;
    entry.write(changes === NONE ? undefined : changes);
  }

  return {
    read: () => changes,
    change(key: string, value: unknown, before: unknown) {
      const { values, replaced } = changes;
      changes = {
        ...changes,
        values: { ...values, [key]: value },
        replaced: key in values ? replaced : { ...replaced, [key]: before },
      };
      timer ??= setTimeout(write, WRITING_INTERVAL);
    },
    /** Written at once: the app may end before the server answers. */
    note(part: Partial<Omit<Changes, 'values'>>) {
      changes = { ...changes, ...part };
      write();
    },
    /** Writes what is still waiting. */
    flush: () => timer !== undefined && write(),
    drop() {
      changes = NONE;
      write();
    },
  };
}

export type UnsavedEpisode = ReturnType<typeof openUnsavedEpisode>;

/** The text about an episode that is no more. */
export const dropUnsavedEpisode = (place: EditorPlace) => openEntry(place).write();
