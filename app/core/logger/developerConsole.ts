const ignore = () => undefined;

/**
 * Messages may name patients, and a shipped app's log can be read by whoever connects the phone to a
 * computer: only a developer's build writes there.
 */
export const developerConsole: Pick<Console, 'error' | 'log'> = __DEV__
  ? console
  : { error: ignore, log: ignore };
