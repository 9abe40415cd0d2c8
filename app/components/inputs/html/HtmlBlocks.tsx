// biome-ignore-all lint/correctness/noRestrictedElements: these texts inherit each other's look
import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { getFont } from '@/design-system/typography';
import { openLink } from '@/platform/links';

import { decodeEntities } from './entities';
import { splitIntoBlocks } from './inlineRuns';
import type { HtmlElement, HtmlNode } from './parseHtml';
import { readInlineStyle, tagStyles } from './textStyles';

export interface HtmlLook {
  color: string;
  fontSize: number;
  paddingBottom: number;
  allowedStyles: readonly string[];
  withLineThrough: boolean;
}

interface HtmlBlocksProps {
  nodes: HtmlNode[];
  look: HtmlLook;
  /** Of the text, from the blocks around. */
  inherited?: TextStyle;
  /** What stands before an item of this list. */
  getMark?: (count: number) => string;
}

const marks: Record<string, (count: number) => string> = {
  ul: () => '•',
  ol: (count) => `${count}.`,
};

/** Formatted text drawn with the toolkit's own views and texts. */
export function HtmlBlocks({ nodes, look, inherited, getMark }: HtmlBlocksProps) {
  const { color, fontSize } = look;
  const style = inherited ?? { fontFamily: getFont('roboto', 'regular'), color, fontSize };
  const parts = splitIntoBlocks(nodes);
  const items = parts.filter((part) => !Array.isArray(part) && part.tag === 'li');

  return parts.map((part, index) => {
    // A text has no identity but its place.
    const key = String(index);
    if (Array.isArray(part)) {
      return (
        <Text key={key} allowFontScaling={false} style={style}>
          {drawInline(part, look)}
        </Text>
      );
    }
    const block = <HtmlBlock key={key} element={part} look={look} inherited={style} />;
    if (part.tag !== 'li' || !getMark) return block;
    return (
      <View key={key} style={styles.item}>
        <Text allowFontScaling={false} style={[style, styles.mark]}>
          {getMark(items.indexOf(part) + 1)}
        </Text>
        <View style={styles.fill}>{block}</View>
      </View>
    );
  });
}

interface HtmlBlockProps {
  element: HtmlElement;
  look: HtmlLook;
  inherited: TextStyle;
}

function HtmlBlock({ element, look, inherited }: HtmlBlockProps) {
  const { tag, children } = element;
  if (tag === 'hr') return <QvDivider style={styles.line} />;
  const paddingBottom = tag === 'div' || tag === 'p' ? look.paddingBottom : 0;
  return (
    <View style={[{ paddingBottom }, blockStyles[tag]]}>
      <HtmlBlocks
        nodes={children}
        look={look}
        inherited={{ ...inherited, ...getTextStyle(element, look) }}
        getMark={marks[tag]}
      />
    </View>
  );
}

function drawInline(nodes: HtmlNode[], look: HtmlLook): ReactNode[] {
  return nodes.map((node, index) => {
    if (typeof node === 'string') return node;
    const { href } = node.attributes;
    return (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a text has no identity but its place
        key={index}
        allowFontScaling={false}
        style={getTextStyle(node, look)}
        {...(href && {
          accessibilityRole: 'link',
          onPress: () => void openLink(decodeEntities(href)),
        })}
      >
        {drawInline(node.children, look)}
      </Text>
    );
  });
}

function getTextStyle({ tag, attributes }: HtmlElement, look: HtmlLook): TextStyle {
  const { color, fontSize, allowedStyles, withLineThrough } = look;
  return {
    ...(/^(div|p|span)$/.test(tag) && { color, fontSize }),
    ...(tag === 'p' && { textDecorationLine: withLineThrough ? 'line-through' : 'none' }),
    ...tagStyles[tag],
    ...readInlineStyle(attributes.style, allowedStyles),
  };
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  mark: { minWidth: 20, paddingRight: 6, textAlign: 'right' },
  fill: { flex: 1 },
  line: { marginVertical: 8 },
});

const list: ViewStyle = { paddingTop: 10 };
const cell: ViewStyle = { flex: 1, padding: 4 };
const blockStyles: Record<string, ViewStyle> = {
  ul: list,
  ol: list,
  tr: { flexDirection: 'row' },
  td: cell,
  th: cell,
  blockquote: {
    marginVertical: 4,
    paddingLeft: 12,
    borderLeftWidth: 2,
    borderColor: palette.gray300,
  },
};
