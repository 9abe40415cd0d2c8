/*
 * Runs real sessions against a channel kept in memory, from cutting long texts to reconnecting,
 * marking as read and ending. `openChat` plays the service: it stores messages, hands the session
 * its channel and keeps the session's event callbacks so that a test can fire them. What the
 * session reports is merged into one thread, so tests can compare what the service holds with what
 * a user would see. Message ids run on across tests because recognised ids are remembered for the
 * whole module, and a reused id would hide a message.
 */
import type { ChannelEvents, ChatChannel, ServiceMessage } from '@/platform/chatService.types';

import type { Writing } from '../../unsent';
import { sendText } from '../composer/sendText';
import type { ChatMessage } from './chatMessage';
import { QvChat } from './QvChat';
import { splitTextInChunks } from './splitTextInChunks';
import { mergeMessages } from './thread';

/**
 * A timer fires after the pending promise callbacks have run, so work that waits on nothing else
 * is done by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/** The service numbers the messages of all channels together. */
let lastId = 0;

/** A channel with a session on it, and all that the session has told. */
async function openChat(count: number) {
  const stored: ServiceMessage[] = [];
  // A refused text fails before it is stored; an unanswered one is stored first and then fails.
  // The sender sees the same error in both cases.
  const refused = new Set<string>();
  const unanswered = new Set<string>();
  let events = {} as ChannelEvents;
  let isDown = false;

  function write(text: string, senderId = 'patient') {
    lastId += 1;
    // The first message is at 1000 and the next at 2000. Times strictly increase, so "later than
    // `since`" is unambiguous.
    const createdAt = (stored.length + 1) * 1000;
    const message = { messageId: lastId, createdAt, text, senderId };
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
      // Gives the page just before an id, oldest first, as the session expects when it takes the
      // first entry as its oldest.
      return stored.filter(({ messageId }) => messageId < before).slice(-limit);
    }),
    sendText: async (text: string) => {
      // Storing is put off to a later task, so a test can act while a text is still under way.
      await settle();
      if (refused.has(text.trim())) throw new Error('Command received no ack.');
      const message = write(text, 'practice');
      if (unanswered.has(text)) throw new Error('Command received no ack.');
      return message;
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
  /** Gives what is left of the text. */
  async function send(text: string, tried?: Writing['tried']) {
    let left: Writing = { text, tried };
    const note = (next: Writing, messages: ChatMessage[]) => {
      left = next;
      add(messages);
    };
    // The failure is swallowed because the tests judge a failed sending by the text that is left.
    await sendText(chat, left, note).catch(() => undefined);
    return left;
  }
  return {
    chat,
    channel,
    write,
    refused,
    unanswered,
    send,
    add,
    setDown: (value: boolean) => {
      isDown = value;
    },
    // Stores the message even when the session ignores the event, unlike `write`, which stores it
    // and tells the session nothing.
    receive: (text: string, senderId?: string) => events.onMessage(write(text, senderId)),
    connection: (state: 'lost' | 'back' | 'failed') => events.onConnection(state),
    stored: () => stored.map(({ text }) => text),
    texts: () => thread.map(({ content }) => content),
  };
}

const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `${from + index}`);

const filled = (length: number, ...blanks: number[]) =>
  Array.from({ length }, (_, index) => (blanks.includes(index) ? ' ' : 'x')).join('');

// With blanks at 3000 and 7500 the second piece finds no blank within 4000 characters and is cut
// hard at 7000. With blanks at 3999 and 4000 the second piece is a single blank, as a cut falls
// before the next one.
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

test('of a text that could only be sent in part, the rest is left, and no piece overtakes another', async () => {
  const { send, refused, stored } = await openChat(0);
  // Two such parts don't fit into 4000 characters, so each becomes a piece of its own, the later
  // ones with a leading blank.
  const parts = ['a', 'b', 'c'].map((letter) => letter.repeat(3990));
  refused.add(parts[1] ?? '');
  const left = await send(parts.join(' '));
  expect(stored()).toEqual([parts[0]]);
  expect(left.text).toBe(` ${parts[1]} ${parts[2]}`);
});

test('a text arrives once though its answer is lost, and one that was there before is not it', async () => {
  const { send, unanswered, refused, receive, stored, texts } = await openChat(0);
  receive('ok', 'practice');
  refused.add('ok');
  expect((await send('ok')).text).toBe('ok');
  refused.clear();
  unanswered.add('ok');
  // The first copy is stored at 2000 and found by looking past 1000. That moves the known end to
  // 2000, so the second search finds the copy at 3000 instead.
  for (const _ of [1, 2]) expect((await send('ok')).text).toBe('');
  expect(stored()).toEqual(['ok', 'ok', 'ok']);
  expect(texts()).toEqual(['ok', 'ok', 'ok']);
});

test.each([
  ['ok', []],
  ['ok\nSee you', ['See you']],
  ['okay', ['okay']],
])('of a text that has arrived late, "%s" sends no word twice', async (text, sent) => {
  const { send, write, stored } = await openChat(1);
  write('ok', 'practice');
  // The stored "ok" is at 2000, after `since`, and so counts as the earlier try. "okay" goes out
  // whole because its remainder "ay" starts without a blank, which makes it a changed text.
  await send(text, { text: 'ok', since: 1000 });
  expect(stored()).toEqual(['1', 'ok', ...sent]);
});

test('older pages come until there are none', async () => {
  const { chat, add, texts } = await openChat(25);
  // The session starts with 16 to 25, then gets 6 to 15 and 1 to 5. The last page is shorter than
  // ten, which ends the loop.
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
  // This moves the newest known time to 29000, yet the gap must still be fetched from 3000, where
  // the connection was first lost.
  receive('29');
  connection('lost');
  write('30');
  setDown(false);
  connection('back');
  await settle();
  expect(texts()).toEqual(numbers(1, 30));
});

test('a connection given up is tried again by whoever needs it', async () => {
  const { send, channel, connection, texts } = await openChat(0);
  connection('failed');
  const sending = send('Hello');
  await settle();
  // The session's own retry waits five seconds, so a call this early comes from the sending.
  expect(channel.reconnect).toHaveBeenCalled();
  connection('back');
  await sending;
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
  // One call for starting to watch, one that is refused, and one more after the two-second pause.
  expect(channel.markAsRead).toHaveBeenCalledTimes(3);
});

test('the end of a session lets a text out first, and nothing in any more', async () => {
  const { chat, send, channel, receive, stored } = await openChat(0);
  const sending = chat.stayFor(send('Bye'));
  const ending = chat.end();
  // Reaches the service's store but not the listener, and lands before "Bye", which is still
  // waiting for its task.
  receive('too late');
  expect(channel.close).not.toHaveBeenCalled();
  await ending;
  expect((await sending).text).toBe('');
  expect(channel.close).toHaveBeenCalledTimes(1);
  expect(stored()).toEqual(['too late', 'Bye']);
});
