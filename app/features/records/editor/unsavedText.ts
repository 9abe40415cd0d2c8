import { storage } from '@/core/encryptedStorage';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_EPISODE_CREATE } from '@/navigation/screens/records';
import type { CustomField } from '@/store/records/types';

export type EditorPlace = ScreenParams[typeof SCREEN_KEY_EPISODE_CREATE];

/** What was changed in an episode and has not reached the server. */
interface Changes {
  serviceIds?: number[];
  /** By the key of their field. */
  values: Record<string, unknown>;
}

const WRITING_INTERVAL = 1000;

/** Fields that the assistant has added have no id until the server has seen them. */
export const getFieldKey = ({ id, label }: CustomField) => String(id ?? label);

const toEntry = ({ patientId, ehrId, eventId }: EditorPlace) =>
  `unsaved-episode/${patientId}/${ehrId ? `episode ${ehrId}` : `visit ${eventId}`}`;

function read(entry: string): Changes | undefined {
  try {
    return JSON.parse(storage.getText(entry) || 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * Keeps what is being written on the device until it is saved, so that neither a way back nor the end of
 * the app loses it. A logout or a change of doctor deletes it with all else.
 */
export function openUnsavedText(place: EditorPlace) {
  const entry = toEntry(place);
  let changes = read(entry);
  let timer: ReturnType<typeof setTimeout> | undefined;

  function write() {
    clearTimeout(timer);
    timer = undefined;
    try {
      storage.set(entry, changes ? JSON.stringify(changes) : '');
    } catch {
      // The form itself still has it.
    }
  }

  return {
    read: () => changes,
    change(part: Partial<Changes>) {
      changes = { values: {}, ...changes, ...part };
      timer ??= setTimeout(write, WRITING_INTERVAL);
    },
    /** Writes what is still waiting. */
    flush: () => timer !== undefined && write(),
    drop() {
      changes = undefined;
      write();
    },
  };
}
