/*
 * Opens one chat channel: it fetches the channel's state, then connects to a stream of events, and
 * resolves once that stream stands. From then on `take` merges events into the state and tells the
 * listener, while the returned methods send plain requests through `ask`. `follow` reconnects in
 * the background until `close` aborts it.
 */
import { fetch as fetchStream } from 'expo/fetch';

import type { OpenChannel, ServiceMessage } from './chatService.types';
import { randomHex } from './crypto';
import { encodeFiles } from './formFile';
import { httpFetch } from './http';
import { settings } from './settings';

const RETRY_AFTER = 1000;

interface ChannelState {
  isFrozen: boolean;
  readAt: number | null;
}

type LocalMessage = Omit<ServiceMessage, 'text' | 'file'> & {
  message: string;
  file?: { name: string; type: string; path: string; isPicture: boolean };
};

/** Frozen and read marks come as fields of the channel's state. */
type LocalEvent = Partial<ChannelState> & {
  channelUrl: string;
  message?: LocalMessage;
  /** The client that sent the message and knows it already. */
  from?: string;
};

/** The chat service of the local back end, which speaks plain HTTP. */
export const openLocalChannel: OpenChannel = async (
  { apiHost, getAccessToken, channelUrl },
  events,
) => {
  // The test environments have no hosts of their own.
  const host = apiHost || `${settings.backendUrl}/chat/es`;
  const address = `${host}/channels/${encodeURIComponent(channelUrl)}`;
  const client = randomHex(8);
  const closing = new AbortController();
  const accessToken = await getAccessToken();

  async function ask(method: string, path = '', body?: BodyInit, given?: Headers) {
    const headers = new Headers(given);
    headers.set('Session-Token', accessToken);
    const response = await httpFetch(address + path, { method, headers, body });
    const text = await response.text();
    if (!response.ok) throw new Error(`Refused with status ${response.status}`);
    // An empty answer gives undefined, since `JSON.parse` would throw on it.
    return text ? JSON.parse(text) : undefined;
  }

  const toMessage = ({ message, file, ...rest }: LocalMessage): ServiceMessage => {
    // Without a file this address is built but not used.
    const url = host + file?.path;
    const thumbnails = file?.isPicture ? [{ url, width: 200, height: 200 }] : [];
    return { ...rest, text: message, file: file && { ...file, url, thumbnails } };
  };

  let state: ChannelState = await ask('GET');

  function take({ channelUrl: url, message, from, isFrozen, readAt }: LocalEvent) {
    if (url !== channelUrl) return;
    // An event carries only what changed: `{ isFrozen: false }` unfreezes the channel and leaves
    // `readAt` alone, since `??` passes over null and undefined but not false.
    state = { isFrozen: isFrozen ?? state.isFrozen, readAt: readAt ?? state.readAt };
    // The sender already gets its message as the answer to its own request, so the event would
    // bring it a second time.
    if (message && from !== client) events.onMessage(toMessage(message));
    events.onChannelChange();
  }

  await follow({
    address: `${address}/events?token=${accessToken}`,
    signal: closing.signal,
    onEvent: (event) => take(JSON.parse(event)),
    async onConnection(connection) {
      // Marks may have changed while no events came, so the state is read anew before the listener
      // hears "back". If that fails, `follow` counts the try as failed.
      if (connection === 'back') state = await ask('GET');
      events.onConnection(connection);
    },
  });

  return {
    isFrozen: () => state.isFrozen,
    getReadAt: () => state.readAt ?? 0,
    async fetchMessages(limit, before) {
      // Compared with undefined so that a `before` of 0 is still sent: 20 and 0 give
      // "?limit=20&before=0".
      const query = `?limit=${limit}${before === undefined ? '' : `&before=${before}`}`;
      return (await ask('GET', `/messages${query}`)).map(toMessage);
    },
    sendText: async (message) =>
      toMessage(await ask('POST', `/messages?client=${client}`, JSON.stringify({ message }))),
    async sendFile({ uri, name, type }) {
      // On phones `encodeFiles` puts the form's content type with its boundary in here, and `ask`
      // copies it.
      const headers = new Headers();
      const file = { field: 'file', path: uri, type, fileName: name };
      const body = await encodeFiles([file], headers);
      return toMessage(await ask('POST', `/files?client=${client}`, body, headers));
    },
    markAsRead: () => ask('PUT', '/read'),
    // Nobody waits for this, so a failure is dropped rather than left as an unhandled rejection.
    setTyping: (isTyping) =>
      void ask('PUT', '/typing', JSON.stringify({ isTyping })).catch(() => undefined),
    // It tries without end.
    reconnect: () => undefined,
    // Ends the event stream and its retries; requests under way go on.
    close: async () => closing.abort(),
  };
};

interface Following {
  address: string;
  signal: AbortSignal;
  onEvent: (event: string) => void;
  onConnection: (state: 'lost' | 'back') => Promise<void>;
}

/** Reads the server's events until it is aborted; done as soon as the first connection stands. */
async function follow({ address, signal, onEvent, onConnection }: Following) {
  const connect = async () => {
    const { ok, status, body } = await fetchStream(address, { signal });
    if (!ok || !body) throw new Error(`The events can't be read: ${status}`);
    return body.getReader();
  };

  async function keepReading(first: Awaited<ReturnType<typeof connect>>) {
    let reader: typeof first | undefined = first;
    while (!signal.aborted) {
      try {
        if (reader) await readEvents(reader, onEvent);
      } catch {
        // The connection is gone, as after its regular end.
      }
      // Told once for each lost connection: after a failed try `reader` is undefined, so further
      // tries stay silent.
      if (reader && !signal.aborted) await onConnection('lost');
      await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
      // The channel may have been closed during the pause.
      if (signal.aborted) return;
      try {
        reader = await connect();
        await onConnection('back');
      } catch {
        reader = undefined;
      }
    }
  }

  // Only the first connection is awaited, so its failure rejects the opening; later ones are
  // retried.
  void keepReading(await connect());
}

async function readEvents(
  reader: { read: () => Promise<{ done: boolean; value?: Uint8Array }> },
  onEvent: (event: string) => void,
) {
  const decoder = new TextDecoder();
  let text = '';
  for (;;) {
    const { done, value } = await reader.read();
    if (done) return;
    // `stream` keeps the bytes of a character that is split between two chunks until the rest
    // arrives.
    text += decoder.decode(value, { stream: true });
    const events = text.split('\n\n');
    // The last piece has no blank line after it yet, so it waits for the next chunk. After "data:
    // 1\n\nda" the event "1" is told and "da" is kept; when a chunk ends with the blank line, the
    // rest is empty.
    text = events.pop() ?? '';
    for (const event of events) if (event.startsWith('data: ')) onEvent(event.slice(6));
  }
}
