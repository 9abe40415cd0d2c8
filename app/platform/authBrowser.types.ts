export type AuthResult = { type: 'success'; url: string } | { type: 'cancel' | 'dismiss' };

export type AuthBrowser = {
  isAvailable(): Promise<boolean>;
  /** Ends a session that is still open. */
  closeAuth(): void;
  /**
   * Opens a sign-in page and resolves with the redirect that ends it. Rejects
   * with "Unable to open url" or "Could not open URL" when it can't be shown.
   */
  openAuth(url: string, redirectUrl: string): Promise<AuthResult>;
  /**
   * The link that started the app, once. It can be the redirect: the system may have ended the app behind
   * the page.
   */
  takeFirstLink(): Promise<string | undefined>;
};
