import type { HtmlNode } from './parseHtml';
import { readTree } from './readTree';

const flatten = (nodes: HtmlNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? node : flatten(node.children))).join('');

/** What HTML says, without its tags and entities. */
export const toPlainText = (html: string) => flatten(readTree(html));
