import { useAtom } from 'jotai';

import { getFailed } from '@/components/fetched/FailedPart';
import { isTodayOrBefore } from '@/core/dates';
import { useOnChange } from '@/core/effects';
import { doctorAtom } from '@/core/forgetting';
import { logErrorFromException } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { useQuery } from '@/store';
import type { Appointment } from '@/store/appointments/types';
import { EXTRA_FEATURES, useCheckFeatureActivation } from '@/store/extraFeatures';
import { GET_EPISODE } from '@/store/records/queries';

import { openSummary, openVisitNotes } from '../aiNotes/openVisitNotes';
import { STATUS_TYPES } from '../aiNotes/status';
import { useAIAssistantStatus } from '../aiNotes/useAIAssistantStatus';
import { useWritesEpisodes } from '../useEpisodeRights';

export { STATUS_TYPES };

/** One for all places that offer a visit's notes: two presses at once would make two drafts. */
const isOpeningAtom = doctorAtom(false);

export interface AIAssistantProps {
  appointment: Appointment;
  /** By the user's pull: the state of the notes is asked for as well. */
  isRefetchingAppointment?: boolean;
  withPolling?: boolean;
}

/** Whether a visit can have AI notes, how far they are, and what a press does about them. */
export function useAIAssistantLogic({
  appointment,
  isRefetchingAppointment = false,
  withPolling = false,
}: AIAssistantProps) {
  const { start, patient, episode } = appointment;
  // The records of a removed patient take no more notes.
  const patientId = patient?.deleted ? undefined : (appointment.patientId ?? patient?.id);
  const { answer, activationStatus } = useCheckFeatureActivation();
  const canWrite = useWritesEpisodes();
  const canHaveNotes = Boolean(canWrite && patientId && start && isTodayOrBefore(start));
  const isAllowed = canHaveNotes && activationStatus[EXTRA_FEATURES.AI_ASSISTANT];

  const { status, isLoadingStatus, refetchStatus, failedStatus } = useAIAssistantStatus({
    episodeId: episode?.id,
    skip: !isAllowed,
    withPolling,
  });
  useOnChange(isRefetchingAppointment, () => {
    if (isRefetchingAppointment && isAllowed && episode) refetchStatus().catch(() => undefined);
  });

  // Notes that were deleted leave nothing to open.
  const isFinished = isAllowed && Boolean(episode) && status === STATUS_TYPES.FINISHED;
  const record = useQuery(GET_EPISODE, {
    variables: { id: episode?.id ?? 0, patientId: patientId ?? 0 },
    skip: !isFinished,
  });
  const episodeNow = record.data?.getPatientEpisode;
  const areNotesGone = isFinished && episodeNow && !episodeNow.iaPrivateNotes?.length;

  const [isOpening, setIsOpening] = useAtom(isOpeningAtom);
  const isLoading = isLoadingStatus || record.loading || isOpening;

  /** Nobody knows whether the account has notes, or the visit. */
  const failed = canHaveNotes ? (getFailed(answer) ?? failedStatus) : undefined;

  async function handleOnPress() {
    if (isLoading || !patientId || status === STATUS_TYPES.PROCESSING) return;
    const visit = { ...appointment, patientId };
    if (episode && isFinished) return openSummary(visit, episode.id);
    setIsOpening(true);
    try {
      await openVisitNotes(visit);
    } catch (failure) {
      tellNetworkFailure(failure);
      logErrorFromException({
        errorFromExceptionValue: failure,
        errorMessageOrigin: 'ERROR_OPENING_RECORDER',
      });
    } finally {
      setIsOpening(false);
    }
  }

  return {
    failed,
    isVisible: isAllowed && !failed && !areNotesGone,
    isLoading,
    status,
    handleOnPress,
  };
}
