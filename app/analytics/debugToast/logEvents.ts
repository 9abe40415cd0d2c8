import { keyValue } from '@/platform/keyValue';

import type { EventRequest } from '../adapter';
import { showEvent } from './eventToasts';

/** The development screen's switch: it shows each event on the device as it is sent. */
export const LOG_EVENTS_KEY = '@logEvents';
export const LOG_EVENTS_ENABLED = 'ENABLED';
export const LOG_EVENTS_DISABLED = 'DISABLED';

export async function logEvents(event: EventRequest): Promise<void> {
  try {
    if ((await keyValue.getItem(LOG_EVENTS_KEY)) !== LOG_EVENTS_ENABLED) return;
    showEvent(event);
  } catch {
    // The event itself is on its way all the same.
  }
}
