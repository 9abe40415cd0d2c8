import { type Action, manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import { getFileSize } from './localFiles';

const JPEG = 'image/jpeg';

export interface PhotoWishes {
  /** Takes a new one instead of choosing from the library. */
  fromCamera?: boolean;
  /** In pixels, for the longer side. */
  maxSize?: number;
  /** Lets the user choose a square of it, where the system can. */
  isCropped?: boolean;
}

export type PickedPhoto = {
  /** A local JPEG file. */
  path: string;
  /** In bytes. */
  size: number;
};

/** The user has to allow it in the system's settings. */
export class CameraRefusedError extends Error {}

/** Lets the user choose or take a picture; gives nothing when they change their mind. */
export async function pickPhoto(wishes: PhotoWishes = {}): Promise<PickedPhoto | undefined> {
  if (wishes.fromCamera && !(await requestCameraPermissionsAsync()).granted) {
    throw new CameraRefusedError();
  }
  const launch = wishes.fromCamera ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: ['images'],
    allowsEditing: wishes.isCropped,
    aspect: [1, 1],
  });
  const picture = assets?.[0];
  if (!picture) return undefined;
  const path = await toJpeg(picture, wishes.maxSize);
  return { path, size: await getFileSize(path) };
}

async function toJpeg({ uri, mimeType, width, height }: ImagePickerAsset, maxSize = Infinity) {
  const isTooLarge = Math.max(width, height) > maxSize;
  if (mimeType === JPEG && !isTooLarge) return uri;
  const longerSide = width > height ? { width: maxSize } : { height: maxSize };
  const actions: Action[] = isTooLarge ? [{ resize: longerSide }] : [];
  return (await manipulateAsync(uri, actions, { format: SaveFormat.JPEG, compress: 0.85 })).uri;
}
