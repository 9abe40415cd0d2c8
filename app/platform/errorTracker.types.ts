export type Metadata = Record<string, unknown>;

export type ErrorTrackerOptions = {
  /** Without a key the tracker stays off. */
  apiKey: string;
  codeBundleId?: string;
  metadata: Record<string, Metadata>;
  /** Whether the error is to be sent. */
  onError: (event: { unhandled: boolean; originalError: unknown }) => boolean;
  /** What a report may say of an error that nobody caught. */
  describe: (thrown: unknown) => string;
};

export type ErrorTracker = {
  /** Answers whether the tracker runs. */
  start(options: ErrorTrackerOptions): boolean;
  setUser(id: string): void;
  addMetadata(section: string, values: Metadata): void;
  clearMetadata(section: string): void;
  leaveBreadcrumb(text: string, metadata: Metadata): void;
  notify(error: Error, metadata: Record<string, Metadata>): void;
};
