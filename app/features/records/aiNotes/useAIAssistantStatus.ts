import { useEffect } from 'react';

import { getFailed } from '@/components/fetched/FailedPart';
import { useQuery } from '@/store';
import { GET_SUMMARY_STATUS } from '@/store/aiNotes/queries';

import { determineRecordingStatus, STATUS_TYPES, SUMMARY_STATUS } from './status';

const POLLING_INTERVAL = 5000;

interface StatusOptions {
  /** None while the visit has no episode. */
  episodeId?: number;
  skip?: boolean;
  /** Asks again and again while the notes are on their way. */
  withPolling?: boolean;
}

/** How far the notes of an episode are. */
export function useAIAssistantStatus({
  episodeId,
  skip = false,
  withPolling = false,
}: StatusOptions) {
  const query = useQuery(GET_SUMMARY_STATUS, {
    variables: { recordId: episodeId ?? 0 },
    skip: skip || !episodeId,
  });
  const { loading, refetch } = query;
  // A lost connection leaves what is known.
  const answer = query.data ?? (query.error && query.previousData);
  const originalStatus = answer?.summaryStatus?.status ?? SUMMARY_STATUS.NOT_INITIALIZED;
  const status = determineRecordingStatus(originalStatus);

  const isPolling = withPolling && status === STATUS_TYPES.PROCESSING;
  useEffect(() => {
    if (!isPolling) return;
    const timer = setInterval(() => refetch().catch(() => undefined), POLLING_INTERVAL);
    return () => clearInterval(timer);
  }, [isPolling, refetch]);

  return {
    status,
    originalStatus,
    isLoadingStatus: loading,
    refetchStatus: refetch,
    /** Where nobody knows whether there are notes. */
    failedStatus: getFailed({ ...query, data: answer }),
  };
}
