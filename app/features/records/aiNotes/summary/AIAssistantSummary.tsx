/*
 * Follows one visit's notes from processing to editing. The polled status drives it: once
 * finished, the episode is read from the server, and when its data arrives the editor replaces the
 * plain header and body. Until then the body shows a failure, the processing page or a skeleton. A
 * failed recording closes the screen instead of showing an error.
 */
import { useState } from 'react';

import { FailedPage } from '@/components/fetched/FailedPage';
import { getFailed } from '@/components/fetched/FailedPart';
import { usePromise } from '@/components/fetched/usePromise';
import { Background } from '@/components/views/Background';
import { useOnChange } from '@/core/effects';
import type { AI_ASSISTANT_SUMMARY_SCREEN_KEY, RecordScreens } from '@/navigation/screens/records';
import { useCloseScreen } from '@/navigation/useCloseScreen';

import { readEpisode } from '../../episodeChanges';
import { STATUS_TYPES } from '../status';
import { useAIAssistantStatus } from '../useAIAssistantStatus';
import { AIAssistantSummaryEditor } from './AIAssistantSummaryEditor';
import { AIAssistantSummaryProcessing } from './AIAssistantSummaryProcessing';
import { SummaryHeader } from './SummaryHeader';
import { SummarySkeleton } from './SummarySkeleton';

/** The notes of a visit: followed until they are there, then edited. */
export function AIAssistantSummary({
  episodeId,
  patientId,
  patientFullName = '',
}: RecordScreens[typeof AI_ASSISTANT_SUMMARY_SCREEN_KEY]) {
  const place = { episodeId, patientId };
  const { status, originalStatus, isLoadingStatus, failedStatus } = useAIAssistantStatus({
    episodeId,
    withPolling: true,
  });
  // While the status is loading it counts neither as finished nor as failed, so nothing is read or
  // closed too early.
  const isFinished = !isLoadingStatus && status === STATUS_TYPES.FINISHED;
  // An episode that was read earlier doesn't have them yet.
  const episode = usePromise(() => (isFinished ? readEpisode(place) : undefined), isFinished);

  const close = useCloseScreen();
  const hasFailed = !isLoadingStatus && status === STATUS_TYPES.FAILED;
  useOnChange(hasFailed, () => {
    // Tested again so that a change back to false doesn't close the screen.
    if (hasFailed) close();
  });

  // Who has watched the notes being written goes on to do so until they can be read.
  const [isWatching, setIsWatching] = useState(false);
  // Sets state during render, which React allows because the isWatching guard stops it after one
  // pass. Opened at "Analyzing", the processing page stays up while the finished episode is read;
  // opened at "Analyzed", the skeleton shows instead.
  if (!isLoadingStatus && !isFinished && !isWatching) setIsWatching(true);

  function renderBody() {
    // A failed status goes before a failed episode, and retrying repeats just the request whose
    // failure is shown.
    const failed = failedStatus ?? getFailed(episode);
    if (failed) return <FailedPage failure={failed.failure} onRetry={failed.refetch} />;
    if (isWatching) return <AIAssistantSummaryProcessing originalStatus={originalStatus} />;
    return <SummarySkeleton />;
  }

  return (
    <Background type="secondary" testID="ai-notes">
      {episode.data ? (
        <AIAssistantSummaryEditor
          place={place}
          patientName={patientFullName}
          note={episode.data.iaPrivateNotes?.[0]}
        />
      ) : (
        <>
          <SummaryHeader patientName={patientFullName} />
          {renderBody()}
        </>
      )}
    </Background>
  );
}
