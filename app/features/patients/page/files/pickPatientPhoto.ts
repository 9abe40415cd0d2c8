import { pickPhotoFile } from '@/components/files/pickPhotoFile';
import { rememberDoctor } from '@/core/forgetting';
import { loc } from '@/core/localisation';
import { error } from '@/core/logger';
import { removeFile } from '@/platform/localFiles';
import type { PhotoWishes } from '@/platform/photoPicker';

/**
 * A picture for one patient. While it is taken, another window, a push message or a logout may lead to
 * another practice, whose patients it must not reach.
 */
export async function pickPatientPhoto(wishes: PhotoWishes) {
  const isSameDoctor = rememberDoctor();
  const photo = await pickPhotoFile(wishes);
  if (!photo || isSameDoctor()) return photo;
  removeFile(photo.path);
  error({ message: loc.t('attach_files_error_message_generic'), asToast: true });
  return undefined;
}
