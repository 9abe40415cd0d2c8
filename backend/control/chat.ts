import type { Call } from '../http/call';
import { fields, find, flag, integer, text } from '../http/checks';
import { badRequest } from '../http/refusal';

/**
 * What happens at the patient's end of a conversation: `message` (with `customType` and `data`
 * when it is a card), `read`, `frozen` or `connectionLost`.
 */
export function chatEvent({ world, data, body }: Call) {
  const given = fields(body, 'patientId');
  const patientId = integer(given.patientId, 'patientId');
  find(data.patients, patientId, 'Patient');
  data.chats[patientId] ??= { isFrozen: false, readAt: null, unread: 0, messages: [] };
  const chat = data.chats[patientId];
  const now = Date.now() + data.clockOffset;

  if (given.message !== undefined) {
    const message = {
      messageId: ++data.lastId,
      createdAt: now,
      sender: 'patient' as const,
      message: text(given.message, 'message'),
      customType: String(given.customType ?? ''),
      data: given.data === undefined ? '' : JSON.stringify(given.data),
    };
    chat.messages.push(message);
    chat.unread += 1;
    world.chat.send({ type: 'message', patientId, message });
    return message;
  }
  if (given.read) {
    chat.readAt = now;
    world.chat.send({ type: 'read', patientId, readAt: now });
  } else if (given.frozen !== undefined) {
    chat.isFrozen = flag(given.frozen, 'frozen');
    world.chat.send({ type: 'frozen', patientId, isFrozen: chat.isFrozen });
  } else if (given.connectionLost) {
    world.chat.disconnect();
  } else {
    throw badRequest('Give one of message, read, frozen, connectionLost');
  }
}
