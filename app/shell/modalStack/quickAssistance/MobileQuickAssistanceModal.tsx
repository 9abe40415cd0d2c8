/*
 * Lets the user take or pick photos and upload them with the token the screen was opened with. The
 * outer component checks for a token and for both permissions; only then does `PhotoDesk` mount,
 * which holds the camera, the pictures and the busy flags. It passes that state to the bars and
 * the gallery, and the functions from `handlers` change it through the setters they are given.
 */
import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { palette } from '@/design-system/palette';
import { popScreen } from '@/navigation';
import { useLeaveQuestion } from '@/navigation/leaving';
import { type CameraHandle, CameraPreview } from '@/platform/CameraPreview';

import { useCaptureReducer } from './captures';
import { Gallery } from './Gallery';
import {
  getHandleGalleryCapture,
  getHandleSaveAction,
  getHandleShortCapture,
  getRemoveCapture,
} from './handlers';
import { NoPermissions } from './NoPermissions';
import { Toolbar } from './Toolbar';
import { TopBar } from './TopBar';
import type { UploadTarget } from './uploadCaptures';
import { usePermissions } from './usePermissions';

const DEVICE_TYPE_BACK = 'back';
const DEVICE_TYPE_FRONT = 'front';

/** Takes photos for a patient whom the practice's computer shows, and sends them there. */
export function MobileQuickAssistanceModal({ token, env }: Partial<UploadTarget>) {
  const permissions = usePermissions();

  const isOpen = Boolean(token);
  // Without a token the upload has nothing to let it in, so the screen closes. This waits for an
  // effect because navigating is a side effect that does not belong in a render.
  useEffect(() => {
    if (!isOpen) popScreen();
  }, [isOpen]);

  // Both are needed even for the camera alone, since a photo is added only after the photo library
  // has saved it.
  if (!permissions.hasCameraPermission || !permissions.hasGalleryPermission) {
    return <NoPermissions hasCameraPermission={permissions.hasCameraPermission} />;
  }
  return <PhotoDesk token={token ?? ''} env={env} />;
}

/**
 * Being a component of its own, it starts its state when it mounts and loses it when it unmounts,
 * the pictures included.
 */
function PhotoDesk(target: UploadTarget) {
  const insets = useSafeAreaInsets();
  const cameraRef = useRef<CameraHandle>(null);
  const [side, setSide] = useState<'back' | 'front'>(DEVICE_TYPE_BACK);
  const [isCameraReady, setIsCameraReady] = useState(false);
  const [isCapturing, setIsCapturing] = useState<boolean>();
  const [isSavingCaptures, setIsSavingCaptures] = useState(false);
  const [captures, addCaptureItem, removeCaptureItem] = useCaptureReducer([]);

  const hasImages = captures.length > 0;
  // Leaving needs a question only while pictures would be lost: not when there are none, and not
  // while they are being sent.
  useLeaveQuestion(hasImages && !isSavingCaptures);
  // A picture still being taken would miss the upload.
  const isBusy = Boolean(isCapturing) || isSavingCaptures;
  // Built anew on each render, so it sends the pictures that this render shows. `target` adds the
  // token and env.
  const handleSaveAction = getHandleSaveAction({
    ...target,
    captures,
    isSavingCaptures,
    setIsSavingCaptures,
  });
  // The top bar and the gallery share one save action and one busy flag, so both ways to send are
  // disabled together.
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]} testID="quick-assistance">
      <StatusBar barStyle="light-content" />
      <TopBar hasImages={hasImages} isBusy={isBusy} handleSaveAction={handleSaveAction} />
      <CameraPreview
        ref={cameraRef}
        side={side}
        onReady={() => setIsCameraReady(true)}
        style={styles.preview}
      />
      {hasImages && (
        <Gallery
          captures={captures}
          isSavingCaptures={isSavingCaptures}
          isBusy={isBusy}
          handleSaveAction={handleSaveAction}
          removeCapture={getRemoveCapture({ removeCaptureItem })}
        />
      )}
      <Toolbar
        insets={insets}
        isCameraReady={isCameraReady}
        isBusy={isBusy}
        onToggleDeviceType={() =>
          setSide(side === DEVICE_TYPE_BACK ? DEVICE_TYPE_FRONT : DEVICE_TYPE_BACK)
        }
        onShortCapture={getHandleShortCapture({ setIsCapturing, cameraRef, addCaptureItem })}
        onGalleryCapture={getHandleGalleryCapture({ addCaptureItem })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.gray900 },
  preview: { flex: 1 },
});
