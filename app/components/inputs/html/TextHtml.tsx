import { View } from 'react-native';

import { theme } from '../../theme';
import { HtmlBlocks, type HtmlLook } from './HtmlBlocks';
import { parseHtml } from './parseHtml';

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

/** Plain text becomes one paragraph that keeps its lines. */
function toHtml(content: string): string {
  const tag = content.search(/<\/?[a-z]/i);
  if (tag >= 0 && content.indexOf('>', tag) >= 0) return content;
  return `<p>${content.replace(/</g, '&lt;').replace(/\r?\n/g, '<br>')}</p>`;
}
