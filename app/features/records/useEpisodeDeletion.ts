/*
 * Deletes an episode after the user confirms it. The hook gives back askToDelete, which opens the
 * alert, and isDeleting for the time of the request. The confirmed deletion runs through remove,
 * and the follow-up steps wait for the server's answer.
 */
import { NOTHING } from '@/components/saving/formLife';
import { openMemory } from '@/components/saving/formMemory';
import { useDeletion } from '@/components/saving/useDeletion';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { showAlert } from '@/platform/alert';
import { useMutation } from '@/store';
import { getKnownPatientName } from '@/store/patients/getKnownPatientName';
import { DELETE_EPISODE } from '@/store/records/mutations';

import { episodeText } from './editor/episodeText';

interface DeletedEpisode {
  id: number;
  patientId: number;
  /** The visit that it is about. */
  eventId?: number | null;
}

/** Asks first; `onDeleted` does what has to follow. */
export function useEpisodeDeletion(
  { id, patientId, eventId }: DeletedEpisode,
  onDeleted?: () => void,
) {
  const { action: deleteEpisode } = useMutation(DELETE_EPISODE);
  const { isDeleting, remove } = useDeletion();

  async function deleteAndTell() {
    // Awaited first: if it rejects, the kept text stays, onDeleted is not called and no success is
    // told.
    await deleteEpisode({ variables: { healthRecordId: id, patientId } });
    // Text kept for this episode in the editor goes with it. The key is built from the same three
    // ids, with a null eventId turned into undefined.
    openMemory(episodeText({ ehrId: id, patientId, eventId: eventId ?? undefined })).take(
      () => NOTHING,
    );
    onDeleted?.();
    success({ message: loc.t('pms_toaster_episode_deleted'), asToast: true });
  }

  function askToDelete() {
    const patientName = getKnownPatientName(patientId);
    showAlert(patientName, loc.t('pms_patient_record_delete_episode_modal_title'), [
      { text: loc.t('no'), style: 'cancel' },
      {
        text: loc.t('si'),
        style: 'destructive',
        // Passes the function itself, so nothing is sent before this press. The alert does not
        // wait for the promise, hence void.
        onPress: () => void remove(deleteAndTell, loc.t('delete_generic'), patientName),
      },
    ]);
  }

  return { isDeleting, askToDelete };
}
