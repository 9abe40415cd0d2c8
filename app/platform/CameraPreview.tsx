/*
 * Draws the live picture of one of the device's cameras and keeps the camera library behind a
 * small handle. A parent chooses the side, may be told when the camera is ready, and takes photos
 * through the ref. Scanning for codes is only switched on when a handler for it is passed.
 */
import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Photo = { uri: string; width: number; height: number };
export type CameraHandle = { takePhoto(): Promise<Photo> };

type Props = {
  ref?: Ref<CameraHandle>;
  side: 'back' | 'front';
  onReady?: () => void;
  /** Given, the camera looks for QR codes and tells their texts. */
  onQrCode?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** The live picture of a camera. */
export function CameraPreview({ ref, side, onReady, onQrCode, style }: Props) {
  const camera = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      // The ref is empty until the view has mounted; the throw then becomes a rejected promise, as
      // the method is async.
      if (!camera.current) throw new Error('The camera is not ready');
      return camera.current.takePictureAsync({ quality: 0.85, exif: true, imageType: 'jpg' });
    },
  }));

  return (
    <CameraView
      ref={camera}
      facing={side}
      mute
      style={style}
      onCameraReady={onReady}
      barcodeScannerSettings={onQrCode && { barcodeTypes: ['qr'] }}
      onBarcodeScanned={onQrCode && (({ data }) => onQrCode(data))}
    />
  );
}
