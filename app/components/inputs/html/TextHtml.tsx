import { View } from 'react-native';

import { theme } from '../../theme';
import { HtmlBlocks, type HtmlLook } from './HtmlBlocks';
import { parseHtml } from './parseHtml';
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

export function TextHtml({
  content,
  color = theme.colors.gray600,
  fontSize = theme.misc.inputFontSize,
  paddingBottom = 2,
  allowedStyles = DEFAULT_STYLES,
  withLineThrough = false,
}: TextHtmlProps) {
  const look: HtmlLook = { color, fontSize, paddingBottom, allowedStyles, withLineThrough };
  return (
    <View>
      <HtmlBlocks nodes={parseHtml(toHtml(content ?? ''))} look={look} />
    </View>
  );
}
