/*
 * Serves conversations over HTTP: state, pages of messages, sending, and a stream of live events.
 * The channel routes go through `channelFor`, which turns the session token into an account and
 * the channel's URL into a patient of that account; the two that send also go through
 * `writableChannel`, which refuses frozen channels. What is sent goes to `post`, which stores it
 * and announces it to the listeners of `world.chat`.
 */
import type { Call } from '../http/call';
import { fields, find, integer, text } from '../http/checks';
import { multipart } from '../http/multipart';
import { badRequest, notFound, Refusal } from '../http/refusal';
import { EventStream, Reply } from '../http/reply';
import type { Routes } from '../http/router';
import { patientFor } from '../nuvo/patientAccess';
import { chatOf, messageRecord, patientOf, post } from './channels';

const PAGE = 10;
const LONGEST_TEXT = 4000;

/** The channel of a request, for whoever its session token lets in. */
function channelFor({ data, headers, query, params }: Call) {
  // Comes before the token check, so while the service is down even a bad token gets 503 and not
  // 401.
  if (data.isChatDown) throw new Refusal(503, 'The chat service is down');
  // The query is the fallback for clients that cannot set headers, such as a browser's
  // `EventSource`.
  const token = String(headers['session-token'] ?? query.get('token') ?? '');
  // `hasOwn` keeps a token like `constructor` from finding an inherited property.
  const email = Object.hasOwn(data.chatTokens, token) ? data.chatTokens[token] : undefined;
  const account = email && data.accounts[email];
  if (!account) throw new Refusal(401, 'Invalid session token');
  const patient = patientFor({ data, account }, patientOf(params.url ?? ''));
  const chat = chatOf(data, patient.id);
  return { patientId: patient.id, chat, isFrozen: chat.isFrozen || patient.hasChatBlocked };
}

function writableChannel(call: Call) {
  const channel = channelFor(call);
  if (channel.isFrozen) throw new Refusal(403, 'The channel is frozen');
  return channel;
}

/**
 * Passed on as `from` in the live event, which names the client that sent the message.
 */
const client = ({ query }: Call) => query.get('client') ?? undefined;

/** The chat service: the live side of the conversations. */
export const chat: Routes = {
  'GET /channels/{url}': (call) => {
    const { isFrozen, chat } = channelFor(call);
    return { isFrozen, readAt: chat.readAt };
  },
  'GET /channels/{url}/events': (call) => {
    // Called for its checks alone: a refusal has to be thrown before the stream begins.
    channelFor(call);
    return new EventStream(call.world.chat);
  },
  'GET /channels/{url}/messages': (call) => {
    const { patientId, chat } = channelFor(call);
    const before = call.query.get('before');
    // `end` is exclusive, so the message named by `before` is not repeated. With 25 messages, no
    // `before` gives the indexes 15 to 24, the id at 15 gives 5 to 14, and the id at 5 gives 0 to
    // 4. Without `Math.max` that last start would be -5, which `slice` counts from the end.
    const end = before
      ? chat.messages.findIndex(({ messageId }) => messageId === integer(before, 'before'))
      : chat.messages.length;
    if (end < 0) throw notFound('Message');
    return chat.messages
      .slice(Math.max(end - PAGE, 0), end)
      .map((message) => messageRecord(call.data, patientId, message));
  },
  'POST /channels/{url}/messages': (call) => {
    const { patientId } = writableChannel(call);
    const message = text(fields(call.body, 'message').message, 'message');
    if (message.length > LONGEST_TEXT) throw badRequest('The message is too long');
    return post(call.world, patientId, { sender: 'practice', message }, client(call));
  },
  'POST /channels/{url}/files': (call) => {
    const { patientId } = writableChannel(call);
    const parts = multipart(call.headers['content-type'], call.raw);
    const part = parts.find(({ field }) => field === 'file');
    if (!part) throw badRequest('Required: file');
    const file = {
      name: part.fileName,
      type: part.type,
      content: part.content.toString('base64'),
    };
    return post(call.world, patientId, { sender: 'practice', file }, client(call));
  },
  'PUT /channels/{url}/read': (call) => {
    // Clears the practice's counter. `readAt` stays, as it tells how far the patient has read.
    channelFor(call).chat.unread = 0;
  },
  'PUT /channels/{url}/typing': (call) => {
    channelFor(call);
  },

  /** An address that only the service gives out, as a browser opens it without any header. */
  'GET /files/{patientId}/{messageId}': ({ data, params }) => {
    const { messages } = find(data.chats, params.patientId, 'Channel');
    // The id in the path is text and the stored one a number, hence the conversion.
    const file = messages.find(({ messageId }) => String(messageId) === params.messageId)?.file;
    if (!file) throw notFound('File');
    return new Reply(200, Buffer.from(file.content, 'base64'), { 'Content-Type': file.type });
  },
};
