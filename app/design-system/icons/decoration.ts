/** Keeps a glyph beside a text from being read out. */
export const decoration = { importantForAccessibility: 'no' } as const;
