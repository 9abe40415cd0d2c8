/** The sizes of QvIcon are others: see the kit. */
export const iconSizes = {
  xs: { size: 12, layered: 16 },
  '2xs': { size: 18, layered: 20 },
  sm: { size: 14, layered: 32 },
  md: { size: 16, layered: 32 },
  lg: { size: 18, layered: 32 },
  xl: { size: 20, layered: 32 },
  '2xl': { size: 24, layered: 56 },
  '3xl': { size: 48, layered: 80 },
} as const;
