/*
 * Turns names for statuses, colour pairings and checkbox colours into strings that can be drawn.
 * The tables hold palette names, and the getters pick an entry and resolve it through the colour
 * helpers, so the colour values themselves stay in the palette. A key missing from a table falls
 * back to a default entry instead of throwing.
 */
import { getColor, getColorWithOpacity } from './colors';
import type { ColorName } from './palette';

export type StatusVariant = 'info' | 'success' | 'warning' | 'danger';
export type ColorPairing = 'gray' | 'blue' | 'turquoise' | 'purple' | 'red' | 'yellow';
export type ColorEmphasis = 'high' | 'low';

type Pair = { backgroundColor: ColorName; color: ColorName };
type Emphases = Record<ColorEmphasis, Pair>;

const pair = (backgroundColor: ColorName, color: ColorName): Pair => ({ backgroundColor, color });

/**
 * Low emphasis keeps gray900 text on every light background, unlike `colorPairings`, where the
 * text takes a shade of the same hue. Yellow is the one high background with dark text.
 */
const colorVariant: Record<StatusVariant, Emphases> = {
  info: { high: pair('blue', 'white'), low: pair('blueLight', 'gray900') },
  success: { high: pair('turquoiseDark', 'white'), low: pair('turquoiseLight', 'gray900') },
  warning: { high: pair('yellow', 'gray900'), low: pair('yellowLight', 'gray900') },
  danger: { high: pair('redDark', 'white'), low: pair('redLight', 'gray900') },
};

const borderColorVariant: Record<StatusVariant, { borderColor: ColorName }> = {
  info: { borderColor: 'blueDark' },
  success: { borderColor: 'turquoiseDark' },
  warning: { borderColor: 'yellowDark' },
  danger: { borderColor: 'redDark' },
};

/**
 * Exported with palette names, so a reader of the table has to resolve them;
 * `getColorPairingStyle` does that.
 */
export const colorPairings: Record<ColorPairing, Emphases> = {
  gray: { high: pair('gray600', 'white'), low: pair('gray200', 'gray600') },
  blue: { high: pair('blue', 'white'), low: pair('blueLight', 'blueDark') },
  turquoise: { high: pair('turquoise', 'white'), low: pair('turquoiseLight', 'turquoiseDark') },
  purple: { high: pair('purple', 'white'), low: pair('purpleLight', 'purple') },
  red: { high: pair('red', 'white'), low: pair('redLight', 'redDark') },
  yellow: { high: pair('yellow', 'gray900'), low: pair('yellowLight', 'yellowDark') },
};

/**
 * An unknown emphasis is treated as high. Both names are resolved here, so callers get a style
 * ready for use: gray900 text comes out as '#1b2734'.
 */
function resolve(emphases: Emphases, emphasis: ColorEmphasis) {
  const { backgroundColor, color } = emphases[emphasis] ?? emphases.high;
  return { backgroundColor: getColor(backgroundColor), color: getColor(color) };
}

export function getVariantColor(variant: StatusVariant, emphasis: ColorEmphasis = 'high') {
  return resolve(colorVariant[variant] ?? colorVariant.info, emphasis);
}

/**
 * `opacity` takes effect only strictly between 0 and 1; left out, or given as 0 or 50, it leaves
 * the border colour unchanged.
 */
export function getVariantBorderColor(variant: StatusVariant, opacity?: number) {
  const { borderColor } = borderColorVariant[variant] ?? borderColorVariant.info;
  return { borderColor: getColorWithOpacity(borderColor, opacity) };
}

export function getColorPairingStyle(pairing: ColorPairing, emphasis: ColorEmphasis = 'high') {
  return resolve(colorPairings[pairing] ?? colorPairings.gray, emphasis);
}

export const VARIANT_BLUE = 'blue';
const VARIANT_TURQUOISE = 'turquoise';
const VARIANT_RED = 'red';
export type CheckboxColor = typeof VARIANT_BLUE | typeof VARIANT_TURQUOISE | typeof VARIANT_RED;

const checkboxColors: Record<CheckboxColor, ColorName> = {
  [VARIANT_BLUE]: 'blue',
  [VARIANT_TURQUOISE]: 'turquoise',
  [VARIANT_RED]: 'red',
};

/**
 * Returns one colour string, not a style object as `getColorPairingStyle` does; `QvCheckbox` uses
 * it as the fill of a ticked box.
 */
export function getColorCheckboxFieldPairingStyle(color: CheckboxColor): string {
  return getColor(checkboxColors[color] ?? 'blue');
}
