import { cleanAttributes, emptyTags, toAllowedTag } from './allowed';
import { readTokens } from './tokens';

export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}

/** Texts keep their entities, such as "&amp;". */
export type HtmlNode = string | HtmlElement;

const ATTRIBUTE = /([^\s=/"'<>]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/g;
const MAX_DEPTH = 50;

const blocks = new Set(
  'blockquote div h1 h2 h3 h4 h5 h6 hr li ol p pre table tbody td th thead tr ul'.split(' '),
);

/** Elements that end without saying so when one like them starts within the same parent. */
const endsBefore: Record<string, { tags: string[]; parents: string[] }> = {
  li: { tags: ['li'], parents: ['ul', 'ol'] },
  tr: { tags: ['tr'], parents: ['table'] },
  td: { tags: ['td', 'th'], parents: ['tr', 'table'] },
  th: { tags: ['td', 'th'], parents: ['tr', 'table'] },
};

export const isBlock = ({ tag }: HtmlElement) => blocks.has(tag);

/** The allowed part of any HTML as a tree: whatever isn't on the list is gone for good. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  const open = [root];
  const current = () => open[open.length - 1] ?? root;

  function close(tags: string[], parents: string[] = []) {
    const position = open.findLastIndex(({ tag }) => tags.includes(tag) || parents.includes(tag));
    if (position > 0 && tags.includes(open[position]?.tag ?? '')) open.length = position;
  }

  for (const token of readTokens(html)) {
    if (token.type === 'text') {
      current().children.push(token.text);
      continue;
    }
    const tag = toAllowedTag(token.tag);
    if (!tag) continue;
    if (token.type === 'close') {
      close([tag]);
      continue;
    }
    const ended = endsBefore[tag];
    if (ended) close(ended.tags, ended.parents);
    if (blocks.has(tag) && current().tag === 'p') close(['p']);

    const attributes = cleanAttributes(tag, readAttributes(token.attributes));
    const element: HtmlElement = { tag, attributes, children: [] };
    current().children.push(element);
    if (!emptyTags.has(tag) && open.length < MAX_DEPTH) open.push(element);
  }
  return root.children;
}

function readAttributes(text: string): Record<string, string> {
  const attributes: Record<string, string> = {};
  for (const [, name = '', ...values] of text.matchAll(ATTRIBUTE)) {
    attributes[name.toLowerCase()] = values.find((value) => value !== undefined) ?? '';
  }
  return attributes;
}
