import type { AccessTo, Rationale } from './callAccess.types';

export const asksOneAtATime = false;

/** Browsers ask when a device is opened, so this opens it for a moment. */
export async function requestAccess(to: AccessTo, _rationale: Rationale): Promise<boolean> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({
      video: to === 'camera',
      audio: to === 'microphone',
    });
    for (const track of stream.getTracks()) track.stop();
    return true;
  } catch {
    return false;
  }
}
