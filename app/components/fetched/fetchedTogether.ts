import type { Fetched } from './fetched';

type Parts<Data> = { [Name in keyof Data]: Fetched<Data[Name]> };

/** Several requests as one. A part that is missing must not pass for an empty one: no hours look like a day off. */
export function fetchedTogether<Data extends object>(
  parts: Parts<Data>,
): Exclude<Fetched<Data>, { status: 'empty' }> {
  const all = Object.values(parts) as Fetched<unknown>[];
  const refreshing = {
    isRefreshing: all.some(({ isRefreshing }) => isRefreshing),
    refresh: async () => {
      await Promise.all(all.map(({ refresh }) => refresh()));
    },
  };
  const failed = all.find(({ status }) => status === 'failed');
  if (failed?.status === 'failed') {
    return { status: 'failed', failure: failed.failure, ...refreshing };
  }
  if (all.some(({ status }) => status === 'loading')) return { status: 'loading', ...refreshing };
  const data = Object.entries<Fetched<unknown>>(parts).map(([name, part]) => [name, part.data]);
  return { status: 'ready', data: Object.fromEntries(data) as Data, ...refreshing };
}
