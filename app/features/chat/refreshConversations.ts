import { clientInstance } from '@/core/clientInstance';

import { GET_CONVERSATIONS_LIST } from './inbox/queries';
import { GET_UNREAD_COUNT } from './queries';

/** Patients may have written: the counter and the list are asked for anew where they show. */
export async function refreshConversations(): Promise<void> {
  const shown = [...(clientInstance.instance?.getObservableQueries('active') ?? [])];
  const old = shown.filter(
    ({ options: { query } }) => query === GET_UNREAD_COUNT || query === GET_CONVERSATIONS_LIST,
  );
  await Promise.allSettled(old.map((query) => query.refetch()));
}
