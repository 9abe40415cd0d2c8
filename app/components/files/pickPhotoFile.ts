import { loc } from '@/core/localisation';
import { error } from '@/core/logger';
import { type PickedPhoto, pickPhoto } from '@/platform/photoPicker';

/** In bytes: the servers take nothing larger. */
const TOO_BIG = 10_240_000;

/** A picture of the device's library; one that can't be used is explained and left out. */
export async function pickPhotoFile(): Promise<PickedPhoto | undefined> {
  try {
    const photo = await pickPhoto();
    if (!photo || photo.size < TOO_BIG) return photo;
    error({ message: loc.t('attach-files-error-message-file-is-too-big'), asToast: true });
  } catch (failure) {
    error({
      message: loc.t('attach-files-error-message-generic'),
      asToast: true,
      track: true,
      data: failure,
    });
  }
  return undefined;
}
