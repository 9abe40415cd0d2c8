/*
 * Turns a stored episode into its answer form, swapping doctorId for a name and leaving out
 * unknown services.
 */
import type { Data, Episode } from '../data/types';

export function episodeRecord(data: Data, { doctorId, ...episode }: Episode) {
  return {
    ...episode,
    serviceNames: episode.serviceIds.flatMap((id) => data.services[id]?.name ?? []),
    doctorFullName: data.doctors[doctorId]?.name ?? '',
    event: null,
    files: [],
    invoicesIds: [],
    versions: [],
  };
}
