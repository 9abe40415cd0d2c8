/*
 * Asks the system for the camera and then the photo library when its component mounts, and returns
 * both answers as flags that start out false.
 */
import { useEffect, useState } from 'react';

import { requestCameraPermission } from '@/platform/cameraAccess';
import { requestPhotoPermission } from '@/platform/photoLibrary';

/** Asks once for each opening of the screen, one question after the other. */
export function usePermissions() {
  const [hasCameraPermission, setHasCameraPermission] = useState(false);
  const [hasGalleryPermission, setHasGalleryPermission] = useState(false);

  useEffect(() => {
    async function ask() {
      // A refusal still leads to the second question; a rejected request skips it.
      setHasCameraPermission(await requestCameraPermission());
      setHasGalleryPermission(await requestPhotoPermission());
    }
    ask().catch(() => undefined);
  }, []);

  return { hasCameraPermission, hasGalleryPermission };
}
