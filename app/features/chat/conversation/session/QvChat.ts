import { messageForReport } from '@/core/logger';
import type {
  ChannelEvents,
  ChannelOptions,
  ChatChannel,
  ChatFile,
  OpenChannel,
  ServiceMessage,
} from '@/platform/chatService.types';

import { findArrived, isOwnFile, isOwnText, recognise } from './arrivals';
import { type ChatMessage, THUMBNAIL_SIZE, toChatMessage } from './chatMessage';

const PAGE_SIZE = 10;
const LONGEST_WAIT = 5000;
const BETWEEN_TRIES = 2000;
const BETWEEN_TYPING_SIGNALS = 1000;

export interface ChatState {
  /** False while the channel is frozen. */
  canSendMessages: boolean;
  /** Up to when the patient has read, in ms. */
  readAt: number;
  /** How often the connection has come back: each time something may have changed unheard. */
  reconnections: number;
}

export interface ChatListener {
  /** New ones, and those missed while the connection was lost. */
  onMessages: (messages: ChatMessage[]) => void;
  onMessageChange: (message: ChatMessage) => void;
  onStateChange: (state: ChatState) => void;
}

export interface Delivery<Sent> {
  /** Up to when the conversation was known before an earlier try, in ms. */
  since?: number;
  /** Before the first try: if that has no answer, the next one needs it as `since`. */
  noteSince: (since: number) => void;
  /** Recognises it among the messages. */
  isIt: (message: ChatMessage) => boolean;
  send: () => Promise<Sent>;
}

const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

/** The live session of one conversation: it is opened once, and not again after its end. */
export class QvChat {
  private channel?: ChatChannel;
  private isOver = false;
  private connection: 'open' | 'lost' | 'failed' = 'open';
  private reconnections = 0;
  private waiting: (() => void)[] = [];
  private oldestId?: number;
  private newestAt = 0;
  /** What came after it may have been missed. */
  private completeUntil?: number;
  private hasOlder = true;
  private isWatched = false;
  private hasUnread = false;
  private unfinished: Promise<unknown> = Promise.resolve();
  private readonly typingSignals = new Map<boolean, number>();

  constructor(
    private readonly options: ChannelOptions,
    private readonly listener: ChatListener,
  ) {}

  /** Gives the newest messages once the session stands. */
  async begin(openChannel: OpenChannel): Promise<ChatMessage[]> {
    try {
      this.channel = await openChannel(this.options, this.events);
      if (this.isOver) throw new Error('The session has ended');
      const messages = await this.fetchPage();
      this.tellState();
      return messages;
    } catch (failure) {
      await this.end().catch(() => undefined);
      throw new Error(`Chat: Error creating session: ${messageForReport(failure)}`, {
        cause: failure,
      });
    }
  }

  hasMoreMessages = () => this.hasOlder;

  /** The page before the oldest message, oldest first. */
  async fetchMoreMessages(): Promise<ChatMessage[]> {
    await this.untilConnected();
    try {
      return await this.fetchPage(this.oldestId);
    } catch (failure) {
      throw new Error(`Chat: Error fetching messages: ${messageForReport(failure)}`, {
        cause: failure,
      });
    }
  }

  /** Has something arrive once, however often it is tried and whatever becomes of the answers. */
  async sendOnce<Sent>({ since, noteSince, isIt, send }: Delivery<Sent>) {
    await this.untilConnected();
    const look = async (from: number) => findArrived(await this.fetchNewer(from), from, isIt);
    const earlier = since === undefined ? undefined : await look(since);
    if (earlier) return earlier;
    const from = since ?? (await this.getNewestTime());
    noteSince(from);
    try {
      return await send();
    } catch (failure) {
      const arrived = await look(from).catch(() => undefined);
      if (arrived) return arrived;
      throw failure;
    }
  }

  sendText = (text: string, noteSince: (since: number) => void): Promise<ChatMessage> =>
    this.sendOnce({
      noteSince,
      isIt: isOwnText(text),
      send: async () => recognise(this.take(await this.getChannel().sendText(text))),
    });

  sendFile(given: ChatFile, attempt: Pick<Delivery<unknown>, 'since' | 'noteSince'>) {
    const file = sanitizeFilename(given);
    return this.sendOnce({
      ...attempt,
      isIt: isOwnFile(file.name),
      send: async () =>
        recognise(this.take(await this.getChannel().sendFile(file, THUMBNAIL_SIZE))),
    });
  }

  /** The messages since a time, however many they are, with some from before it; the oldest first. */
  async fetchNewer(time: number): Promise<ChatMessage[]> {
    await this.untilConnected();
    let found: ServiceMessage[] = [];
    for (;;) {
      const page = await this.getChannel().fetchMessages(PAGE_SIZE, found[0]?.messageId);
      found = [...page, ...found];
      if (page.length < PAGE_SIZE || (page[0]?.createdAt ?? 0) <= time) break;
    }
    return found.map((message) => this.take(message));
  }

