import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { getStoreClient } from '@/store';
import { CREATE_EPISODE, UPDATE_EPISODE } from '@/store/records/mutations';
import type { CustomField } from '@/store/records/types';

export interface EpisodeToSave {
  /** None for a new one. */
  id?: number;
  patientId: number;
  /** The visit that it is about. */
  eventId?: number | null;
  /** In the order chosen. */
  serviceIds: number[];
  /** As the server has sent them, with what was written. */
  customFields: CustomField[];
  /** Of the save. */
  date: string;
}

/** Writes what a doctor has put down into the patient's record. */
export async function handleSaveEpisode({
  id,
  patientId,
  eventId,
  serviceIds,
  customFields,
  date,
}: EpisodeToSave): Promise<number | undefined> {
  const input = {
    lastSavedDraft: null,
    serviceIds,
    files: [],
    fileIds: [],
    customFields,
    eventId: eventId ?? undefined,
    patientId,
    date,
  };
  const client = await getStoreClient();
  const { data } = id
    ? await client.mutate({ mutation: UPDATE_EPISODE, variables: { input: { id, ...input } } })
    : await client.mutate({ mutation: CREATE_EPISODE, variables: { input } });

  trackEvent('ehrEpisodes', 'editSaved');
  success({
    message: loc.t(id ? 'ehr_doctor_toast_episode_updated' : 'ehr_doctor_toast_saved_successfully'),
    asToast: true,
  });
  return data?.updateEpisode?.id;
}
