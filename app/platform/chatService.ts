/*
 * Opens one chat conversation, on Sendbird or on a local back end, behind the same small channel
 * object. For Sendbird it loads the library, connects a client of its own and registers handlers,
 * which report to the caller through the events object. The returned methods share that client and
 * its channel, and each send also leaves its promise where the background handling can wait for
 * it. The caller has to close the conversation, which takes the handlers off and disconnects.
 */
import type { GroupChannelHandler } from '@sendbird/chat/groupChannel';
import type { BaseMessage, FileMessage, UserMessage } from '@sendbird/chat/message';
import { AppState } from 'react-native';

import type {
  ChannelEvents,
  ChannelOptions,
  OpenChannel,
  ServiceMessage,
} from './chatService.types';
import { openLocalChannel } from './localChat';
import { settings } from './settings';

const RESPONSE_TIMEOUT = 30_000;

/** The service's code is large: it is only read when a conversation opens. */
const loadService = () =>
  Promise.all([import('@sendbird/chat'), import('@sendbird/chat/groupChannel')]);

/**
 * A message without a sender gets an empty sender id, and the file key is left out altogether
 * unless the message is a file.
 */
const toServiceMessage = (message: BaseMessage): ServiceMessage => ({
  messageId: message.messageId,
  createdAt: message.createdAt,
  messageType: message.messageType,
  customType: message.customType ?? '',
  data: message.data ?? '',
  text: 'message' in message ? String(message.message ?? '') : '',
  senderId: 'sender' in message ? ((message as UserMessage).sender?.userId ?? '') : '',
  ...(message.isFileMessage() && { file: toFile(message) }),
});

const toFile = ({ url, type, name, thumbnails }: FileMessage) => ({ url, type, name, thumbnails });

interface Sending<Message> {
  onSucceeded: (handler: (message: Message) => void) => Sending<Message>;
  onFailed: (handler: (failure: Error) => void) => Sending<Message>;
}

/**
 * Turns the library's pair of handlers into one promise: it resolves with the sent message in the
 * app's own form, or rejects with the failure.
 */
const toPromise = (sending: Sending<BaseMessage>) =>
  new Promise<ServiceMessage>((resolve, reject) => {
    sending.onSucceeded((message) => resolve(toServiceMessage(message))).onFailed(reject);
  });

/** The service tells of all channels of the user. */
function handlersFor(
  channelUrl: string,
  { onMessage, onMessageChange, onChannelChange }: ChannelEvents,
): GroupChannelHandler {
  const isOurs = ({ url }: { url: string }) => url === channelUrl;
  const changed = (channel: { url: string }) => {
    if (isOurs(channel)) onChannelChange();
  };
  return {
    onMessageReceived: (channel, message) => {
      if (isOurs(channel)) onMessage(toServiceMessage(message));
    },
    onMessageUpdated: (channel, message) => {
      if (isOurs(channel)) onMessageChange(toServiceMessage(message));
    },
    onChannelFrozen: changed,
    onChannelUnfrozen: changed,
    onUserMarkedRead: changed,
  };
}

type Libraries = Awaited<ReturnType<typeof loadService>>;

function createClient([service, groups]: Libraries, options: ChannelOptions) {
  const client = service.default.init({
    appId: options.appId,
    customApiHost: options.apiHost || undefined,
    customWebSocketHost: options.wsHost || undefined,
    // One that is still being closed must not take this one with it.
    newInstance: true,
    localCacheEnabled: false,
    modules: [new groups.GroupChannelModule()],
    logLevel: service.LogLevel.WARN,
    options: new service.SendbirdChatOptions({ websocketResponseTimeout: RESPONSE_TIMEOUT }),
  });
  client.setSessionHandler(
    new service.SessionHandler({
      // Called when the session needs a new token; a failure to get one is passed on to the
      // library through its own reject.
      onSessionTokenRequired: (resolve, reject) =>
        void options.getAccessToken().then(resolve, reject),
    }),
  );
  return client;
}

type Client = ReturnType<typeof createClient>;

async function connect(
  client: Client,
  [service, groups]: Libraries,
  options: ChannelOptions,
  events: ChannelEvents,
) {
  const { channelUrl } = options;
  await client.connect(options.userId, await options.getAccessToken());
  const channel = await client.groupChannel.getChannel(channelUrl);
  // Registered before the refresh below, so that a message arriving during it is still told.
  client.groupChannel.addGroupChannelHandler(
    channelUrl,
    new groups.GroupChannelHandler(handlersFor(channelUrl, events)),
  );
  if (options.shouldRefresh) await channel.refresh();
  const onLost = () => events.onConnection('lost');
  client.addConnectionHandler(
    channelUrl,
    new service.ConnectionHandler({
      onConnectionLost: onLost,
      onReconnectStarted: onLost,
      onReconnectSucceeded: async () => {
        // The channel is brought up to date before the caller hears "back", so that what they then
        // read from it, such as the frozen state, isn't from before the loss. If the refresh
        // fails, "back" is told all the same.
        await channel.refresh().catch(() => undefined);
        events.onConnection('back');
      },
      onReconnectFailed: () => events.onConnection('failed'),
    }),
  );
  return channel;
}

