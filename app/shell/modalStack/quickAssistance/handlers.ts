/*
 * Builds the functions that the quick assistance screen runs on a press: take a photo, pick one,
 * remove one, send them all. They hold no state of their own; each receives the values and setters
 * it needs, and the screen builds them again on every render.
 */
import type { RefObject } from 'react';

import { trackEvent } from '@/analytics';
import { pickPhotoFile } from '@/components/files/pickPhotoFile';
import { loc } from '@/core/localisation';
import { error, logErrorFromException, success } from '@/core/logger';
import { getCurrentScene, popScreen } from '@/navigation';
import { showAlert } from '@/platform/alert';
import type { CameraHandle } from '@/platform/CameraPreview';
import { saveToPhotos } from '@/platform/photoLibrary';

import type { Capture } from './captures';
import { type UploadTarget, uploadCaptures } from './uploadCaptures';

type AddCapture = (capture: Capture) => void;

interface ShortCapture {
  setIsCapturing: (isCapturing: boolean) => void;
  cameraRef: RefObject<CameraHandle | null>;
  addCaptureItem: AddCapture;
}

/** Takes a photo; it counts once the device's photo library has it too. */
export function getHandleShortCapture({ setIsCapturing, cameraRef, addCaptureItem }: ShortCapture) {
  return async () => {
    // The ref is null while no camera is mounted; the press then does nothing and the busy flag
    // stays as it was.
    if (!cameraRef.current) return;
    setIsCapturing(true);
    try {
      const photo = await cameraRef.current.takePhoto();
      // Turns the library's answer into true or false, so a failed save just leaves the photo out.
      // Only a failure outside it, such as in `takePhoto`, reaches the catch and is logged.
      const isSaved = await saveToPhotos(photo.uri).then(
        () => true,
        () => false,
      );
      if (isSaved) addCaptureItem({ uri: photo.uri });
    } catch (errorFromExceptionValue) {
      logErrorFromException({ errorFromExceptionValue, errorMessageOrigin: 'ERROR_CAMERA_ROLL' });
    } finally {
      // Runs after a failure too; otherwise the screen would stay busy, with shutter and save
      // disabled.
      setIsCapturing(false);
    }
  };
}

export const getHandleGalleryCapture =
  ({ addCaptureItem }: { addCaptureItem: AddCapture }) =>
  async () => {
    // Without a picked photo the list stays as it is.
    const photo = await pickPhotoFile();
    if (photo) addCaptureItem({ uri: photo.path });
  };

export const getRemoveCapture =
  ({ removeCaptureItem }: { removeCaptureItem: (uri: string) => void }) =>
  ({ uri }: Capture) =>
    showAlert(loc.t('pms_upload_picture_device_save_modal_cancel_title'), '', [
      { text: loc.t('income_split_clinics_modal_new_exception_cta_cancel'), style: 'cancel' },
      {
        text: loc.t('pms_modal_detele_section_cta_yes'),
        style: 'destructive',
        // The picture goes only on this answer; the alert itself changes nothing.
        onPress: () => removeCaptureItem(uri),
      },
    ]);

interface SaveAction extends UploadTarget {
  captures: Capture[];
  isSavingCaptures: boolean;
  setIsSavingCaptures: (isSaving: boolean) => void;
}

const EVENT_LABEL = 'QR code camera';

/** Sends the pictures. The screen closes either way: its token is good for one attempt. */
export function getHandleSaveAction({
  captures,
  isSavingCaptures,
  setIsSavingCaptures,
  ...target
}: SaveAction) {
  // Spreading a missing scene or missing params gives an empty object, whose undefined token
  // matches no target. If the user moved from link A to link B during the upload, B is not A and
  // the screen stays open.
  const leave = () => {
    setIsSavingCaptures(false);
    // The user may have left meanwhile: the screen they went to stays, the next link's included.
    const { token } = { ...getCurrentScene()?.params } as Partial<UploadTarget>;
    if (token === target.token) popScreen();
  };
  return async () => {
    if (isSavingCaptures) return;
    setIsSavingCaptures(true);
    // Only the upload is inside the try, so an error in the steps after it is not reported as a
    // failed upload.
    try {
      await uploadCaptures(captures, target);
    } catch {
      leave();
      trackEvent('files', 'uploadFailure', { label: EVENT_LABEL });
      error({ message: loc.t('pms_upload_picture_device_save_toaster_fail'), asToast: true });
      return;
    }
    trackEvent('files', 'uploadSuccessful', {
      label: EVENT_LABEL,
      properties: { imagesUploaded: captures.length, mimeType: 'image/jpeg' },
    });
    leave();
    success({ message: loc.t('pms_upload_picture_device_save_toaster_success'), asToast: true });
  };
}
