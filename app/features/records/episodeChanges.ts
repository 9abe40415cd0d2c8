import { rememberDoctor, whenLeaving } from '@/core/forgetting';
import { getStoreClient } from '@/store';
import { askNow } from '@/store/askNow';
import { UPDATE_EPISODE } from '@/store/records/mutations';
import { GET_EPISODE } from '@/store/records/queries';
import type { Episode } from '@/store/records/types';

export interface EpisodePlace {
  episodeId: number;
  patientId: number;
}

type Changes = Pick<Partial<Episode>, 'customFields' | 'iaPrivateNotes'>;
type Read = () => Promise<Episode>;

/** What is last in the line of each episode. */
const lines = new Map<number, Promise<unknown>>();
whenLeaving('doctor', () => lines.clear());

async function read({ episodeId: id, patientId }: EpisodePlace): Promise<Episode> {
  const data = await askNow(GET_EPISODE, { id, patientId });
  if (!data?.getPatientEpisode) throw new Error('The episode has no record');
  return data.getPatientEpisode;
}

/**
 * One after the other: a save sends the whole record, and would undo what another has just written. The
 * task can read the episode as all earlier ones have left it.
 */
export function inTurn<Result>(place: EpisodePlace, task: (readNow: Read) => Promise<Result>) {
  const isSameDoctor = rememberDoctor();
  const result = Promise.resolve(lines.get(place.episodeId)).then(() => {
    if (!isSameDoctor()) throw new Error('The doctor has left');
    return task(() => read(place));
  });
  lines.set(
    place.episodeId,
    result.catch(() => undefined),
  );
  return result;
}

/** As the server has it after all that was changed here. */
export const readEpisode = (place: EpisodePlace) => inTurn(place, (readNow) => readNow());

/** Changes a part of the episode as it is now: the rest may have been written elsewhere meanwhile. */
export const changeEpisode = (place: EpisodePlace, change: (episode: Episode) => Changes) =>
  inTurn(place, async (readNow) => {
    const episode = await readNow();
    const { customFields, ...changed } = { ...episode, ...change(episode) };
    const input = { ...changed, patientId: place.patientId, customFields: customFields ?? [] };
    const client = await getStoreClient();
    await client.mutate({ mutation: UPDATE_EPISODE, variables: { input } });
  });
