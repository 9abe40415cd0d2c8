// biome-ignore-all lint/correctness/noRestrictedElements: these texts inherit each other's look
import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { getFont } from '@/design-system/typography';
import { openLink } from '@/platform/links';

import { HtmlPicture } from './HtmlPicture';
import { splitIntoBlocks } from './inlineRuns';
import type { HtmlElement, HtmlNode } from './parseHtml';
import { readInlineStyle, tagStyles } from './textStyles';

export interface HtmlLook {
  color: string;
  fontSize: number;
  paddingBottom: number;
  allowedStyles: readonly string[];
  /**
   * Strikes out paragraphs only; see `getTextStyle`.
   */
  withLineThrough: boolean;
}

interface HtmlBlocksProps {
  nodes: HtmlNode[];
  look: HtmlLook;
  /** Of the text, from the blocks around. */
  inherited?: TextStyle;
  /** The list whose items these are. */
  list?: HtmlElement;
}

/**
 * The attribute's presence counts, not its value. The trailing selector asks for a plain text
 * glyph instead of an emoji, so the box takes the colour of the text.
 */
const drawBox = ({ attributes }: HtmlElement) => ('checked' in attributes ? '☑\ufe0e' : '☐\ufe0e');

/** What stands before an item, and the item without the box that it may have begun with. */
function splitItem(item: HtmlElement, list: HtmlElement, position: number) {
  const [first, ...rest] = item.children;
  // An item without children gives `undefined` here and falls through to the number or bullet.
  if (typeof first === 'object' && first.tag === 'input')
    return { mark: drawBox(first), element: { ...item, children: rest } };
  // `position` counts from 0: in a list that starts at 3, the second item gets 3 + 1 = 4.
  const number = Number(list.attributes.start ?? 1) + position;
  return { mark: list.tag === 'ol' ? `${number}.` : '•', element: item };
}

/** Formatted text drawn with the toolkit's own views and texts. */
export function HtmlBlocks({ nodes, look, inherited, list }: HtmlBlocksProps) {
  const { color, fontSize } = look;
  // Only the outermost call builds the base style. Further in, it has to be handed down as a prop,
  // because a native view doesn't pass text styles on to the texts inside it.
  const style = inherited ?? { fontFamily: getFont('roboto', 'regular'), color, fontSize };
  // A part is either an array of inline nodes, drawn as one text, or a single block element.
  const parts = splitIntoBlocks(nodes);
  // Items are counted apart from the other parts, so that a text between two of them doesn't use
  // up a number.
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
    // An item outside a list has no mark to show and is drawn like any other block.
    if (part.tag !== 'li' || !list) {
      return <HtmlBlock key={key} element={part} look={look} inherited={style} />;
    }
    // The position is looked up with `part` itself, as `indexOf` compares by identity and
    // `element` may be a copy.
    const { mark, element } = splitItem(part, list, items.indexOf(part));
    return (
      <View key={key} style={styles.item}>
        <Text allowFontScaling={false} style={[style, styles.mark]}>
          {mark}
        </Text>
        <View style={styles.fill}>
          <HtmlBlock element={element} look={look} inherited={style} />
        </View>
      </View>
    );
  });
}

interface HtmlBlockProps {
  element: HtmlElement;
  look: HtmlLook;
  inherited: TextStyle;
}

/**
 * Draws one block and hands its children back to `HtmlBlocks`, so the two call each other down the
 * tree. Rules, pictures and preformatted texts end that path, each drawn directly.
 */
function HtmlBlock({ element, look, inherited }: HtmlBlockProps) {
  const { tag, children } = element;
  if (tag === 'hr') return <QvDivider style={styles.line} />;
  if (tag === 'img') return <HtmlPicture attributes={element.attributes} />;
  // The block's own look goes over the inherited one, and the sum is what its children inherit.
  const style = { ...inherited, ...getTextStyle(element, look) };
  // The children stay together in one text instead of being split into blocks.
  if (tag === 'pre') {
    return (
      <Text allowFontScaling={false} style={style}>
        {drawInline(children, look)}
      </Text>
    );
  }
  // Other blocks get no space below from the look; their spacing comes from `blockStyles`.
  const paddingBottom = tag === 'div' || tag === 'p' ? look.paddingBottom : 0;
  return (
    <View style={[{ paddingBottom }, blockStyles[tag]]}>
      <HtmlBlocks
        nodes={children}
        look={look}
        inherited={style}
        list={tag === 'ul' || tag === 'ol' ? element : undefined}
      />
    </View>
  );
}

/**
 * Nested texts do inherit from the text around them, so each one needs only the style of its own
 * tag and attributes, and no `inherited` is passed along.
 */
function drawInline(nodes: HtmlNode[], look: HtmlLook): ReactNode[] {
  return nodes.map((node, index) => {
    if (typeof node === 'string') return node;
    if (node.tag === 'input') return drawBox(node);
    // Without an `href`, or with an empty one, the node stays plain text that can't be pressed.
    const { href } = node.attributes;
    return (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a text has no identity but its place
        key={index}
        allowFontScaling={false}
        style={getTextStyle(node, look)}
        {...(href && {
          accessibilityRole: 'link',
          onPress: () => void openLink(href),
        })}
      >
        {drawInline(node.children, look)}
      </Text>
    );
  });
}

/**
 * Later entries win: the line through a paragraph, then the look of the tag, then those inline
 * styles that `allowedStyles` lets through. The explicit 'none' also replaces a decoration that a
 * paragraph would inherit from the blocks around it.
 */
function getTextStyle({ tag, attributes }: HtmlElement, look: HtmlLook): TextStyle {
  const { allowedStyles, withLineThrough } = look;
  return {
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

/**
 * Within `HtmlBlocks` the same name means the prop, not this style.
 */
const list: ViewStyle = { paddingTop: 10 };
/**
 * The cells of a row share its width equally, whatever they contain, so columns line up between
 * rows with the same number of cells.
 */
const cell: ViewStyle = { flex: 1, padding: 4 };
/**
 * Tags that aren't listed give `undefined`, which a style array ignores.
 */
const blockStyles: Record<string, ViewStyle> = {
  ul: list,
  ol: list,
  table: { marginVertical: 4, borderTopWidth: 1, borderColor: palette.gray300 },
  tr: { flexDirection: 'row', borderBottomWidth: 1, borderColor: palette.gray300 },
  td: cell,
  th: cell,
  blockquote: {
    marginVertical: 4,
    paddingLeft: 12,
    borderLeftWidth: 2,
    borderColor: palette.gray300,
  },
};
