/** A message as the chat service holds it. */
export interface ServiceMessage {
  messageId: number;
  /** In ms. */
  createdAt: number;
  messageType: string;
  /** Empty texts stand for what a message lacks. */
  customType: string;
  text: string;
  /** JSON that the platform adds to its own messages. */
  data: string;
  senderId: string;
  file?: { url: string; type: string; name: string; thumbnails: Thumbnail[] };
}

export interface Thumbnail {
  url: string;
  width: number;
  height: number;
}

export interface ChatFile {
  uri: string;
  name: string;
  type: string;
}

export interface ChannelOptions {
  appId: string;
  /** Empty texts stand for the service's own hosts. */
  apiHost: string;
  wsHost: string;
  userId: string;
  /** A new one each time: a conversation may stay open for longer than its token lasts. */
  getAccessToken: () => Promise<string>;
  channelUrl: string;
  /** Ask the server for the channel's state once it is loaded. */
  shouldRefresh: boolean;
}

export interface ChannelEvents {
  onMessage: (message: ServiceMessage) => void;
  onMessageChange: (message: ServiceMessage) => void;
  /** Somebody has read, or the channel was frozen or freed. */
  onChannelChange: () => void;
  /** Once `failed`, only `reconnect` tries again. */
  onConnection: (state: 'lost' | 'back' | 'failed') => void;
}

/** One conversation, connected. */
export interface ChatChannel {
  isFrozen: () => boolean;
  /** Up to when anybody else has read, in ms. */
  getReadAt: () => number;
  /** The messages before one, or the newest; the oldest first. */
  fetchMessages: (limit: number, before?: number) => Promise<ServiceMessage[]>;
  sendText: (text: string) => Promise<ServiceMessage>;
  /** A picture gets a thumbnail of at most this size. */
  sendFile: (file: ChatFile, thumbnailSize: number) => Promise<ServiceMessage>;
  markAsRead: () => Promise<unknown>;
  setTyping: (isTyping: boolean) => void;
  reconnect: () => void;
  close: () => Promise<unknown>;
}

export type OpenChannel = (options: ChannelOptions, events: ChannelEvents) => Promise<ChatChannel>;
