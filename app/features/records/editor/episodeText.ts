import { formAbout } from '@/components/saving/formMemory';
import type { Sent } from '@/components/saving/saveRecord';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_EPISODE_CREATE } from '@/navigation/screens/records';
import type { CustomField } from '@/store/records/types';

import type { EpisodeToSave } from './handleSaveEpisode';

export type EditorPlace = ScreenParams[typeof SCREEN_KEY_EPISODE_CREATE];

/** The fields' values by their keys, and beside them the services. */
export interface EpisodeValues {
  services: number[];
  [fieldKey: string]: unknown;
}

export type SentEpisode = Sent<EpisodeToSave>;

const episode = formAbout<EpisodeValues, SentEpisode>('episode', { isKept: true });

/** A visit has one episode: what was begun before it was there belongs to it. */
export const episodeText = ({ patientId, ehrId, eventId }: EditorPlace) =>
  episode(patientId, eventId ? `visit ${eventId}` : (ehrId ?? 'new'));

/** Fields that the assistant has added have no id until the server has seen them; a form reads dots as steps. */
export const getFieldKey = ({ id, label }: CustomField) =>
  `field ${id ?? encodeURIComponent(label).replaceAll('.', '%2E')}`;

export const getFieldValues = (fields: readonly CustomField[]) =>
  Object.fromEntries(fields.map((field) => [getFieldKey(field), field.value]));

export const withChanges = (fields: readonly CustomField[], changes: Partial<EpisodeValues>) =>
  fields.map((field) => {
    const key = getFieldKey(field);
    return key in changes ? { ...field, value: changes[key] } : field;
  });
