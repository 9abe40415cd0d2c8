export type MonitoringOptions = {
  clientToken: string;
  environment: string;
  applicationId: string;
  trackInteractions: boolean;
  trackErrors: boolean;
  trackingConsent: boolean;
  site: string;
  nativeCrashReportEnabled: boolean;
  /** In percent. */
  sessionSamplingRate: number;
};

export type Monitoring = {
  initialise(options: MonitoringOptions): Promise<void>;
  /** Views that begin before the start, or without one, aren't counted. */
  startView(key: string, name: string, attributes?: object, time?: number): void;
  stopView(key: string, attributes?: object, time?: number): void;
};
