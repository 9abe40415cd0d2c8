import { qvIconography } from './glyphs/qvIconography';

/** The font's code points as decimal texts, for tools that take them so. */
export const QV_ICONOGRAPHY_CODEPOINTS = Object.fromEntries(
  Object.entries(qvIconography).map(([name, codePoint]) => [name, String(codePoint)]),
);
