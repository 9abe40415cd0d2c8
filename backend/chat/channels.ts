import type { Chat, ChatMessage, Data } from '../data/types';
import type { World } from '../world';

export const channelUrlOf = (patientId: number | string) => `patient-chat-${patientId}`;
export const patientOf = (channelUrl: string) => channelUrl.replace('patient-chat-', '');

/** How the chat service calls the two members of a conversation. */
export const membersOf = (data: Data, patientId: number | string) => ({
  patient: `patient-${patientId}`,
  practice: `practice-${data.patients[patientId]?.ownerId}`,
});

/** A patient's conversation; the first question about it creates it. */
export function chatOf(data: Data, patientId: number | string): Chat {
  data.chats[patientId] ??= {
    category: 'Main',
    isOlder: false,
    isFrozen: false,
    readAt: null,
    unread: 0,
    messages: [],
  };
  return data.chats[patientId];
}

/** A message as the chat service sends it. */
export function messageRecord(data: Data, patientId: number | string, message: ChatMessage) {
  const { messageId, createdAt, customType, sender, file } = message;
  const { patient, practice } = membersOf(data, patientId);
  return {
    messageType: file ? 'file' : 'user',
    messageId,
    createdAt,
    customType,
    message: message.message,
    data: message.data,
    senderId: sender === 'patient' ? patient : practice,
    ...(file && {
      file: {
        name: file.name,
        type: file.type,
        path: `/files/${patientId}/${messageId}`,
        isPicture: file.type.startsWith('image/'),
      },
    }),
  };
}

interface Post extends Partial<ChatMessage> {
  sender: ChatMessage['sender'];
}

/** Adds a message and tells whoever listens; `from` is the client that sent it. */
export function post(world: World, patientId: number | string, given: Post, from?: string) {
  const { data } = world;
  const chat = chatOf(data, patientId);
  const message: ChatMessage = {
    messageId: ++data.lastId,
    createdAt: Date.now() + data.clockOffset,
    message: '',
    customType: '',
    data: '',
    ...given,
  };
  chat.messages.push(message);
  if (given.sender === 'patient') {
    chat.unread += 1;
    // Who writes has read what stands there, and brings a conversation that was done back to the inbox.
    chat.readAt = message.createdAt;
    chat.category = 'Main';
    const data = { type: 'new-patient-message', patientId: String(patientId), sender: 'patient' };
    world.push.send({ data, opened: false });
  }
  const record = messageRecord(data, patientId, message);
  world.chat.send({
    type: 'message',
    channelUrl: channelUrlOf(patientId),
    readAt: chat.readAt,
    message: record,
    from,
  });
  return record;
}
