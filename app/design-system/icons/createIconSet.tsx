import type { ComponentType } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

export interface GlyphProps extends Omit<TextProps, 'children'> {
  name: string;
  /** In px. */
  size: number;
  color: string;
}

export type IconSet = ComponentType<GlyphProps>;

/** An icon component for a font whose characters are the glyphs of the map. */
export function createIconSet(glyphs: Readonly<Record<string, number>>, fontFamily: string) {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each font, as it loads
  return function Glyph({ name, size, color, style, ...rest }: GlyphProps) {
    const codePoint = Object.hasOwn(glyphs, name) ? glyphs[name] : undefined;
    const box = { width: size, height: size, lineHeight: size, fontSize: size };
    return (
      <Text
        allowFontScaling={false}
        {...rest}
        selectable={false}
        style={[styles.glyph, box, { color, fontFamily }, style]}
      >
        {codePoint === undefined ? '' : String.fromCodePoint(codePoint)}
      </Text>
    );
  };
}

const styles = StyleSheet.create({ glyph: { textAlign: 'center' } });
