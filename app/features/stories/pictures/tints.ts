/** The drawings' own colours, beside those of the kit. */
export const tints = {
  deepGreen: '#004A40',
  green: '#0B7A6B',
  mint: '#7FDCCB',
  peach: '#F6C6A5',
  coral: '#F2856D',
  fair: '#F9D2B4',
  tan: '#DDA27A',
  brown: '#9A6244',
  dark: '#6B4230',
} as const;
