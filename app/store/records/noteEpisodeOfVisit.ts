import type { ApolloClient } from '@apollo/client';

/** Lists of visits show at once which episode a visit has now: they are too long to be asked for anew. */
export function noteEpisodeOfVisit(
  { cache }: ApolloClient,
  visitId: number | null | undefined,
  episode: { id: number; date: string } | null,
) {
  if (!visitId) return;
  const noted = episode && { __typename: 'PatientEpisode', ...episode };
  cache.modify({ id: `PatientVisit:${visitId}`, fields: { episode: () => noted } });
}
