/** Any of these may throw or reject. */
export type RemoteConfigService = {
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  /** Answers whether new values came into use. */
  fetchAndActivate(): Promise<boolean>;
  /** Empty when the service has no value for the key. */
  getText(key: string): string;
};

export type RemoteConfigOptions = {
  /** Whether this build carries the Firebase configuration files. */
  hasFirebase: boolean;
  /** Where the local back end keeps the values. */
  getAddress: () => string;
};
