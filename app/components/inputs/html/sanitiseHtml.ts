import { emptyTags } from './allowed';
import { type HtmlNode, parseHtml } from './parseHtml';

/** HTML that is safe to put into a page: written anew from the allowed part of the given one. */
export function sanitiseHtml(html: string): string {
  return parseHtml(html).map(write).join('');
}

function write(node: HtmlNode): string {
  // Entities stay as they are.
  if (typeof node === 'string') return node.replace(/</g, '&lt;').replace(/>/g, '&gt;');
  const { tag, attributes, children } = node;
  const pairs = Object.entries(attributes).map(([name, value]) => ` ${name}="${value}"`);
  const opening = `<${tag}${pairs.join('')}>`;
  return emptyTags.has(tag) ? opening : `${opening}${children.map(write).join('')}</${tag}>`;
}
