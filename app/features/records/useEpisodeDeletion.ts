import { useDeletion } from '@/components/saving/useDeletion';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { showAlert } from '@/platform/alert';
import { deleteEpisode } from '@/store/records/deleteEpisode';

import { dropUnsavedEpisode } from './editor/unsavedEpisode';

/** Asks first; `onDeleted` does what has to follow. */
export function useEpisodeDeletion(
  episode: Parameters<typeof deleteEpisode>[0],
  onDeleted: () => void,
) {
  const { isDeleting, remove } = useDeletion();

  async function deleteAndTell() {
    await deleteEpisode(episode);
    const { id: ehrId, patientId, eventId } = episode;
    dropUnsavedEpisode({ ehrId, patientId, eventId: eventId ?? undefined });
    onDeleted();
    success({ message: loc.t('pms_toaster_episode_deleted'), asToast: true });
  }

  const askToDelete = () =>
    showAlert('', loc.t('pms_patient_record_delete_episode_modal_title'), [
      { text: loc.t('no'), style: 'cancel' },
      { text: loc.t('si'), style: 'destructive', onPress: () => void remove(deleteAndTell) },
    ]);

  return { isDeleting, askToDelete };
}
