type Timed = { start: Date | string | number; end: Date | string | number };

export type GroupEntry<Event> = { column: number; event: Event; totalColumns: number };

type Group<Event> = { start: number; end: number; events: Event[] };

/**
 * Gives events that overlap, directly or through others, columns of their own
 * beside each other. The order of the columns hangs on the order of the merges.
 */
export function groupEvents<Event extends Timed>(
  events?: readonly Event[] | null,
): GroupEntry<Event>[] {
  const groups = (events ?? []).map(
    (event): Group<Event> => ({
      start: new Date(event.start).getTime(),
      end: new Date(event.end).getTime(),
      events: [event],
    }),
  );
  while (mergeOnce(groups));
  return groups.flatMap((group) =>
    group.events.map((event, column) => ({ column, event, totalColumns: group.events.length })),
  );
}

/** One pass over the list; a group that moves up into a freed place waits for the next. */
function mergeOnce<Event>(groups: Group<Event>[]): boolean {
  const before = groups.length;
  for (let i = 0; i < groups.length - 1; i++) {
    for (let j = i + 1; j < groups.length; j++) {
      const [running, other] = [groups[i], groups[j]];
      if (!running || !other || running.end <= other.start || running.start >= other.end) continue;
      groups[i] = {
        start: Math.min(running.start, other.start),
        end: Math.max(running.end, other.end),
        events: [...running.events, ...other.events],
      };
      groups.splice(j, 1);
    }
  }
  return groups.length < before;
}
