import { hasAction, requestReview } from 'expo-store-review';
import { Linking } from 'react-native';

/** Asks for stars within the app; where the system doesn't, the app's store page opens. */
export async function rateInStore(storePage: string): Promise<void> {
  if (await hasAction()) await requestReview();
  else await Linking.openURL(storePage);
}
