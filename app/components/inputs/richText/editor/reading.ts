/*
 * Turns parsed HTML elements into nodes of the editor's schema. Blocks are read by hand,
 * recursively: readEachBlock walks an element's children, readBlock picks the node for each, and
 * lists and grids have readers of their own that come back to these. Only where a block holds
 * nothing but text does readText hand over to inlineParser. Reading alters the elements, since
 * loose nodes are moved and a last break is removed, so a parent is to be read once.
 */
import { DOMParser, type Node, type TagParseRule } from 'prosemirror-model';

import { isBlockTag } from '../../html/allowed';
import { nodes, readElement, schema } from './schema';
import { keepWriting } from './writing';

const SHOWN = 'br, img, input, video, audio, picture';
const CARRIED = 'video, audio, picture, select, textarea, wbr, input:not([type=checkbox])';
const GRID = /^(table|thead|tbody|tfoot|tr)$/;
const CELL = /^(td|th|caption)$/;

/** A "span" that does nothing but set one style is the mark for it. */
const styledSpan = (mark: string, style: RegExp): TagParseRule => ({
  mark,
  tag: 'span[style]',
  // False passes the element on to the next rule. A span with a class too, or with a second style
  // after the colour, ends up as the general "element" mark.
  getAttrs: (element) =>
    element.attributes.length === 1 &&
    style.test(element.getAttribute('style') ?? '') &&
    readElement(element),
});

/** Reads what stands within one block. */
const inlineParser = new DOMParser(schema, [
  {
    tag: '*',
    node: 'carried',
    // This rule stands first, so an empty element that shows nothing is kept as HTML before a mark
    // without text could lose it. A checkbox isn't matched and reaches the schema's own rule.
    getAttrs: (element) =>
      (element.matches(CARRIED) || (!element.hasChildNodes() && !element.matches(SHOWN))) && {
        html: element.outerHTML,
      },
  },
  styledSpan('color', /^\s*color:[^;]+;?\s*$/i),
  styledSpan('highlight', /^\s*background(-color)?:[^;]+;?\s*$/i),
  ...DOMParser.fromSchema(schema).rules,
  { tag: '*', mark: 'element', getAttrs: readElement },
]);

const isElement = (node: ChildNode): node is HTMLElement => node.nodeType === 1;

const holdsBlock = (element: Element): boolean =>
  Array.from(element.children).some((child) => isBlockTag(child.localName) || holdsBlock(child));

/**
 * An inline element around a block counts as a block too: a span that holds a paragraph becomes a
 * container with the tag "span".
 */
const isBlock = (node: ChildNode): node is HTMLElement =>
  isElement(node) && (isBlockTag(node.localName) || holdsBlock(node));

/**
 * Comments (node type 8) count as nothing, and so do plain blanks and line ends, but a blank that
 * doesn't break is content.
 */
const isShown = (node: ChildNode) =>
  /[^ \t\r\n\f]/.test(node.nodeType === 8 ? '' : (node.textContent ?? '')) ||
  (isElement(node) && (node.matches(SHOWN) || node.querySelector(SHOWN) !== null));

/** The blocks within an element, one by one. Text that stands between them becomes a block without a tag. */
export function* readEachBlock(parent: Element): Generator<Node, void> {
  let isEmpty = true;
  let run: ChildNode[] = [];

  function* readRun() {
    if (run.some(isShown)) {
      // Appending moves the nodes out of the parent, which is why the loop below runs over a copy
      // of its children.
      const element = parent.ownerDocument.createElement('div');
      element.append(...run);
      isEmpty = false;
      yield readText(element, '');
    }
    run = [];
  }

  for (const child of Array.from(parent.childNodes)) {
    if (!isBlock(child)) {
      run.push(child);
      continue;
    }
    yield* readRun();
    isEmpty = false;
    yield readBlock(child);
  }
  yield* readRun();
  // The schema asks for at least one block in a document, item, cell or container, so an empty
  // parent gives an empty paragraph.
  if (isEmpty) yield nodes.paragraph.create({ tag: '' });
}

export const readBlocks = (parent: Element): Node[] => Array.from(readEachBlock(parent));

function readBlock(element: HTMLElement): Node {
  const tag = element.localName;
  const written = readElement(element);
  if (tag === 'hr') return nodes.rule.create(written);
  if (tag === 'ul' || tag === 'ol') return nodes.list.create(written, readItems(element));
  if (GRID.test(tag)) return nodes.grid.create(written, Array.from(element.children, readGridPart));
  // Text is read only once no block is left inside, at whatever depth.
  return holdsBlock(element)
    ? nodes.container.create(written, readBlocks(element))
    : readText(element, tag);
}

function readGridPart(element: Element): Node {
  const tag = element.localName;
  if (CELL.test(tag)) return nodes.cell.create(readElement(element), readBlocks(element));
  if (GRID.test(tag)) return readBlock(element as HTMLElement);
  return nodes.columns.create({ html: element.outerHTML });
}

function readItems(list: Element): Node[] {
  return Array.from(list.childNodes).flatMap((child) => {
    if (!isElement(child)) return isShown(child) ? nodes.item.create(null, textOf(child)) : [];
    if (/^[ou]l$/.test(child.localName)) return readBlock(child);
    if (child.localName !== 'li') return nodes.item.create(null, readBlock(child));
    const box = child.querySelector<HTMLInputElement>(':scope > label > input[type=checkbox]');
    const text = box && child.querySelector(':scope > div');
    const written = readElement(child);
    if (!text) return nodes.item.create(written, readBlocks(child));
    // An attribute that is already there wins over the state of the box. The label and its box
    // aren't kept as nodes: the writer makes them anew from this attribute.
    written.attributes['data-checked'] ??= String(box.checked);
    return nodes.item.create(written, readBlocks(text));
  });
}

const textOf = (node: ChildNode) =>
  nodes.paragraph.create({ tag: '' }, schema.text(node.textContent ?? ''));

/** Until it is changed, a text is written as it came. */
function readText(element: HTMLElement, tag: string): Node {
  // Taken before dropLastBreak changes the element, so the kept HTML still has its last break.
  const html = tag ? element.outerHTML : element.innerHTML;
  const type = tag === 'pre' ? nodes.preformatted : nodes.paragraph;
  dropLastBreak(element);
  const text = inlineParser.parse(element, {
    topNode: type.create({ ...readElement(element), tag }),
    preserveWhitespace: tag === 'pre' ? 'full' : false,
  });
  // The HTML is kept under the node itself, not its content, so it has to be the very node that is
  // returned, after the last copy.
  const open = openLastBlank(text);
  keepWriting(open, html);
  return open;
}

/** A blank at the end was written as one that doesn't break, but the next word may go to a new line. */
function openLastBlank(block: Node): Node {
  const { lastChild: last, content, childCount } = block;
  if (!last?.text?.endsWith('\u00a0')) return block;
  // "a" with a fixed blank becomes "a" with a plain one. When the block is written anew,
  // keepBlanks turns a blank at its end back.
  const blank = schema.text(`${last.text.slice(0, -1)} `, last.marks);
  return block.copy(content.replaceChild(childCount - 1, blank));
}

/** The break that ends a block only keeps an empty line open. */
function dropLastBreak(element: Element) {
  let last: globalThis.Node | null = element;
  // Goes down to the deepest last node, so a break inside a closing mark is found too. Of two
  // breaks at the end one stays, and the writer adds the other again.
  while (last?.lastChild) last = last.lastChild;
  if (last?.nodeName === 'BR') last.parentNode?.removeChild(last);
}