/**
 * Offline while the app is in the background: messages then come as pushes, which the service sends to
 * nobody online. Who sends one and leaves at once means it to arrive, so that is waited for.
 */
function followApp(client: Client, [service]: Libraries, untilSent: () => Promise<unknown>) {
  const { CLOSED, OPEN } = service.ConnectionState;

  // Acts only on a client in the matching state: a closed one is reopened in the foreground, an
  // open one is closed in the background. The state "inactive" does neither, so a short
  // interruption keeps the connection.
  async function follow() {
    if (AppState.currentState === 'active' && client.connectionState === CLOSED) {
      client.setForegroundState();
    }
    if (AppState.currentState !== 'background') return;
    await untilSent();
    // The state is read again, since the user may have returned while the sending was waited for;
    // closing then would cut off a conversation in use.
    if (AppState.currentState === 'background' && client.connectionState === OPEN) {
      client.setBackgroundState();
    }
  }

  // Run once by hand: the app may have gone to the background while the client was connecting, and
  // that change came before the listener.
  void follow();
  return AppState.addEventListener('change', follow);
}

const openServiceChannel: OpenChannel = async (options, events) => {
  const { channelUrl, userId } = options;
  const libraries = await loadService();
  const client = createClient(libraries, options);
  const channel = await connect(client, libraries, options, events).catch((failure) => {
    // It may take minutes, and the next attempt has a client of its own.
    client.disconnect().catch(() => undefined);
    throw failure;
  });

  let unfinished: Promise<unknown> = Promise.resolve();
  function finishing(sending: Sending<BaseMessage>) {
    const sent = toPromise(sending);
    // Chains each send to the earlier ones: with one message under way and a second begun, this
    // settles when both have ended. It never rejects, so a failed send can't keep the client from
    // going offline.
    unfinished = Promise.allSettled([unfinished, sent]);
    return sent;
  }
  // Passed as a function, so that the latest promise is read when the app leaves, not the one of
  // this moment.
  const appState = followApp(client, libraries, () => unfinished);

  return {
    isFrozen: () => channel.isFrozen,
    getReadAt() {
      const others = Object.values(channel.getReadStatus() ?? {}).filter(
        ({ reader }) => reader.userId !== userId,
      );
      // The furthest that any other member has read: with others at 200 and 300 this is 300,
      // whatever the user's own time. The leading 0 covers a channel where nobody else is listed,
      // which would otherwise give minus infinity.
      return Math.max(0, ...others.map(({ readAt }) => readAt));
    },
    async fetchMessages(limit, before) {
      // Without a starting message this loads the newest ones; otherwise those before it, without
      // the message itself, so that pages don't overlap.
      const messages =
        before === undefined
          ? await channel.createPreviousMessageListQuery({ limit }).load()
          : await channel.getMessagesByMessageId(before, {
              prevResultSize: limit,
              nextResultSize: 0,
              isInclusive: false,
            });
      return messages.map(toServiceMessage);
    },
    sendText: (message) => finishing(channel.sendUserMessage({ message })),
    sendFile: (file, size) =>
      finishing(
        channel.sendFileMessage({
          file,
          // The server reads a text here.
          data: JSON.stringify({ skip_notification: 'false' }),
          thumbnailSizes: [{ maxWidth: size, maxHeight: size }],
        }),
      ),
    markAsRead: () => channel.markAsRead(),
    setTyping: (isTyping) =>
      void (isTyping ? channel.startTyping() : channel.endTyping()).catch(() => undefined),
    reconnect: () => void client.reconnect(),
    async close() {
      // The app's state is let go first, so that a return to the foreground can't reopen a client
      // that is being closed.
      appState.remove();
      client.groupChannel.removeGroupChannelHandler(channelUrl);
      client.removeConnectionHandler(channelUrl);
      await client.disconnect();
    },
  };
};

/** Builds without an account of the service meet the local back end. */
export const openChannel: OpenChannel = (options, events) =>
  !options.appId || options.apiHost.startsWith(settings.backendUrl)
    ? openLocalChannel(options, events)
    : openServiceChannel(options, events);
