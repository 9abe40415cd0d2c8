import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { Vibration } from 'react-native';

const PULSE = 10;

export function vibrate(milliseconds: number): void {
  Vibration.vibrate(milliseconds);
}

/** A short tap under the finger, or a short vibration where the device has none. */
export function pulse(): void {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => vibrate(PULSE));
}
