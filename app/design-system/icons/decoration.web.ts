/** Keeps a glyph beside a text from being read out. */
export const decoration = { 'aria-hidden': true } as const;
