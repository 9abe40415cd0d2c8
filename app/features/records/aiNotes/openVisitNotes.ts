/*
 * Takes a visit either to the recorder or to its finished notes. The episode's id comes from the
 * visit or else from the server, and the recording status read for it decides the way. Where there
 * is no episode, a draft is created first, because the recorder's URL is requested for an
 * episode's id. When the recorder closes, its callback can lead on to the summary of that same
 * episode.
 */
import { equal } from '@wry/equality';

import { getISOString } from '@/core/dates';
import { rememberDoctor } from '@/core/forgetting';
import { getPatientFullName } from '@/core/utils/texts';
import { getCurrentScene, openScreenWithPush } from '@/navigation';
import {
  AI_ASSISTANT_RECORDER_SCREEN_KEY,
  AI_ASSISTANT_SUMMARY_SCREEN_KEY,
} from '@/navigation/screens/records';
import { getStoreClient } from '@/store';
import { GET_RECORDER_TOKEN } from '@/store/aiNotes/mutations';
import { GET_SUMMARY_STATUS } from '@/store/aiNotes/queries';
import { GET_APPOINTMENT_BY_ID } from '@/store/appointments/queries';
import type { Appointment } from '@/store/appointments/types';
import { askNow } from '@/store/askNow';
import { CREATE_EPISODE } from '@/store/records/mutations';
import { GET_EHR_FIELDS } from '@/store/records/queries';

import { determineRecordingStatus, STATUS_TYPES } from './status';

export interface RecordedVisit extends Pick<Appointment, 'id' | 'episode' | 'patient'> {
  patientId: number;
}

export function openSummary({ patientId, patient }: RecordedVisit, episodeId: number) {
  openScreenWithPush(AI_ASSISTANT_SUMMARY_SCREEN_KEY, {
    episodeId,
    patientId,
    patientFullName: patient ? getPatientFullName(patient) : undefined,
  });
}

/** What the app shows of it follows the answer. */
async function askAnew(visitId: number) {
  const data = await askNow(GET_APPOINTMENT_BY_ID, { id: visitId });
  return data?.getAppointment?.episode?.id;
}

/**
 * A missing status counts as NOT_STARTED, while a name that the status table doesn't know counts
 * as PROCESSING.
 */
async function readStatus(recordId: number) {
  const data = await askNow(GET_SUMMARY_STATUS, { recordId });
  return determineRecordingStatus(data?.summaryStatus?.status);
}

/**
 * The draft starts with the custom fields as the server defines them now, or with an empty list if
 * it names none.
 */
async function createDraft({ id: eventId, patientId }: RecordedVisit) {
  const client = await getStoreClient();
  const { data } = await client.query({ query: GET_EHR_FIELDS, fetchPolicy: 'network-only' });
  const date = getISOString({ date: new Date() });
  const answer = await client.mutate({
    mutation: CREATE_EPISODE,
    variables: {
      input: {
        eventId,
        patientId,
        isDraft: true,
        date,
        customFields: data?.episodeFields?.customFields ?? [],
      },
    },
  });
  // The created episode is answered under updateEpisode. Without its id no recorder URL could be
  // requested, so the flow ends here with an error.
  const id = answer.data?.updateEpisode?.id;
  if (!id) throw new Error('The draft has no id');
  return id;
}

async function getRecorderUrl(recordId: number) {
  const client = await getStoreClient();
  const { data } = await client.mutate({
    mutation: GET_RECORDER_TOKEN,
    variables: { recordId, input: { recordId } },
  });
  return data?.recorderToken?.url;
}

/**
 * Begins a recording. The server is asked first what there is: a second draft, or a recording over
 * finished notes, would cost the doctor's work, and another device may have been quicker.
 */
export async function openVisitNotes(visit: RecordedVisit) {
  // Doctor and scene are noted before the first await, since the later checks compare against the
  // moment of the tap.
  const isSameDoctor = rememberDoctor();
  const scene = getCurrentScene();
  // A screen that is open already shows the next visit in its place.
  const isWaitedFor = () => isSameDoctor() && equal(getCurrentScene(), scene);

  const existing = visit.episode?.id ?? (await askAnew(visit.id));
  const status = existing ? await readStatus(existing) : STATUS_TYPES.NOT_STARTED;
  // NOT_STARTED and FAILED both pass on to the recorder, reusing the existing episode. With
  // episode 12 and "Analyzed", the next line opens the summary of 12 and no draft is made.
  if (status === STATUS_TYPES.PROCESSING || !isWaitedFor()) return;
  if (existing && status === STATUS_TYPES.FINISHED) return openSummary(visit, existing);

  const episodeId = existing ?? (await createDraft(visit));
  const recorderUrl = await getRecorderUrl(episodeId);
  // Checked again because creating the draft and fetching the URL take time, in which the doctor
  // may have moved on or signed out.
  if (!recorderUrl || !isWaitedFor()) return;
  openScreenWithPush(AI_ASSISTANT_RECORDER_SCREEN_KEY, {
    recorderUrl,
    onGoBack(shouldNavigateToSummary) {
      // Runs in the background, so the summary doesn't wait for it and a failed refresh goes
      // unnoticed by the doctor.
      Promise.all([askAnew(visit.id), readStatus(episodeId)]).catch(() => undefined);
      if (shouldNavigateToSummary) openSummary(visit, episodeId);
    },
  });
}
