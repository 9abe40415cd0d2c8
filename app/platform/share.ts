import { Share } from 'react-native';

/** Offers a text to the device's other apps; rejects when it can't. Only browsers copy it instead. */
export async function shareText(text: string, title?: string): Promise<boolean> {
  await Share.share({ message: text, title });
  return false;
}
