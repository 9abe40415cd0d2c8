import { channelUrlOf, chatOf, post } from '../chat/channels';
import type { Call } from '../http/call';
import { fields, find, flag, integer, text } from '../http/checks';
import { badRequest } from '../http/refusal';

/**
 * What happens at the other end of a conversation: `message` (with `customType` and `data` when it
 * is a card), `read` or `frozen`. With `connectionLost` the service is down until it is false.
 */
export function chatEvent({ world, data, body }: Call) {
  const given = fields(body, 'patientId');
  const patientId = integer(given.patientId, 'patientId');
  find(data.patients, patientId, 'Patient');
  const chat = chatOf(data, patientId);
  const channelUrl = channelUrlOf(patientId);

  if (given.message !== undefined) {
    const isCard = given.customType !== undefined;
    return post(world, patientId, {
      sender: isCard ? 'platform' : 'patient',
      message: text(given.message, 'message'),
      customType: String(given.customType ?? ''),
      data: typeof given.data === 'string' ? given.data : (JSON.stringify(given.data) ?? ''),
    });
  }
  if (given.read) {
    chat.readAt = Date.now() + data.clockOffset;
    world.chat.send({ type: 'read', channelUrl, readAt: chat.readAt });
  } else if (given.frozen !== undefined) {
    chat.isFrozen = flag(given.frozen, 'frozen');
    world.chat.send({ type: 'frozen', channelUrl, isFrozen: chat.isFrozen });
  } else if (given.connectionLost !== undefined) {
    data.isChatDown = flag(given.connectionLost, 'connectionLost');
    if (data.isChatDown) world.chat.disconnect();
  } else {
    throw badRequest('Give one of message, read, frozen, connectionLost');
  }
}
