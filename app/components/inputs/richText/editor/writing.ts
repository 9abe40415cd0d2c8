import type { Fragment, Mark, Node } from 'prosemirror-model';

import { isTask, type Written } from './schema';

/** A block never changes, a changed text has a new one: each is written once. */
const writings = new WeakMap<Node, string>();

export const keepWriting = (block: Node, html: string) => void writings.set(block, html);

const escapeText = (text: string) =>
  text
    .replace(/&/g, '&amp;')
    .replace(/\u00a0/g, '&nbsp;')
    .replace(/</g, '&lt;')
    .replace(/>/g, '&gt;');

function open({ tag, attributes }: Written) {
  const pairs = Object.entries(attributes).map(
    ([name, value]) => ` ${name}="${escapeText(value).replace(/"/g, '&quot;')}"`,
  );
  return `<${tag}${pairs.join('')}>`;
}

const writtenOf = ({ attrs }: Node | Mark) => attrs as Written;
const isBare = ({ attrs }: Node) => attrs.tag === '';

/** The HTML of blocks that follow one another. */
export function writeBlocks(blocks: Fragment): string {
  let html = '';
  let wasBare = false;
  blocks.forEach((block) => {
    // Two texts without a block of their own would run together.
    const written = writeBlock(block);
    html += wasBare && isBare(block) ? `<p>${written || '<br>'}</p>` : written;
    wasBare = isBare(block);
  });
  return html;
}

function writeBlock(block: Node): string {
  const known = writings.get(block);
  if (known !== undefined) return known;
  const html = createWriting(block);
  writings.set(block, html);
  return html;
}

function createWriting(block: Node): string {
  if (block.type.name === 'columns') return block.attrs.html;
  const written = writtenOf(block);
  if (block.isLeaf) return open(written);
  const content = block.inlineContent ? writeText(block) : writeBlocks(block.content);
  if (isBare(block)) return content;
  return `${open(written)}${isTask(block) ? withBox(block, content) : content}</${written.tag}>`;
}

function withBox({ attrs }: Node, content: string) {
  const checked = attrs.attributes['data-checked'] === 'true' ? ' checked="checked"' : '';
  return `<label><input type="checkbox"${checked}><span></span></label><div>${content}</div>`;
}

function writeText(block: Node): string {
  let html = '';
  let around: readonly Mark[] = [];

  function moveInto(marks: readonly Mark[]) {
    let shared = 0;
    while (shared < around.length && marks[shared] && around[shared]?.eq(marks[shared] as Mark))
      shared += 1;
    for (const mark of around.slice(shared).reverse()) html += `</${mark.attrs.tag}>`;
    for (const mark of marks.slice(shared)) html += open(writtenOf(mark));
    around = marks;
  }

  block.forEach((node) => {
    moveInto(node.marks);
    html += writeInline(node, block);
  });
  moveInto([]);
  // Else an empty line, or one after a last break, would have no height.
  const isOpen = block.lastChild ? block.lastChild.type.name === 'break' : !isBare(block);
  return isOpen ? `${html}<br>` : html;
}

/** HTML drops a blank before another one or at a block's end, unless it is one that doesn't break. */
const keepBlanks = (text: string, isLast: boolean) =>
  text.replace(isLast ? / (?= |$)/g : / (?= )/g, '\u00a0');

function writeInline(node: Node, { type, lastChild }: Node): string {
  const { text = '' } = node;
  if (node.isText) return escapeText(type.spec.code ? text : keepBlanks(text, node === lastChild));
  return node.type.name === 'carried' ? node.attrs.html : open(writtenOf(node));
}
