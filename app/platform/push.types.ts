export type PushMessage = { data?: Record<string, unknown> };

export type PushService = {
  /** Asks the user where the system wants that. */
  requestPermission(): Promise<void>;
  hasPermission(): Promise<boolean>;
  /** This installation's token. */
  getToken(): Promise<string>;
  /** Ends the messages on the device itself and takes away those it still shows. */
  endRegistration(): Promise<void>;
  /** Takes away the messages that the device still shows. */
  dismissShown(): Promise<void>;
  /** The message whose opening launched the app; given once. */
  getInitialMessage(): Promise<PushMessage | null>;
  /** Messages that the user opened while the app ran; like the next two, returns its end. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  onForegroundMessage(listener: (message: PushMessage) => void): () => void;
  onTokenChange(listener: (token: string) => void): () => void;
};
