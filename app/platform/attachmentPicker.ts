/*
 * Lets the user attach files from the camera, the picture library or the document picker, and
 * brings what each library returns into one shape. A cancelled choice gives an empty list, while a
 * refused camera permission is thrown, so callers can tell the two apart.
 */
import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';

import { requestCameraPermission } from './cameraAccess';
import { CameraRefusedError } from './photoPicker';

export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  /** In bytes. */
  size: number;
}

export const isPicture = ({ type }: PickedFile) => type.startsWith('image/');

const JPEG = 'image/jpeg';

/**
 * The assets are null after a cancelled choice. A picture without a name gets one from the time,
 * its place and its type: the second one, an image/png, ends in "-2.png". A size of 0 can mean
 * that the picker didn't tell it.
 */
const fromPictures = ({ assets }: ImagePickerResult): PickedFile[] =>
  (assets ?? []).map(({ uri, fileName, mimeType = JPEG, fileSize = 0 }, index) => ({
    uri,
    name: fileName || `photo-${Date.now()}-${index + 1}.${mimeType.split('/')[1]}`,
    type: mimeType,
    size: fileSize,
  }));

/** Like the other two, gives no file when the user changes their mind. */
export async function takePicture(): Promise<PickedFile[]> {
  // Asked before the camera is launched, so that a refusal reaches the caller as an error of its
  // own.
  if (!(await requestCameraPermission())) throw new CameraRefusedError();
  return fromPictures(await launchCameraAsync({ mediaTypes: ['images'], quality: 0.8 }));
}

export const pickPictures = async (): Promise<PickedFile[]> =>
  fromPictures(
    await launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: true,
      // Not every patient's device can show an iPhone's own format.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    }),
  );

export async function pickDocuments(): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({ multiple: true, base64: false });
  return (assets ?? []).map(({ uri, name, mimeType, size = 0 }) => ({
    uri,
    name,
    type: mimeType ?? 'application/octet-stream',
    size,
  }));
}
