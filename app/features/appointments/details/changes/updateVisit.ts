import type { ApolloCache } from '@apollo/client';

import type { Appointment } from '@/store/appointments/types';

type Change = Partial<Pick<Appointment, 'attendance' | 'status'>>;

/** What the server will answer to a change, unless it refuses. */
export const expectAnswer = <Expected extends Change>(id: number, change: Expected) => ({
  __typename: 'AttendanceStatus',
  id,
  ...change,
});

/** Writes a change into the visit that is on screen. */
export function updateVisit(cache: ApolloCache, id: number, change: Change) {
  const fields = Object.entries(change).map(([name, value]) => [name, () => value]);
  cache.modify({
    id: cache.identify({ __typename: 'Appointment', id }),
    fields: Object.fromEntries(fields),
  });
}
