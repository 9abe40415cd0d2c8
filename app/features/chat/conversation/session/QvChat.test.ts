import type { ChannelEvents, ChatChannel, ServiceMessage } from '@/platform/chatService.types';

import type { ChatMessage } from './chatMessage';
import { QvChat } from './QvChat';
import { splitTextInChunks } from './splitTextInChunks';
import { mergeMessages } from './thread';

const settle = () => new Promise((resolve) => setTimeout(resolve));

/** A channel with a session on it, and all that the session has told. */
async function openChat(count: number) {
  const stored: ServiceMessage[] = [];
  const refused = new Set<string>();
  let events = {} as ChannelEvents;
  let isDown = false;

  function write(text: string, senderId = 'patient') {
    const id = stored.length + 1;
    const message = { messageId: id, createdAt: id * 1000, text, senderId };
    const whole = { ...message, messageType: 'user', customType: '', data: '' };
    stored.push(whole);
    return whole;
  }
  for (let id = 1; id <= count; id += 1) write(`${id}`);

  const channel = {
    isFrozen: () => false,
    getReadAt: () => 0,
    fetchMessages: jest.fn(async (limit: number, before = Number.POSITIVE_INFINITY) => {
      if (isDown) throw new Error('Connection is closed');
      return stored.filter(({ messageId }) => messageId < before).slice(-limit);
    }),
    sendText: async (text: string) => {
      await settle();
      if (refused.has(text.trim())) throw new Error('Command received no ack.');
      return write(text, 'practice');
    },
    markAsRead: jest.fn(async () => {}),
    reconnect: jest.fn(),
    close: jest.fn(async () => {}),
  };

  let thread: ChatMessage[] = [];
  const add = (messages: ChatMessage[]) => {
    thread = mergeMessages(thread, messages);
  };
  const options = { userId: 'practice', channelUrl: 'c' } as never;
  const chat = new QvChat(options, {
    onMessages: add,
    onMessageChange: () => {},
    onStateChange: () => {},
  });
  const open = async (_: unknown, given: ChannelEvents) => {
    events = given;
    return channel as unknown as ChatChannel;
  };
  add(await chat.begin(open));
  return {
    chat,
    channel,
    write,
    refused,
    add,
    setDown: (value: boolean) => {
      isDown = value;
    },
    receive: (text: string) => events.onMessage(write(text)),
    connection: (state: 'lost' | 'back' | 'failed') => events.onConnection(state),
    texts: () => thread.map(({ content }) => content),
  };
}

const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `${from + index}`);

const filled = (length: number, ...blanks: number[]) =>
  Array.from({ length }, (_, index) => (blanks.includes(index) ? ' ' : 'x')).join('');

test.each([
  [filled(0), []],
  [filled(4000), [4000]],
  [filled(4001), [4000, 1]],
  [filled(10_000, 3000, 6500), [3000, 3500, 3500]],
  [filled(10_000, 3000, 7500), [3000, 4000, 3000]],
  [filled(9000, 3999, 4000), [3999, 1, 4000, 1000]],
])('a long text is cut before its blanks and loses nothing (%#)', (text, lengths) => {
  const chunks = splitTextInChunks(text);
  expect(chunks.map(({ length }) => length)).toEqual(lengths);
  expect(chunks.join('')).toBe(text);
});

test('of a text that could only be sent in part, the rest is given back', async () => {
  const { chat, refused } = await openChat(0);
  const parts = ['a', 'b', 'c'].map((letter) => letter.repeat(3990));
  refused.add(parts[1] ?? '');
  const { messages, unsent, errors } = await chat.sendMessageInChunks(parts.join(' '));
  expect(messages.map(({ content }) => content.trim())).toEqual([parts[0], parts[2]]);
  expect(unsent.trim()).toBe(parts[1]);
  expect(errors).toHaveLength(1);
});

test('texts arrive in the order in which they were sent', async () => {
  const { chat, texts, add } = await openChat(0);
  const sent = ['first', 'second'].map((text) => chat.sendMessageInChunks(text));
  for (const { messages } of await Promise.all(sent)) add(messages);
  expect(texts()).toEqual(['first', 'second']);
});

test('older pages come until there are none', async () => {
  const { chat, add, texts } = await openChat(25);
  while (chat.hasMoreMessages()) add(await chat.fetchMoreMessages());
  expect(texts()).toEqual(numbers(1, 25));
});

test('what came while the connection was lost follows, though it is lost again meanwhile', async () => {
  const { connection, write, receive, setDown, texts } = await openChat(3);
  connection('lost');
  for (const text of numbers(4, 28)) write(text);
  setDown(true);
  connection('back');
  await settle();
  receive('29');
  connection('lost');
  write('30');
  setDown(false);
  connection('back');
  await settle();
  expect(texts()).toEqual(numbers(1, 30));
});

test('a connection given up is tried again by whoever needs it', async () => {
  const { chat, channel, connection, texts, add } = await openChat(0);
  connection('failed');
  const sending = chat.sendMessageInChunks('Hello');
  await settle();
  expect(channel.reconnect).toHaveBeenCalled();
  connection('back');
  add((await sending).messages);
  expect(texts()).toEqual(['Hello']);
});

test('only what somebody looks at is marked as read', async () => {
  const { chat, channel, receive } = await openChat(1);
  receive('unseen');
  expect(channel.markAsRead).not.toHaveBeenCalled();
  chat.setWatched(true);
  expect(channel.markAsRead).toHaveBeenCalledTimes(1);
  chat.setWatched(false);
  receive('unseen');
  expect(channel.markAsRead).toHaveBeenCalledTimes(1);
});

test('a mark that the service refuses is set again', async () => {
  const { chat, channel, receive } = await openChat(1);
  jest.useFakeTimers();
  chat.setWatched(true);
  channel.markAsRead.mockRejectedValueOnce(new Error('Too many requests'));
  receive('seen');
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(channel.markAsRead).toHaveBeenCalledTimes(3);
});

test('the end of a session lets a text out first, and nothing in any more', async () => {
  const { chat, channel, receive, texts } = await openChat(0);
  const sending = chat.sendMessageInChunks('Bye');
  const ending = chat.end();
  receive('too late');
  expect(channel.close).not.toHaveBeenCalled();
  await ending;
  expect((await sending).unsent).toBe('');
  expect(channel.close).toHaveBeenCalledTimes(1);
  expect(texts()).toEqual([]);
});
