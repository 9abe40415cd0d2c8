/*
 * Simulates the processing of a recording without a timer: the status is worked out from the
 * seconds since the recording ended, whenever someone asks. On reaching the last step, fixed notes
 * with the patient's name are written into the episode.
 */
import { nowIn, secondsBetween } from '../data/time';
import type { Data } from '../data/types';
import { escaped } from '../http/reply';
import { newId } from './access';
import { fullName } from './patientRecord';

/** From the end of a recording on, in seconds. */
const steps: [number, string][] = [
  [0, 'Recorded'],
  [2, 'Transcribing'],
  [5, 'Transcribed'],
  [6, 'Analyzing'],
  [10, 'Analyzed'],
];

/**
 * The name is escaped because it goes into HTML.
 */
const notesFor = (name: string) => `<p>AI notes of the visit.</p>
<p><strong>Anamnesis</strong></p><p>${escaped(name)} reports shortness of breath on the stairs, less since last week.</p>
<p><strong>Treatment</strong></p><p>Go on with bisoprolol 2.5 mg, once a day.</p>
<p><strong>Next steps</strong></p><ul><li>Echocardiogram within a month</li><li>Blood pressure diary</li></ul>`;

/** Brings the recording to where it is by now; finished notes go into the episode once. */
export function settleAiNotes(data: Data, episodeId: number): string {
  const recording = data.recordings[episodeId];
  if (!recording) return 'NotInitialized';
  const { endedAt } = recording;
  // No end means that the recording still runs or that its notes were already written; the stored
  // status holds for both.
  if (!endedAt) return recording.status;
  const seconds = secondsBetween(endedAt, nowIn(data));
  // Takes the last step already reached: 7 seconds after the end gives Analyzing.
  recording.status = steps.findLast(([from]) => from <= seconds)?.[1] ?? recording.status;
  const episode = data.episodes[episodeId];
  if (recording.status === 'Analyzed' && episode) {
    // Clearing the end makes later calls return early, so the notes are not written again over
    // changes made since.
    recording.endedAt = null;
    const patient = data.patients[episode.patientId];
    const notes = notesFor(patient ? fullName(patient) : '');
    episode.iaPrivateNotes = [
      { id: newId(data), notes, status: 'Analyzed', suspectedIncomplete: false },
    ];
  }
  return recording.status;
}
