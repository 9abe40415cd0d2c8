/*
 * Gives the React Native text styles for tags and for inline style declarations. tagStyles holds a
 * fixed look per tag, while readInlineStyle has readStyles split a style string, passes the
 * allowed properties to their readers and merges what these return. Both draw on the same small
 * style objects, so bold text looks alike whether a tag or a font-weight asks for it.
 */
import type { TextStyle } from 'react-native';

import { palette } from '@/design-system/palette';
import { getFont } from '@/design-system/typography';
import { isIOS } from '@/design-system/utilities';

import { markColor, readStyles } from './allowed';

/**
 * Boldness is a font family here, as is the look of code, so when the two are merged the later one
 * replaces the other.
 */
const bold: TextStyle = { fontFamily: getFont('roboto', 'bold') };
const italic: TextStyle = { fontStyle: 'italic' };
const struck: TextStyle = { textDecorationLine: 'line-through' };
const code: TextStyle = { fontFamily: isIOS ? 'ui-monospace' : 'monospace' };
const small: TextStyle = { fontSize: 12 };
const heading = (fontSize: number): TextStyle => ({ ...bold, fontSize });

/**
 * h4 to h6 set no size of their own, unlike the larger headings.
 */
export const tagStyles: Record<string, TextStyle> = {
  a: { color: palette.blue },
  b: bold,
  strong: bold,
  th: bold,
  i: italic,
  em: italic,
  u: { textDecorationLine: 'underline' },
  ins: { textDecorationLine: 'underline' },
  mark: { backgroundColor: markColor },
  s: struck,
  strike: struck,
  del: struck,
  code,
  pre: code,
  small,
  sub: small,
  sup: small,
  h1: heading(24),
  h2: heading(20),
  h3: heading(18),
  h4: bold,
  h5: bold,
  h6: bold,
};

/**
 * An "em" counts as a fixed 15, whatever the size of the text around it.
 */
const PX_PER_UNIT: Record<string, number> = { px: 1, pt: 4 / 3, em: 15, rem: 16 };

/** Readers of inline style properties; a value that makes no sense gives nothing. */
const readers: Record<string, (value: string) => TextStyle | undefined> = {
  'font-size'(value) {
    // "12pt" gives 12 * 4 / 3 = 16 and "1.2em" gives 18. A bare "18" or "120%" doesn't match, so
    // size is undefined and the declaration has no effect.
    const [, size, unit = ''] = value.match(/^([\d.]+)(px|pt|em|rem)$/) ?? [];
    return size ? { fontSize: Number(size) * (PX_PER_UNIT[unit] ?? 1) } : undefined;
  },
  'text-align': (value) =>
    /^(left|right|center|justify)$/.test(value)
      ? { textAlign: value as TextStyle['textAlign'] }
      : undefined,
  color: (value) => ({ color: value }),
  'background-color': (value) => ({ backgroundColor: value }),
  'font-style': (value) => (value === 'italic' ? italic : undefined),
  'font-weight': (value) => (/^(bold|bolder|[6-9]00)$/.test(value) ? bold : undefined),
  'text-decoration': (value) => readDecoration(value),
  'text-decoration-line': (value) => readDecoration(value),
};

function readDecoration(value: string): TextStyle | undefined {
  // With "underline line-through" the strike wins, as one style object holds a single decoration
  // line.
  if (value.includes('line-through')) return struck;
  return value.includes('underline') ? tagStyles.u : undefined;
}

/** The inline style of an element, as far as it is allowed. */
export function readInlineStyle(style = '', allowed: readonly string[]): TextStyle {
  const styles = Object.entries(readStyles(style)).map(([name, value]) =>
    allowed.includes(name) ? readers[name]?.(value) : undefined,
  );
  // Object.assign skips the undefined results, and where two declarations set the same key the
  // later one stays. An empty style gives an empty object.
  return Object.assign({}, ...styles);
}
