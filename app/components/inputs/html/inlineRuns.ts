import { type HtmlElement, type HtmlNode, isBlock } from './parseHtml';

const SPACES = /[ \t\r\n\f]+/g;

function holdsBlock(node: HtmlNode): node is HtmlElement {
  return typeof node !== 'string' && (isBlock(node) || node.children.some(holdsBlock));
}

/** The text of a mark or link around a picture stays on its line: each gets such a mark of its own. */
const separate = (node: HtmlNode): HtmlNode[] =>
  holdsBlock(node) && !isBlock(node)
    ? node.children.flatMap(separate).map((child) => ({ ...node, children: [child] }))
    : [node];

/** Blocks one by one, and between them the runs of text that stand on common lines. */
export function splitIntoBlocks(nodes: HtmlNode[]): (HtmlElement | HtmlNode[])[] {
  const parts: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes.flatMap(separate)) {
    const last = parts.at(-1);
    if (holdsBlock(node)) parts.push(node);
    else if (Array.isArray(last)) last.push(node);
    else parts.push([node]);
  }
  return parts
    .map((part) => (Array.isArray(part) ? collapseSpaces(part) : part))
    .filter((part) => !Array.isArray(part) || part.length > 0);
}

/** A run as it reads: one space for many, none at the start of a line, "\n" for a line break. */
function collapseSpaces(run: HtmlNode[]): HtmlNode[] {
  let isAtSpace = true;
  let length = 0;

  function read(node: HtmlNode): HtmlNode {
    if (typeof node !== 'string') {
      if (node.tag !== 'br') return { ...node, children: node.children.map(read) };
      isAtSpace = true;
      length += 1;
      return '\n';
    }
    const collapsed = node.replace(SPACES, ' ');
    const text = isAtSpace ? collapsed.replace(/^ /, '') : collapsed;
    if (text) isAtSpace = text.endsWith(' ');
    length += text.length;
    return text;
  }

  const nodes = run.map(read);
  if (length === 0) return [];
  // The break that ends a block only keeps an empty line open.
  if (nodes.at(-1) === '\n') nodes.splice(-1, 1, ...(nodes.length === 1 ? ['\u00a0'] : []));
  return nodes;
}
