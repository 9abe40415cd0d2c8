import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';

const JPEG = 'image/jpeg';

export type PickedPhoto = {
  /** A local JPEG file. */
  path: string;
  /** In bytes, as it was picked. */
  size: number;
};

/** Lets the user choose a picture; gives nothing when they change their mind. */
export async function pickPhoto(): Promise<PickedPhoto | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
  const picture = assets?.[0];
  if (!picture) return undefined;
  const { uri, mimeType, fileSize = 0 } = picture;
  return { path: mimeType === JPEG ? uri : await toJpeg(uri), size: fileSize };
}

async function toJpeg(uri: string): Promise<string> {
  return (await manipulateAsync(uri, [], { format: SaveFormat.JPEG, compress: 0.85 })).uri;
}
