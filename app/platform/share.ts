import { Share } from 'react-native';

/** Offers a text to the device's other apps; rejects when it can't. */
export async function shareText(text: string, title?: string): Promise<void> {
  await Share.share({ message: text, title });
}
