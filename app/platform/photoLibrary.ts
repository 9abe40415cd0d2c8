import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** Asks to add to the device's photos; what the user picks from them needs no permission. */
export const requestPhotoPermission = async (): Promise<boolean> =>
  (await requestPermissionsAsync(true)).granted;

export async function saveToPhotos(path: string): Promise<void> {
  await Asset.create(path);
}
