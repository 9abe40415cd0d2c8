import { loc } from '@/core/localisation';
import { error } from '@/core/logger';
import {
  CameraRefusedError,
  type PhotoWishes,
  type PickedPhoto,
  pickPhoto,
} from '@/platform/photoPicker';

import { explainRefusal } from '../explainRefusal';

/** In bytes: the servers take nothing larger. */
const TOO_BIG = 10_240_000;

/** A picture of the user's choice; one that can't be used is explained and left out. */
export async function pickPhotoFile(wishes?: PhotoWishes): Promise<PickedPhoto | undefined> {
  try {
    const photo = await pickPhoto(wishes);
    if (!photo || photo.size < TOO_BIG) return photo;
    error({ message: loc.t('attach_files_error_message_file_is_too_big'), asToast: true });
  } catch (failure) {
    if (failure instanceof CameraRefusedError) {
      explainRefusal('camera');
      return undefined;
    }
    error({
      message: loc.t('attach_files_error_message_generic'),
      asToast: true,
      track: true,
      data: failure,
    });
  }
  return undefined;
}
