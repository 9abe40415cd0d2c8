import type { ApolloClient } from '@apollo/client';

/**
 * The visit itself and the lists of visits show at once which episode it has now: lists are too long to be
 * asked for anew.
 */
export function noteEpisodeOfVisit(
  { cache }: ApolloClient,
  visitId: number | null | undefined,
  episode: { id: number; date: string } | null,
) {
  if (!visitId) return;
  const noted = episode && { __typename: 'PatientEpisode', ...episode };
  cache.modify({ id: `PatientVisit:${visitId}`, fields: { episode: () => noted } });
  cache.modify({ id: `Appointment:${visitId}`, fields: { episode: () => episode } });
}
