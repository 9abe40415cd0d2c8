import { isBlockTag, isHiddenTag, toDrawnAttributes, toDrawnTag } from './allowed';
import { readTree } from './readTree';

export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

/** Pictures too stand on lines of their own. */
export const isBlock = ({ tag }: HtmlElement) => isBlockTag(tag) || tag === 'img';

/** What can be drawn of any HTML, as a tree. */
export const parseHtml = (html: string): HtmlNode[] => toDrawn(readTree(html));

/** Views within views cost more than texts. */
const MAX_DEPTH = 50;

const toDrawn = (nodes: HtmlNode[], depth = 0): HtmlNode[] =>
  nodes.flatMap((node) => {
    if (typeof node === 'string') return node;
    if (isHiddenTag(node.tag)) return [];
    const tag = toDrawnTag(node.tag);
    const children = toDrawn(node.children, depth + 1);
    if (!tag || depth > MAX_DEPTH) return children;
    return { tag, attributes: toDrawnAttributes(tag, node.attributes), children };
  });
