/*
 * Turns short class names into React Native styles. `apply` sends each name through `styleOf`,
 * takes style objects as they are and merges the results from left to right. Lengths go through
 * `size`, which multiplies by the module-wide `base` at the time of the call, so styles composed
 * before `extend` keep the old length.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { getColor } from './colors';
import { type ColorName, palette } from './palette';
import { BASE_PIXEL, layout } from './spacing';

export const customStyles = {
  colors: palette as Record<string, string>,
  sizing: { base: BASE_PIXEL },
  layout,
  fonts: {
    title: 'Roboto',
    titleBold: 'Roboto-Bold',
    titleMedium: 'Roboto-Medium',
    body: 'WorkSans-Regular',
    bodyBold: 'WorkSans-SemiBold',
  },
};

/**
 * Looked up before a name is split into word and number, so "top0" is found here as a whole.
 */
const fixed = {
  row: { flexDirection: 'row' },
  wrap: { flexWrap: 'wrap' },
  flex: { flex: 1 },
  itemsCenter: { alignItems: 'center' },
  justifyCenter: { justifyContent: 'center' },
  justifyStart: { justifyContent: 'flex-start' },
  justifyBetween: { justifyContent: 'space-between' },
  absolute: { position: 'absolute' },
  top0: { top: 0 },
  bottom0: { bottom: 0 },
  left0: { left: 0 },
  right0: { right: 0 },
  uppercase: { textTransform: 'uppercase' },
} as const satisfies Record<string, TextStyle>;

/**
 * The number after these prefixes counts base lengths, for type as well: with a base of 4, "font4"
 * is a `fontSize` of 16.
 */
const measures = {
  p: 'padding',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  pt: 'paddingTop',
  pr: 'paddingRight',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  m: 'margin',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  mt: 'marginTop',
  mr: 'marginRight',
  mb: 'marginBottom',
  ml: 'marginLeft',
  h: 'height',
  w: 'width',
  radius: 'borderRadius',
  font: 'fontSize',
  line: 'lineHeight',
} as const;

export type StyleClass =
  | keyof typeof fixed
  | `${keyof typeof measures}${number}`
  | `opacity${number}`
  | `bg${Capitalize<ColorName>}`;

type StyleObject = ViewStyle | TextStyle | ImageStyle;

let base: number = BASE_PIXEL;

/** Registers another base length; it has to run before the first style is composed. */
export function extend(configuration: { sizing?: { base: number } }) {
  // Without `sizing` the current base stays.
  base = configuration.sizing?.base ?? base;
}

export function size(units: number): number {
  return units * base;
}

/**
 * With a base of 4, "px4" gives `paddingHorizontal` 16 and "opacity50" gives 0.5. A name such as
 * "bgBlueLight" doesn't fit the pattern because of its capitals, so `word` stays empty and the
 * rest after "bg" becomes the colour name "blueLight".
 */
function styleOf(name: StyleClass): TextStyle {
  if (name in fixed) return fixed[name as keyof typeof fixed];
  const [, word = '', digits = ''] = /^([a-z]+)([\d.]+)$/.exec(name) ?? [];
  if (word === 'opacity') return { opacity: Number(digits) / 100 };
  if (word in measures) return { [measures[word as keyof typeof measures]]: size(Number(digits)) };
  const color = name.slice(2);
  return { backgroundColor: getColor(color.charAt(0).toLowerCase() + color.slice(1)) };
}

/** Composes classes such as "px4" and style objects into one style; later entries win. */
export function apply(...styles: (StyleClass | StyleObject)[]): TextStyle {
  // Merges into a new object, so the shared entries of `fixed` aren't changed.
  return Object.assign(
    {},
    ...styles.map((style) => (typeof style === 'string' ? styleOf(style) : style)),
  );
}
