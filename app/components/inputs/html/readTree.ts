import { type DefaultTreeAdapterTypes, parseFragment } from 'parse5';

import type { HtmlNode } from './parseHtml';

/** Browsers nest no deeper either. */
const MAX_DEPTH = 512;

const read = (nodes: DefaultTreeAdapterTypes.ChildNode[], depth = 0): HtmlNode[] =>
  nodes.flatMap((node) => {
    if ('value' in node) return node.value;
    if (!('tagName' in node) || depth > MAX_DEPTH) return [];
    const { tagName, attrs, childNodes } = node;
    const attributes = Object.fromEntries(attrs.map(({ name, value }) => [name, value]));
    return { tag: tagName, attributes, children: read(childNodes, depth + 1) };
  });

/** Reads HTML as browsers do, whatever is wrong with it. */
export const readTree = (html: string): HtmlNode[] => read(parseFragment(html).childNodes);
