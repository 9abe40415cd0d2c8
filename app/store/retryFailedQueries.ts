import { clientInstance } from '@/core/clientInstance';

/** Asks again for whatever the open screens lack since it couldn't be fetched. */
export function retryFailedQueries() {
  for (const query of clientInstance.instance?.getObservableQueries('active') ?? []) {
    const { error, loading } = query.getCurrentResult();
    if (error && !loading) query.refetch().catch(() => undefined);
  }
}
