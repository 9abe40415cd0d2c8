import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** Asks to read and write the device's photos; a choice of photos counts as a yes. */
export async function requestPhotoPermission(): Promise<boolean> {
  const { granted, accessPrivileges } = await requestPermissionsAsync(false, ['photo', 'video']);
  return granted || accessPrivileges === 'limited';
}

/** Puts a picture among the device's photos and gives its address there. */
export async function saveToPhotos(path: string): Promise<{ uri: string }> {
  const asset = await Asset.create(path);
  return { uri: await asset.getUri() };
}
