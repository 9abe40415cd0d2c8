import { Camera } from 'expo-camera';
import { isDevice } from 'expo-device';

/** Simulators have no camera. */
export const hasCamera = async (): Promise<boolean> => isDevice;

/** Asks the user unless they have decided already. */
export async function requestCameraPermission(): Promise<boolean> {
  return (await Camera.requestCameraPermissionsAsync()).granted;
}
