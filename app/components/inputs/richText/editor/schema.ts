/*
 * Defines the document model of the editor: which nodes and marks exist, how they nest and how
 * they are drawn. Nodes and marks that stand for an element carry its original tag and attributes,
 * while HTML that isn't modelled is carried as a string. Drawing goes through toDrawnTag and
 * toDrawnAttributes, so what the view shows can be less than what attrs hold and the writer gives
 * back. The small factories supply the shared parts of a spec, and whatever a caller adds is
 * spread last and wins.
 */
import {
  type Attrs,
  type DOMOutputSpec,
  type Mark,
  type MarkSpec,
  type Node,
  type NodeSpec,
  Schema,
} from 'prosemirror-model';

import { toDrawnAttributes, toDrawnTag } from '../../html/allowed';

/** What an element was written as. It is kept whole, although only what is known of it is drawn. */
export interface Written extends Attrs {
  /** Empty for text that stands in no block of its own, as in "<li>text</li>". */
  tag: string;
  /**
   * In the order in which they were written, which is also the order they are written back in.
   */
  attributes: Record<string, string>;
}

export const readElement = (element: Element): Written => ({
  tag: element.localName,
  attributes: Object.fromEntries(
    Array.from(element.attributes, ({ name, value }) => [name, value]),
  ),
});

/** The same with another value for an attribute, which stays in its place, or without it. */
export function withAttribute({ tag, attributes }: Written, name: string, value?: string): Written {
  // A new object is made, because nodes share their attrs and must not be changed in place. A name
  // that isn't there yet goes to the end.
  const { [name]: _, ...others } = attributes;
  return { tag, attributes: value === undefined ? others : { ...attributes, [name]: value } };
}

/**
 * The defaults let a node be created with null for attrs: an item is then an "li" without
 * attributes. The empty object is shared by all such nodes, so it must never be written to.
 */
const attrsFor = (tag: string) => ({ tag: { default: tag }, attributes: { default: {} } });

function draw({ attrs }: Node | Mark, tag: string): [string, Record<string, string>] {
  return [tag, toDrawnAttributes(tag, attrs.attributes)];
}

function createMark(tag: string, ...synonyms: string[]): MarkSpec {
  // Synonyms are read as the same mark, but each keeps its tag: text in a "b" is bold and is
  // written back as "b", not "strong".
  return {
    attrs: attrsFor(tag),
    parseDOM: [tag, ...synonyms].map((name) => ({ tag: name, getAttrs: readElement })),
    toDOM: (mark) => [...draw(mark, toDrawnTag(mark.attrs.tag) ?? 'span'), 0],
  };
}

const createBlock = (tag: string, content: string, rest?: NodeSpec): NodeSpec => ({
  group: 'block',
  content,
  attrs: attrsFor(tag),
  // The 0 marks the place where prosemirror puts the content. Leaves are drawn without it.
  toDOM: (node) => [...draw(node, toDrawnTag(node.attrs.tag) ?? 'div'), 0],
  ...rest,
});

const createLeaf = (tag: string, rest: NodeSpec): NodeSpec => ({
  attrs: attrsFor(tag),
  parseDOM: [{ tag, getAttrs: readElement }],
  toDOM: (node) => draw(node, tag),
  ...rest,
});

const inline: NodeSpec = { group: 'inline', inline: true };

/** What the text can neither show nor change: its HTML, written back as it was. */
const carried: NodeSpec = {
  attrs: { html: {} },
  atom: true,
  selectable: false,
  toDOM: () => ['span', { class: 'carried' }],
};

/**
 * Having the attribute makes the task, not its value: "false" is a task that isn't done.
 */
export const isTask = ({ attrs }: Node) => 'data-checked' in attrs.attributes;

/**
 * Only counts up, so each drawing of a task gets an id that no other has, and the box's
 * aria-labelledby finds its own text.
 */
let taskCount = 0;

