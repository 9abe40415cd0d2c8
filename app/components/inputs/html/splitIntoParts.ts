import { type HtmlNode, isBlock } from './parseHtml';

/** What a slow phone draws without a stutter. */
const BLOCKS_PER_PART = 10;

const isBlockNode = (node?: HtmlNode) => typeof node === 'object' && isBlock(node);

/** Cuts a text of many pages after blocks, where it doesn't show. */
export function splitIntoParts(nodes: HtmlNode[]): HtmlNode[][] {
  const [first] = nodes;
  // All of it may stand in one "div".
  if (nodes.length === 1 && typeof first === 'object' && first.tag === 'div') {
    return splitIntoParts(first.children).map((children) => [{ ...first, children }]);
  }
  const parts: HtmlNode[][] = [];
  let part: HtmlNode[] = [];
  for (const node of nodes) {
    part.push(node);
    if (part.length < BLOCKS_PER_PART || !isBlockNode(node)) continue;
    parts.push(part);
    part = [];
  }
  return part.length > 0 ? [...parts, part] : parts;
}
