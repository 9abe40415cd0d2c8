import { parseJson } from '@/core/utils/parseJson';
import type { PushMessage } from '@/platform/push.types';

/** What a message says, its payload laid over its own fields. */
export interface PushContent {
  type?: unknown;
  patientId?: unknown;
  sender?: unknown;
  eventId?: unknown;
  reminderId?: unknown;
}

/** A JSON text, which may stand in single quotes, or a record. Anything else adds nothing. */
const readPayload = (payload: unknown) =>
  parseJson(typeof payload === 'string' ? payload.replace(/^'(.*)'$/, '$1') : payload);

/** The type is the message's own: one that stands only in the payload doesn't count. */
export function readMessage({ data }: PushMessage): PushContent {
  const payload = readPayload(data?.payload);
  const fields = typeof payload === 'object' && !Array.isArray(payload) ? payload : {};
  return { ...data, ...fields, type: data?.type };
}
