/*
 * Maps font families and weights to face names, and text styles to sizes. `textTypes` holds
 * complete presets of face, size and line height, while `getFont` and `getFontSize` look up a face
 * or a size separately and fall back to a default for unknown keys.
 */
import type { TextStyle } from 'react-native';

/**
 * The weight `semiBold` of Roboto is its Medium face.
 */
const faces = {
  roboto: { regular: 'Roboto', bold: 'Roboto-Bold', semiBold: 'Roboto-Medium' },
  workSans: { regular: 'WorkSans-Regular', semiBold: 'WorkSans-SemiBold' },
} as const;

type FontFamily = keyof typeof faces;
/**
 * The condition spreads over the union, so the default covers the weights of both families, `bold`
 * included. A plain `keyof` on the union would leave just the weights that they share.
 */
export type FontWeight<F extends FontFamily = FontFamily> = F extends FontFamily
  ? keyof (typeof faces)[F]
  : never;

/**
 * An unknown family is read as Roboto and an unknown weight as regular: "workSans" with "bold"
 * gives "WorkSans-Regular".
 */
export function getFont<F extends FontFamily>(family: F, weight: FontWeight<F>): string {
  const weights: Record<string, string> = faces[family] ?? faces.roboto;
  return weights[weight] ?? weights.regular ?? faces.roboto.regular;
}

export interface TextPreset {
  family: string;
  style: TextStyle;
}

/**
 * `extras` comes last, so it could also replace the size or line height.
 */
function preset(family: string, fontSize: number, lineHeight: number, extras?: TextStyle) {
  return { family, style: { fontSize, lineHeight, ...extras } } satisfies TextPreset;
}

const { roboto, workSans } = faces;

export const textTypes = {
  heading: {
    h1SemiBold: preset(workSans.semiBold, 32, 40),
    h2Regular: preset(workSans.regular, 24, 32),
    h2SemiBold: preset(workSans.semiBold, 24, 32),
    h3Regular: preset(workSans.regular, 18, 24),
    h3SemiBold: preset(workSans.semiBold, 18, 24),
  },
  body: {
    regular: preset(roboto.regular, 16, 24),
    medium: preset(roboto.semiBold, 16, 24),
    smallRegular: preset(roboto.regular, 14, 20),
    smallMedium: preset(roboto.semiBold, 14, 20),
    xSmallRegular: preset(roboto.regular, 12, 16),
    xSmallMedium: preset(roboto.semiBold, 12, 16),
    tinyRegular: preset(roboto.regular, 11, 12),
  },
  badge: {
    regular: preset(roboto.semiBold, 10, 12, { textTransform: 'uppercase', letterSpacing: 0.4 }),
  },
};

/** The scale and the presets are separate: their small lines differ in height. */
const fontSizes = {
  xs: { fontSize: 12, lineHeight: 20 },
  sm: { fontSize: 14, lineHeight: 24 },
  md: { fontSize: 16, lineHeight: 24 },
  lg: { fontSize: 18, lineHeight: 24 },
  xl: { fontSize: 20, lineHeight: 28 },
  '2xl': { fontSize: 24, lineHeight: 32 },
  '3xl': { fontSize: 28, lineHeight: 32 },
  '4xl': { fontSize: 36, lineHeight: 40 },
};

export type FontSize = keyof typeof fontSizes;

/**
 * A size outside the table at run time gives `md`, 16 on a line of 24.
 */
export function getFontSize(size: FontSize) {
  return fontSizes[size] ?? fontSizes.md;
}
