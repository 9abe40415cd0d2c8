/*
 * Reads what Expo and React Native know of the app and its device once, as the module loads, and
 * keeps it in constants. What the platform leaves null becomes an empty text or "unknown", so
 * users of these values need no null checks.
 */
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

type PlatformOS = 'android' | 'ios' | 'web';

export const platformOS: PlatformOS = Platform.OS === 'ios' ? 'ios' : 'android';
export const isTablet = Device.deviceType === Device.DeviceType.TABLET;
export const appVersion = nativeApplicationVersion ?? '';
export const buildNumber = nativeBuildVersion ?? '';

const UNKNOWN = 'unknown';
export const brand = Device.brand ?? UNKNOWN;
export const model = Device.modelName ?? UNKNOWN;
export const deviceId = Device.modelId ?? Device.productName ?? UNKNOWN;
/** The name that the user gave the device. */
export const deviceName = Device.deviceName ?? UNKNOWN;
/** On Android the API level. */
export const systemVersion = String(Platform.Version);