  /** The patient's app learns of it at most once a second. */
  setTyping(isTyping: boolean) {
    const last = this.typingSignals.get(isTyping) ?? Number.NEGATIVE_INFINITY;
    if (!this.channel || Date.now() - last <= BETWEEN_TYPING_SIGNALS) return;
    this.typingSignals.set(isTyping, Date.now());
    this.channel.setTyping(isTyping);
  }

  /** What arrives while nobody looks stays unread. */
  setWatched(isWatched: boolean) {
    this.isWatched = isWatched;
    if (this.hasUnread) void this.markAsRead();
  }

  /** The end of the session waits for it. */
  stayFor<Result>(work: Promise<Result>): Promise<Result> {
    this.unfinished = Promise.allSettled([this.unfinished, work]);
    return work;
  }

  async end() {
    this.isOver = true;
    await this.unfinished;
    const { channel } = this;
    this.channel = undefined;
    await channel?.close();
  }

  private readonly events: ChannelEvents = {
    onMessage: (message) => {
      if (this.isOver) return;
      this.listener.onMessages([this.take(message)]);
      void this.markAsRead();
    },
    onMessageChange: (message) => {
      if (!this.isOver) this.listener.onMessageChange(this.toChatMessage(message));
    },
    onChannelChange: () => this.tellState(),
    onConnection: (state) => {
      this.connection = state === 'back' ? 'open' : state;
      this.completeUntil ??= this.newestAt;
      if (state === 'failed') void this.tryAgainLater();
      if (state !== 'back') return;
      this.reconnections += 1;
      for (const proceed of this.waiting.splice(0)) proceed();
      this.tellState();
      void this.fetchMissed(this.completeUntil);
    },
  };

  private toChatMessage = (message: ServiceMessage) => toChatMessage(message, this.options.userId);

  /** Notes how far the conversation is known. */
  private take(message: ServiceMessage): ChatMessage {
    this.newestAt = Math.max(this.newestAt, message.createdAt);
    return this.toChatMessage(message);
  }

  private getChannel(): ChatChannel {
    if (!this.channel) throw new Error('The session is not open');
    return this.channel;
  }

  private tellState() {
    if (!this.channel || this.isOver) return;
    const { isFrozen, getReadAt } = this.channel;
    this.listener.onStateChange({
      canSendMessages: !isFrozen(),
      readAt: getReadAt(),
      reconnections: this.reconnections,
    });
  }

  private async fetchPage(before?: number): Promise<ChatMessage[]> {
    const page = await this.getChannel().fetchMessages(PAGE_SIZE, before);
    this.hasOlder = page.length >= PAGE_SIZE;
    this.oldestId = page[0]?.messageId ?? this.oldestId;
    if (page.length) void this.markAsRead();
    return page.map((message) => this.take(message));
  }

  private async fetchMissed(completeUntil: number) {
    let missed: ChatMessage[] | undefined;
    while (!missed && !this.isOver && this.connection === 'open') {
      try {
        missed = await this.fetchNewer(completeUntil);
      } catch {
        await pause(BETWEEN_TRIES);
      }
    }
    if (this.isOver || !missed) return;
    if (this.connection === 'open') this.completeUntil = undefined;
    this.listener.onMessages(missed);
    void this.markAsRead();
  }

  /** Up to when the conversation is known. After a lost connection others may have written unheard. */
  private async getNewestTime() {
    if (this.completeUntil === undefined) return this.newestAt;
    return (await this.getChannel().fetchMessages(1)).at(-1)?.createdAt ?? 0;
  }

  private async markAsRead() {
    this.hasUnread = !this.isWatched;
    if (!this.isWatched || this.isOver) return;
    try {
      await this.channel?.markAsRead();
    } catch {
      // Marks may follow each other too fast. Once a lost connection is back, all is marked anyway.
      this.hasUnread = true;
      await pause(BETWEEN_TRIES);
      if (this.hasUnread && this.connection === 'open') void this.markAsRead();
    }
  }

  /** For a lost connection, but never so long that an action seems forgotten. */
  private async untilConnected() {
    if (this.connection === 'open') return;
    if (this.connection === 'failed') this.channel?.reconnect();
    await Promise.race([
      new Promise<void>((proceed) => this.waiting.push(proceed)),
      pause(LONGEST_WAIT),
    ]);
  }

  private async tryAgainLater() {
    await pause(LONGEST_WAIT);
    if (this.connection === 'failed') this.channel?.reconnect();
  }
}

/** Some servers refuse the blanks that a Mac puts into the names of its screenshots. */
const sanitizeFilename = (file: ChatFile): ChatFile => ({
  ...file,
  name: file.name.replaceAll('\u00a0', ' '),
});
