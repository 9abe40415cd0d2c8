/** Nothing here is awaited, and nothing fails for the caller. */
export type AnalyticsService = {
  logEvent(name: string, params?: Record<string, unknown>): void;
  logScreenView(view: { screen_class: string; screen_name: string }): void;
  setUserId(id: string): void;
  setUserProperty(name: string, value: string | null): void;
};
