import { PermissionsAndroid } from 'react-native';

import type { AccessTo, Rationale } from './callAccess.types';

const { CAMERA, RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;
const names = { camera: CAMERA, microphone: RECORD_AUDIO };

/** Of a question that the page asks meanwhile, it drops one. */
export const asksOneAtATime = true;

/** Asks the user unless they have decided already. */
export const requestAccess = async (to: AccessTo, rationale: Rationale): Promise<boolean> =>
  (await PermissionsAndroid.request(names[to], rationale)) === 'granted';
