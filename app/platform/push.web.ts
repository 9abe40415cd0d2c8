/*
 * Gets push messages in a browser through one event stream that all listeners share. The first
 * subscription opens it with this browser's token, and each message goes to one of two sets of
 * listeners. When both sets are empty, the stream closes, and a later subscription opens a new
 * one.
 */
import { randomHex } from './crypto';
import type { PushMessage, PushService } from './push.types';
import { settings } from './settings';

type Listener = (message: PushMessage) => void;

const TOKEN_KEY = 'pushToken';
const openedListeners = new Set<Listener>();
const foregroundListeners = new Set<Listener>();
let stream: EventSource | undefined;

function getToken(): string {
  const stored = localStorage.getItem(TOKEN_KEY);
  if (stored) return stored;
  const token = randomHex(16);
  // Stored, so that a reload keeps the same token.
  localStorage.setItem(TOKEN_KEY, token);
  return token;
}

/** The local back end streams its messages and tells which ones count as opened. */
function subscribe(listeners: Set<Listener>, listener: Listener): () => void {
  listeners.add(listener);
  if (!stream) {
    stream = new EventSource(`${settings.backendUrl}/push?token=${getToken()}`);
    stream.onmessage = (event) => {
      const { data, opened } = JSON.parse(event.data);
      for (const tell of opened ? openedListeners : foregroundListeners) tell({ data });
    };
  }
  return () => {
    listeners.delete(listener);
    // Both sets count: with one listener in each, ending one leaves 0 + 1 = 1, and the stream
    // stays open.
    if (openedListeners.size + foregroundListeners.size > 0) return;
    stream?.close();
    // Without this, the next subscription would take the closed stream for a running one.
    stream = undefined;
  };
}

export const push: PushService = {
  async requestPermission() {},
  hasPermission: async () => true,
  getToken: async () => getToken(),
  // Only an open page gets messages here.
  async endRegistration() {},
  async dismissShown() {},
  getInitialMessage: async () => null,
  onOpened: (listener) => subscribe(openedListeners, listener),
  onForegroundMessage: (listener) => subscribe(foregroundListeners, listener),
  onTokenChange: () => () => undefined,
};
