/*
 * Builds the app's utility classes in two ways. Classes with a number in their name are generated:
 * the letters pick a style property from a table and the number is multiplied by the grid unit.
 * The rest are written out by hand and are spread in after the generated ones. Both end up in one
 * StyleSheet, so callers combine them alike.
 */
import { StyleSheet, type TextStyle } from 'react-native';

import { palette } from '@/design-system/palette';

import { colors } from './colors';
import { fonts } from './fonts';

const GRID = 4;

/**
 * Gives sizes outside the classes the same grid: byMultiple(3) is 12.
 */
export const byMultiple = (units: number) => units * GRID;

/**
 * Prefix to style property. The satisfies clauses check both ends: each value must be a real style
 * property, and each name listed below must start with one of these prefixes. A new family
 * therefore needs its entry here before its first class.
 */
const measures = {
  p: 'padding',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  pt: 'paddingTop',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  m: 'margin',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  w: 'width',
  h: 'height',
  minw: 'minWidth',
  minh: 'minHeight',
  maxh: 'maxHeight',
  radius: 'borderRadius',
  left: 'left',
  top: 'top',
  right: 'right',
  b: 'bottom',
  font: 'fontSize',
  line: 'lineHeight',
} as const satisfies Record<string, keyof TextStyle>;

// biome-ignore format: one line a family
const measured = [
  'p0', 'p1', 'p3', 'p4', 'px2', 'px4', 'py4', 'py22', 'pt8', 'pt22', 'pl4', 'pr4',
  'm4', 'mb4', 'mt2', 'mt4', 'my2', 'my4', 'my8', 'mx0', 'mx1', 'mx4',
  'ml0', 'ml1', 'ml2', 'ml4', 'mr2', 'mr4',
  'w10', 'w12', 'h0', 'h12', 'h20', 'minw20', 'minh10', 'maxh11',
  'radius1', 'radius4', 'radius10', 'left6', 'top6', 'right6', 'b0',
  'font3', 'font4', 'font6', 'font8', 'line3', 'line4', 'line6', 'line8', 'line10',
] as const satisfies readonly `${keyof typeof measures}${number}`[];

/**
 * Turns a class name into its style: 'px4' splits into 'px' and 4 and becomes { paddingHorizontal:
 * 16 }. A prefix must not contain a digit, as the name is cut at the first one.
 */
function styleOf(name: (typeof measured)[number]): TextStyle {
  const [prefix = ''] = name.split(/\d/);
  // Takes everything after the prefix, so numbers of several digits stay whole: 'py22' gives 22
  // units, which is 88.
  const units = Number(name.slice(prefix.length));
  return { [measures[prefix as keyof typeof measures]]: byMultiple(units) };
}

/**
 * Object.fromEntries types its keys as plain strings. The cast brings the listed names back, so
 * that a class missing from the list is a type error where it is used.
 */
const measuredStyles = Object.fromEntries(measured.map((name) => [name, styleOf(name)])) as Record<
  (typeof measured)[number],
  TextStyle
>;

/** Classes on a grid of 4 px, to be combined in lists; later ones win. */
export const utilityStyles = StyleSheet.create({
  ...measuredStyles,
  row: { flexDirection: 'row' },
  wrap: { flexWrap: 'wrap' },
  flex: { flex: 1 },
  itemsStart: { alignItems: 'flex-start' },
  itemsCenter: { alignItems: 'center' },
  itemsEnd: { alignItems: 'flex-end' },
  selfStart: { alignSelf: 'flex-start' },
  selfCenter: { alignSelf: 'center' },
  justifyStart: { justifyContent: 'flex-start' },
  justifyLeft: { justifyContent: 'flex-start' },
  justifyCenter: { justifyContent: 'center' },
  justifyEnd: { justifyContent: 'flex-end' },
  justifyBetween: { justifyContent: 'space-between' },
  alignStart: { textAlign: 'left' },
  alignCenter: { textAlign: 'center' },
  alignEnd: { textAlign: 'right' },
  capitalize: { textTransform: 'capitalize' },
  uppercase: { textTransform: 'uppercase' },
  opacity50: { opacity: 0.5 },
  absolute: { position: 'absolute' },
  wFull: { width: '100%' },
  hFull: { height: '100%' },
  wHairline: { width: StyleSheet.hairlineWidth },
  hHairline: { height: 1 },
  textGray600: { color: colors.gray600 },
  textPrimary: { color: colors.primary },
  textPrimaryDark: { color: colors.primaryDark },
  bgWhite: { backgroundColor: colors.white },
  bgPrimary: { backgroundColor: colors.primary },
  bgBlue: { backgroundColor: colors.primary },
  bgPrimaryLight: { backgroundColor: colors.primaryLight },
  bgGray100: { backgroundColor: colors.gray100 },
  bgGray200: { backgroundColor: colors.gray200 },
  bgGray300: { backgroundColor: colors.gray300 },
  bgGray600: { backgroundColor: colors.gray600 },
  textBody: { fontFamily: fonts.roboto.regular },
  textTitle: { fontFamily: fonts.workSans.semiBold },
  weightSemibold: { fontWeight: '300' },
  bold: { fontWeight: 'bold' },
  cardBorder: {
    shadowColor: 'rgba(0, 0, 0, 0.02)',
    shadowOffset: { width: 0, height: 0 },
    shadowRadius: 16,
    shadowOpacity: 1,
    borderStyle: 'solid',
    borderWidth: 1,
    borderColor: colors.gray200,
  },
  borderXS: { borderStyle: 'solid', borderWidth: 2 },
  borderBlack400: { borderColor: colors.black400 },
  borderGray200: { borderColor: palette.gray200 },
});
