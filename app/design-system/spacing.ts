export const BASE_PIXEL = 4;

/** From the narrowest to the widest: the search for the current one relies on the order. */
export const breakPoints = {
  xs: { screenWidth: 0, columns: 4 },
  sm: { screenWidth: 411, columns: 4 },
  md: { screenWidth: 568, columns: 6 },
  lg: { screenWidth: 768, columns: 8 },
  xl: { screenWidth: 1024, columns: 10 },
  xxl: { screenWidth: 1280, columns: 12 },
} as const;

export type BreakPoint = keyof typeof breakPoints;

export const layout = Object.fromEntries(
  Object.entries(breakPoints).map(([name, { screenWidth }]) => [name, screenWidth]),
) as Record<BreakPoint, number>;