function drawItem(node: Node): DOMOutputSpec {
  const [tag, look] = draw(node, 'li');
  if (!isTask(node)) return [tag, look, 0];
  taskCount += 1;
  const id = `task-${taskCount}`;
  // Any value but "true" is drawn without a tick.
  const isChecked = node.attrs.attributes['data-checked'] === 'true';
  // toggleBox relies on this shape: the class "task" on the item and the text's element right
  // after the box.
  const box = { type: 'checkbox', contenteditable: 'false', 'aria-labelledby': id };
  return [
    tag,
    { ...look, class: 'task' },
    ['input', { ...box, ...(isChecked && { checked: '' }) }],
    ['div', { id }, 0],
  ];
}

const headings = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];

/**
 * The order counts. The paragraph is the first block, so prosemirror picks it where it has to fill
 * in a block, and marks that stand earlier are put around later ones, a link outermost. With empty
 * excludes, several "element" marks can lie on the same text. Those with an empty parseDOM come
 * only from rules elsewhere.
 */
export const schema = new Schema({
  nodes: {
    doc: { content: 'block+' },
    /** Any block that holds only text, headings too. */
    paragraph: createBlock('p', 'inline*', {
      parseDOM: ['p', 'div', ...headings].map((tag) => ({ tag, getAttrs: readElement })),
      // Text from a "div", or with an empty tag, is drawn as "p" but keeps its own tag in attrs.
      toDOM: (node) => [...draw(node, headings.includes(node.attrs.tag) ? node.attrs.tag : 'p'), 0],
    }),
    preformatted: createBlock('pre', 'inline*', {
      code: true,
      defining: true,
      parseDOM: [{ tag: 'pre', preserveWhitespace: 'full', getAttrs: readElement }],
    }),
    rule: createLeaf('hr', { group: 'block' }),
    list: createBlock('ul', '(item | list)*', {
      parseDOM: ['ul', 'ol'].map((tag) => ({ tag, getAttrs: readElement })),
    }),
    item: createBlock('li', 'block+', {
      group: '',
      defining: true,
      parseDOM: [{ tag: 'li', getAttrs: readElement }],
      toDOM: drawItem,
    }),
    /** Any block that holds other blocks, quotes too. */
    container: createBlock('blockquote', 'block+', {
      defining: true,
      parseDOM: [{ tag: 'blockquote', getAttrs: readElement }],
    }),
    /** A table, its groups and its rows. */
    grid: createBlock('table', '(grid | cell | columns)*', { isolating: true }),
    cell: createBlock('td', 'block+', { group: '', isolating: true }),
    columns: { ...carried, toDOM: () => ['colgroup'] },
    image: createLeaf('img', { ...inline, draggable: true }),
    break: createLeaf('br', { ...inline, selectable: false, linebreakReplacement: true }),
    checkbox: createLeaf('input', {
      ...inline,
      parseDOM: [{ tag: 'input[type=checkbox]', getAttrs: readElement }],
      // As in HTML, "checked" counts by being there, whatever its value.
      toDOM: ({ attrs }) => [
        'input',
        { type: 'checkbox', ...('checked' in attrs.attributes && { checked: '' }) },
      ],
    }),
    carried: { ...carried, ...inline },
    text: { group: 'inline' },
  },
  marks: {
    link: {
      ...createMark('a'),
      inclusive: false,
      parseDOM: [{ tag: 'a[href]', getAttrs: readElement }],
    },
    /** Any other element around text. */
    element: { ...createMark('span'), excludes: '', parseDOM: [] },
    color: { ...createMark('span'), parseDOM: [] },
    highlight: createMark('mark'),
    bold: createMark('strong', 'b'),
    italic: createMark('em', 'i'),
    underline: createMark('u'),
    strike: createMark('s', 'del', 'strike'),
    code: createMark('code'),
  },
});

/**
 * Types are compared by identity, so nodes have to come from this one schema.
 */
export const { nodes, marks } = schema;
