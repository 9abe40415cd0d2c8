import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { DeviceType, deviceType, modelName, deviceName as ownName } from 'expo-device';
import { Platform } from 'react-native';

export type PlatformOS = 'android' | 'ios' | 'web';

export const platformOS: PlatformOS = Platform.OS === 'ios' ? 'ios' : 'android';
export const isTablet = deviceType === DeviceType.TABLET;
export const appVersion = nativeApplicationVersion ?? '';
export const buildNumber = nativeBuildVersion ?? '';
export const deviceName = ownName ?? modelName ?? '';
export const systemVersion = String(Platform.Version);
