import { whenLeaving } from '@/core/forgetting';
import { getStoreClient } from '@/store';
import { UPDATE_EPISODE } from '@/store/records/mutations';
import { GET_EPISODE } from '@/store/records/queries';
import type { Episode } from '@/store/records/types';

export interface EpisodePlace {
  episodeId: number;
  patientId: number;
}

type Changes = Pick<Partial<Episode>, 'customFields' | 'iaPrivateNotes'>;

let last: Promise<unknown> = Promise.resolve();
whenLeaving('doctor', () => {
  last = Promise.resolve();
});

/** One after the other: a save sends the whole record, and would undo what another has just written. */
function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
  const result = last.then(task);
  last = result.catch(() => undefined);
  return result;
}

async function read({ episodeId: id, patientId }: EpisodePlace): Promise<Episode> {
  const client = await getStoreClient();
  const { data } = await client.query({
    query: GET_EPISODE,
    variables: { id, patientId },
    fetchPolicy: 'network-only',
  });
  if (!data?.getPatientEpisode) throw new Error('The episode has no record');
  return data.getPatientEpisode;
}

/** As the server has it after all that was changed here. */
export const readEpisode = (place: EpisodePlace) => inTurn(() => read(place));

/** Changes a part of the episode as it is now: the rest may have been written elsewhere meanwhile. */
export const changeEpisode = (place: EpisodePlace, change: (episode: Episode) => Changes) =>
  inTurn(async () => {
    const episode = await read(place);
    const { customFields, ...changed } = { ...episode, ...change(episode) };
    const input = { ...changed, patientId: place.patientId, customFields: customFields ?? [] };
    const client = await getStoreClient();
    await client.mutate({ mutation: UPDATE_EPISODE, variables: { input } });
  });
