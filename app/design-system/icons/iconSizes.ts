/**
 * Maps the named icon sizes to px and holds the smallest side of a touch area.
 */
const iconSizes = {
  xxs: 12,
  xs: 16,
  sm: 20,
  md: 24,
  lg: 28,
  xl: 32,
  '2xl': 36,
  '3xl': 40,
  '4xl': 44,
  '5xl': 48,
} as const;

export type IconSize = keyof typeof iconSizes;

export const MIN_TOUCH_SIZE = 44;

/**
 * A name outside the table gives 20, as 'sm' does.
 */
export function getIconPx(size: IconSize): number {
  return iconSizes[size] ?? iconSizes.sm;
}
