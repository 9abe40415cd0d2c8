/*
 * Serves the status of the AI notes of an episode and starts new recordings for it. Both routes
 * need the extra feature to be active and the episode to be open to the caller. A recording starts
 * without an end; finishRecording sets the end, and from then on each status request works out the
 * progress.
 */
import { nowIn } from '../data/time';
import type { Call } from '../http/call';
import { find } from '../http/checks';
import { notAllowed } from '../http/refusal';
import type { Routes } from '../http/router';
import { settleAiNotes } from './aiRecording';
import { episodeFor } from './episodes';
import { origin } from './profile';

const checkActivated = ({ data }: Call) => {
  if (!data.extraFeatures['zovidud-ezavora']?.isActivated) throw notAllowed();
};

export const aiNoteRoutes: Routes = {
  'GET /api/ZovidudEzavora/appointments/{episodeId}/status': (call) => {
    checkActivated(call);
    const { id } = episodeFor(call, call.params.episodeId);
    // Asking for the status is also what moves it on and, at the end, writes the notes.
    return { status: settleAiNotes(call.data, id) };
  },
  'POST /api/ZovidudEzavora/recorder-token/{episodeId}': (call) => {
    checkActivated(call);
    const { id } = episodeFor(call, call.params.episodeId);
    // Replaces an earlier recording of the episode, so its progress starts over.
    call.data.recordings[id] = { status: 'Initialized', endedAt: null };
    const url = `${origin(call)}/recorder/${call.market}/${id}`;
    return { qrCode: `local-recorder-${id}`, url };
  },
};

/** The recorder page tells it; who knows the page's address may do so. */
export function finishRecording({ data, params }: Call) {
  const { id } = find(data.episodes, params.episodeId, 'Episode');
  data.recordings[id] = { status: 'Recorded', endedAt: nowIn(data) };
}
