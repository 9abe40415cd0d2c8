import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { palette } from '@/design-system/palette';

import { useGrowingCount } from '../../loading/useGrowingCount';
import { INPUT_FONT_SIZE } from '../InputValue';
import { HtmlBlocks, type HtmlLook } from './HtmlBlocks';
import { parseHtml } from './parseHtml';
import { splitIntoParts } from './splitIntoParts';
import { toHtml } from './toHtml';

interface TextHtmlProps {
  /** HTML, or plain text. */
  content?: string | null;
  color?: string;
  fontSize?: number;
  paddingBottom?: number;
  /** The inline style properties that count; all others are ignored. */
  allowedStyles?: readonly string[];
  /** Strikes paragraphs through. */
  withLineThrough?: boolean;
}

const DEFAULT_STYLES = ['font-size', 'text-align'];

/** Keeps what is drawn while more of the text comes. */
const Part = memo(HtmlBlocks);

export function TextHtml({
  content,
  color = palette.gray600,
  fontSize = INPUT_FONT_SIZE,
  paddingBottom = 2,
  allowedStyles = DEFAULT_STYLES,
  withLineThrough = false,
}: TextHtmlProps) {
  const look: HtmlLook = { color, fontSize, paddingBottom, allowedStyles, withLineThrough };
  const parts = useMemo(() => splitIntoParts(parseHtml(toHtml(content ?? ''))), [content]);
  const shown = useGrowingCount(parts.length);
  return (
    <View>
      {parts.slice(0, shown).map((nodes, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a text has no identity but its place
        <Part key={index} nodes={nodes} look={look} />
      ))}
    </View>
  );
}
