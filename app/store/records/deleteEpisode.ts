/*
 * Deletes an episode on the server and then takes it off the visit that it was about, in the
 * cache.
 */
import { getStoreClient } from '../client/getStoreClient';
import { DELETE_EPISODE } from './mutations';
import { noteEpisodeOfVisit } from './noteEpisodeOfVisit';

interface StoredEpisode {
  id: number;
  patientId: number;
  /** The visit that it is about. */
  eventId?: number | null;
}

export async function deleteEpisode({ id, patientId, eventId }: StoredEpisode) {
  const client = await getStoreClient();
  await client.mutate({
    mutation: DELETE_EPISODE,
    variables: { healthRecordId: id, patientId },
  });
  // Must follow the awaited mutation: if that rejects, the visit keeps its episode. Without an
  // `eventId` this does nothing.
  noteEpisodeOfVisit(client, eventId, null);
}
