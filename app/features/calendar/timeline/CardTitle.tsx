import { StyleSheet, View } from 'react-native';

import type { ColorValue } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

export interface Size {
  width: number;
  height: number;
}

/** In px: in narrower cards, names would be broken inside their words. */
const ROOM_FOR_WORDS = 80;
/** Below this only a word's first letters have room, unless it is written from top to bottom. */
const ROOM_FOR_NAMES = 34;

/** How a card of some size shows its title. */
export function getWriting({ width, height }: Size) {
  if (width >= ROOM_FOR_WORDS) return 'wrapped';
  return width < ROOM_FOR_NAMES && height > 1.5 * width ? 'upright' : 'cut';
}

const { xSmallRegular: regular, tinyRegular: tiny } = textTypes.body;
/** Of the tiny type, in px, on average. */
const LETTER_WIDTH = 5.5;
/** In px: what a line can lack and still be read. */
const SPACE_ABOVE_LETTERS = 2;
/** In px: longer than any card, whose edge cuts what has no room. */
const ENDLESS = 400;

/** Puts whole words together on lines. Those that no line is left for stand at the end of the last. */
export function toLines(text: string, lettersPerLine: number, lineCount: number) {
  const lines: string[] = [];
  for (const word of text.trim().split(/\s+/)) {
    const line = lines.at(-1);
    const fits = line !== undefined && line.length + 1 + word.length <= lettersPerLine;
    if (fits || lines.length >= lineCount) lines.push(`${lines.pop()} ${word}`);
    else lines.push(word);
  }
  return lines.join('\n');
}

const countLines = (room: number, { style }: typeof regular) =>
  Math.max(1, Math.floor(room / style.lineHeight));

interface CardTitleProps {
  text: string;
  color: ColorValue;
  isStruckThrough: boolean;
  writing: ReturnType<typeof getWriting>;
  /** The room for it, in px. */
  size: Size;
}

/** An event's title, on as many lines as can be seen whole. */
export function CardTitle({ text, color, isStruckThrough, writing, size }: CardTitleProps) {
  const { width, height } = size;
  const struckThrough = isStruckThrough && styles.struckThrough;
  if (writing === 'wrapped') {
    return (
      <QvText
        type={regular}
        color={color}
        numberOfLines={countLines(height, regular)}
        style={[styles.wrapped, struckThrough]}
      >
        {text}
      </QvText>
    );
  }

  const isUpright = writing === 'upright';
  const [length, depth] = isUpright ? [height, width] : [width, height];
  const lineCount = countLines(depth + SPACE_ABOVE_LETTERS, tiny);
  const left = (width + lineCount * tiny.style.lineHeight) / 2;
  return (
    <View style={isUpright ? size : styles.cut}>
      <QvText
        type={tiny}
        color={color}
        style={[styles.endless, isUpright && [styles.upright, { left }], struckThrough]}
      >
        {toLines(text, length / LETTER_WIDTH, lineCount)}
      </QvText>
    </View>
  );
}

const styles = StyleSheet.create({
  // In a browser a text of several lines is else as wide as its longest word.
  wrapped: { flexShrink: 1, minWidth: 0 },
  struckThrough: { textDecorationLine: 'line-through' },
  cut: { overflow: 'hidden' },
  endless: { width: ENDLESS },
  upright: { position: 'absolute', transformOrigin: 'top left', transform: [{ rotate: '90deg' }] },
});
