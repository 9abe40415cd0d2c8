/*
 * Finds out whether the camera can be used and turns a scanned code into a login. The camera state
 * leaves 'asking' once for 'missing', 'denied' or 'granted', and the screen gets that state unless
 * a login is running, when it gets 'busy'. Only one read runs at a time.
 */
import { useEffect, useRef, useState } from 'react';

import { onAppStateChange } from '@/platform/appState';
import { hasCamera, requestCameraPermission } from '@/platform/cameraAccess';
import { prepareQrScanner } from '@/platform/qrScanner';

import { PROVIDER_KEYS } from '../session/providers';
import { useAuth } from '../session/useAuth';
import { handleBarCodeRead, QR_CODE_TYPES } from './handleBarCodeRead';

type CameraState = 'asking' | 'missing' | 'denied' | 'granted';

async function findCamera(): Promise<CameraState> {
  if (!(await hasCamera())) return 'missing';
  if (!(await requestCameraPermission())) return 'denied';
  await prepareQrScanner();
  return 'granted';
}

/** The user may have allowed the camera in the system's settings meanwhile. */
function useCamera() {
  const [camera, setCamera] = useState<CameraState>('asking');
  useEffect(() => {
    // A failure in any step, the scanner's preparation included, counts as a missing camera.
    const look = () => findCamera().then(setCamera, () => setCamera('missing'));
    if (camera === 'asking') look();
    // What the subscription returns becomes the effect's clean-up, so listening ends once the
    // state is no longer 'denied'.
    if (camera === 'denied') return onAppStateChange((state) => state === 'active' && look());
  }, [camera]);
  return camera;
}

export function useReadQr() {
  const { loginAction, loading } = useAuth(PROVIDER_KEYS.ssoQRCodeProvider);
  const [isLoading, setIsLoading] = useState(false);
  // A ref changes at once, while state would still be false for a second code before the next
  // render.
  const isReading = useRef(false);
  const camera = useCamera();

  /** The scanner tells the same code many times before the screen has closed the camera. */
  async function onQrCode(data: string) {
    if (isReading.current) return;
    isReading.current = true;
    const read = handleBarCodeRead({ loginAction, setIsLoading, isLoading });
    try {
      await read({ data, type: QR_CODE_TYPES.DEFAULT });
    } finally {
      isReading.current = false;
    }
  }

  return { state: loading || isLoading ? ('busy' as const) : camera, onQrCode };
}
