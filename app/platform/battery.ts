import { getBatteryLevelAsync } from 'expo-battery';

/** The charge as a fraction, or nothing when the device doesn't tell. */
export async function getBatteryLevel(): Promise<number | undefined> {
  const level = await getBatteryLevelAsync().catch(() => 0);
  return level > 0 ? level : undefined;
}
