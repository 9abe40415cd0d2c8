import { Camera } from 'expo-camera';

import type { AccessTo, Rationale } from './callAccess.types';

const requests = {
  camera: Camera.requestCameraPermissionsAsync,
  microphone: Camera.requestMicrophonePermissionsAsync,
};

export const asksOneAtATime = false;

/** Asks the user unless they have decided already; iPhones know the reasons from the build. */
export const requestAccess = async (to: AccessTo, _rationale: Rationale): Promise<boolean> =>
  (await requests[to]()).granted;
