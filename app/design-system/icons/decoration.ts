/** Keeps a glyph beside a text from being read out. */
export const decoration = { accessible: false, importantForAccessibility: 'no' } as const;
