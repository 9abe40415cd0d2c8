/*
 * Resolves palette names and `#` strings to a colour that can be drawn, with gray900 for anything
 * else. Opacity is applied after that lookup, so it works on the fallback too.
 */
import { isDevEnvironment } from './environment';
import { type ColorName, type ColorValue, palette } from './palette';

const DEFAULT_VALUE = palette.gray900;

function isColor(value: unknown): value is string {
  return typeof value === 'string' && value.startsWith('#');
}

export function getColor(value: ColorValue | null | undefined): string {
  // `in` would also find inherited names such as `toString` and hand back a function.
  if (typeof value === 'string' && Object.hasOwn(palette, value)) {
    return palette[value as ColorName];
  }
  if (isColor(value)) return value;
  if (isDevEnvironment) console.error(`Unknown colour: ${String(value)}`);
  return DEFAULT_VALUE;
}

/** Percentages such as 50 are no opacity: only values between 0 and 1 change the colour. */
export function getColorWithOpacity(value: ColorValue | undefined, opacity?: number): string {
  const color = getColor(value);
  // The negated form also turns NaN away.
  if (opacity === undefined || !(opacity > 0 && opacity < 1)) return color;
  const channels = rgbOf(color);
  return channels ? `rgba(${channels.join(', ')}, ${opacity})` : color;
}

/**
 * Null means there are no channels to mix, as for `transparent`. Short forms are doubled first:
 * '#1af' becomes '11aaff', then 17, 170, 255.
 */
function rgbOf(color: string): number[] | null {
  const digits = color.slice(1);
  if (!/^([\da-f]{3}|[\da-f]{6})$/i.test(digits)) return null;
  const pairs = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  return [0, 2, 4].map((start) => Number.parseInt(pairs.slice(start, start + 2), 16));
}
