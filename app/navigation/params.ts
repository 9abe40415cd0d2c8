/** Of a screen that is opened without any. */
export type NoParams = Record<string, never>;

/** Of a navigator: the screen to show inside it. */
export interface Nested {
  screen?: string;
  params?: object;
}
