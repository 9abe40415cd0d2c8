/*
 * Turns each tool into a ProseMirror command, and reads from a state what holds at its selection.
 * `getCommand` gives a tool its value and returns the command, which changes something only if it
 * gets a `dispatch`. Lists, quotes and headings change blocks; colours and links are marks on the
 * text. `readTools` finds lists and quotes with the same helpers as the commands do.
 */
import { toggleMark, wrapIn } from 'prosemirror-commands';
import { redo, redoDepth, undo, undoDepth } from 'prosemirror-history';
import type { MarkType, Node, ResolvedPos } from 'prosemirror-model';
import { liftListItem, wrapInList } from 'prosemirror-schema-list';
import {
  AllSelection,
  type Command,
  type EditorState,
  Selection,
  TextSelection,
  type Transaction,
} from 'prosemirror-state';
import { liftTarget } from 'prosemirror-transform';

import { readStyles } from '../../html/allowed';
import { isTask, marks, nodes, type Written, withAttribute } from './schema';
import type { Tool, ToolValues } from './tools';

type ListKind = 'bullets' | 'numbers' | 'tasks';

interface Found {
  node: Node;
  position: number;
}

/**
 * Goes from the innermost node outwards, so of nested lists the nearest counts. Depth 0 is the
 * document itself, which has no position before it.
 */
function findAround($from: ResolvedPos, isWanted: (node: Node) => boolean): Found | undefined {
  for (let depth = $from.depth; depth > 0; depth--) {
    const node = $from.node(depth);
    if (isWanted(node)) return { node, position: $from.before(depth) };
  }
  return undefined;
}

const findList = ($from: ResolvedPos) => findAround($from, ({ type }) => type === nodes.list);

const isQuote = ({ type, attrs }: Node) => type === nodes.container && attrs.tag === 'blockquote';

/**
 * The first item decides, before the tag does: a list that begins with a task counts as tasks even
 * if later items are none.
 */
function getKind({ attrs, firstChild }: Node): ListKind {
  if (firstChild && firstChild.type === nodes.item && isTask(firstChild)) return 'tasks';
  return attrs.tag === 'ol' ? 'numbers' : 'bullets';
}

function setKind(tr: Transaction, kind: ListKind) {
  // Read from the transaction, not the state, so that a list which `wrapInList` has just added to
  // it is found.
  const list = findList(tr.selection.$from);
  if (!list) return tr;
  const isTaskList = kind === 'tasks';
  const written = { ...list.node.attrs, tag: kind === 'numbers' ? 'ol' : 'ul' } as Written;
  const attrs = withAttribute(written, 'data-type', isTaskList ? 'taskList' : undefined);
  tr.setNodeMarkup(list.position, undefined, attrs);
  // Only attributes change, so offsets in the old list stay right. With the list at 5 and a first
  // item of size 7, the second item is at 5 + 1 + 7 = 13.
  list.node.forEach((item, offset) => {
    // An item that is already of the wanted kind is left alone, so a task keeps its check.
    if (item.type !== nodes.item || isTask(item) === isTaskList) return;
    const type = withAttribute(
      item.attrs as Written,
      'data-type',
      isTaskList ? 'taskItem' : undefined,
    );
    const checked = withAttribute(type, 'data-checked', isTaskList ? 'false' : undefined);
    tr.setNodeMarkup(list.position + 1 + offset, undefined, checked);
  });
  return tr;
}

/** All of a text has no block around it; the blocks that it begins and ends with do. */
function selectTexts(state: EditorState) {
  const { doc, selection, tr } = state;
  if (!(selection instanceof AllSelection)) return state;
  const { $from } = Selection.atStart(doc);
  // The view never shows this state. A transaction made from it still fits the view's own, as the
  // document is the same.
  return state.apply(tr.setSelection(TextSelection.between($from, Selection.atEnd(doc).$to)));
}

function toggleList(kind: ListKind): Command {
  return (current, dispatch) => {
    const state = selectTexts(current);
    const list = findList(state.selection.$from);
    // The kind is set in the transaction that wraps, so one undo takes back both. Without
    // `dispatch` nothing is passed on, and the library only answers whether wrapping is possible.
    if (!list)
      return wrapInList(nodes.list)(state, dispatch && ((tr) => dispatch(setKind(tr, kind))));
    if (getKind(list.node) === kind) return liftListItem(nodes.item)(state, dispatch);
    dispatch?.(setKind(state.tr, kind));
    return true;
  };
}

const toggleQuote: Command = (current, dispatch) => {
  const state = selectTexts(current);
  const { $from, $to } = state.selection;
  // Null unless one quote holds both ends of the selection; then the text is wrapped.
  const range = $from.blockRange($to, isQuote);
  if (!range) return wrapIn(nodes.container)(state, dispatch);
  const depth = liftTarget(range);
  if (depth === null) return false;
  dispatch?.(state.tr.lift(range, depth).scrollIntoView());
  return true;
};

const setHeading =
  (tag: string): Command =>
  ({ tr, selection }, dispatch) => {
    const { from, to } = selection;
    // A heading is a paragraph with another tag; its other attributes stay.
    dispatch?.(tr.setBlockType(from, to, nodes.paragraph, ({ attrs }) => ({ ...attrs, tag })));
    return true;
  };

/** Takes a style also from the elements that other programs have written it in. */
function dropStyle(tr: Transaction, from: number, to: number, name: string) {
  // Walks the document as it was at the start. Changing marks moves nothing, so its positions hold
  // for the transaction too.
  tr.doc.nodesBetween(from, to, (node, position) => {
    for (const mark of node.marks) {
      const written = mark.attrs as Written;
      const { style = '' } = written.attributes;
      if (mark.type !== marks.element || !readStyles(style)[name]) continue;
      const others = style.split(';').filter((declaration) => !readStyles(declaration)[name]);
      // Cuts the piece to the selection: of a node at 10 with size 8 and a selection from 12 to
      // 30, 12 to 18 is changed.
      const start = Math.max(from, position);
      const end = Math.min(to, position + node.nodeSize);
      const changed = withAttribute(written, 'style', others.join(';') || undefined);
      tr.removeMark(start, end, mark).addMark(start, end, marks.element.create(changed));
    }
  });
}

/** Gives the selected text a colour, or takes it away. */
function setColor(type: MarkType, name: string, color: string): Command {
  // An empty colour leaves `mark` empty, which below means taking the colour away.
  const mark = color && type.create({ attributes: { style: `${name}: ${color}` } });
  return ({ tr, selection }, dispatch) => {
    // With only a caret there is no text to mark, so the change waits for what is typed next.
    if (selection.empty) {
      dispatch?.(mark ? tr.addStoredMark(mark) : tr.removeStoredMark(type));
      return true;
    }
    const { from, to } = selection;
    if (mark) tr.addMark(from, to, mark);
    else dropStyle(tr.removeMark(from, to, type), from, to, name);
    dispatch?.(tr.scrollIntoView());
    return true;
  };
}

/** The selected text, or all of the link that the caret is in. */
function findLink({ selection: { $from, from, to, empty } }: EditorState) {
  const range = { from, to };
  const link = marks.link.isInSet($from.marksAcross($from) ?? []);
  if (!empty || !link) return range;
  // Other marks split a link into several children, so neighbours with the same link are joined.
  // If a block's content starts at 1, its link pieces span 3 to 7 and 7 to 12, and the caret is at
  // 8, then `start` stays 3 and the range is 4 to 13.
  let start = -1;
  $from.parent.forEach((child, offset) => {
    const end = offset + child.nodeSize;
    if (!link.isInSet(child.marks)) start = -1;
    else if (start < 0) start = offset;
    if (start < 0 || start > $from.parentOffset || end < $from.parentOffset) return;
    range.from = $from.start() + start;
    range.to = $from.start() + end;
  });
  return range;
}

function setLink(href: string): Command {
  return (state, dispatch) => {
    const { tr, schema } = state;
    const { from, to } = findLink(state);
    if (!href) dispatch?.(tr.removeMark(from, to, marks.link));
    else {
      const mark = marks.link.create({ attributes: { href } });
      // With nothing selected and no link around the caret, the address itself becomes the text.
      if (from === to) tr.insert(from, schema.text(href, [mark]));
      else tr.addMark(from, to, mark);
      dispatch?.(tr);
    }
    return true;
  };
}

const insertImage =
  (src: string): Command =>
  ({ tr }, dispatch) => {
    dispatch?.(
      tr.replaceSelectionWith(nodes.image.create({ attributes: { src } })).scrollIntoView(),
    );
    return true;
  };

const commands: Record<Tool, (value: string) => Command> = {
  bold: () => toggleMark(marks.bold),
  italic: () => toggleMark(marks.italic),
  underline: () => toggleMark(marks.underline),
  strike: () => toggleMark(marks.strike),
  code: () => toggleMark(marks.code),
  heading: (level) => setHeading(level || 'p'),
  bullets: () => toggleList('bullets'),
  numbers: () => toggleList('numbers'),
  tasks: () => toggleList('tasks'),
  quote: () => toggleQuote,
  link: setLink,
  image: insertImage,
  color: (color) => setColor(marks.color, 'color', color),
  highlight: (color) => setColor(marks.highlight, 'background-color', color),
  undo: () => undo,
  redo: () => redo,
};

/**
 * Without a value, colours and links are taken away and a heading becomes a plain paragraph.
 */
export const getCommand = (tool: Tool, value = '') => commands[tool](value);

/** Has to answer for each tool: one that is forgotten would never show that it holds. */
export function readTools(state: EditorState): Record<Tool, ToolValues[Tool]> {
  const { $from, from, to, empty } = state.selection;
  // Stored marks come first: after a press on bold with only a caret, they are what the next
  // letter gets.
  const around = state.storedMarks ?? $from.marks();
  const find = (type: MarkType) => {
    let found = empty ? type.isInSet(around) : undefined;
    // In a selection the first marked piece is enough for a tool to hold, even if the rest lacks
    // the mark.
    state.doc.nodesBetween(from, to, (node) => {
      if (!empty) found ??= type.isInSet(node.marks);
    });
    return found;
  };
  const styleOf = (type: MarkType, style: string) =>
    readStyles(find(type)?.attrs.attributes.style ?? '')[style];
  const list = findList($from);
  const kind = list && getKind(list.node);
  const { tag } = $from.parent.attrs;
  return {
    bold: Boolean(find(marks.bold)),
    italic: Boolean(find(marks.italic)),
    underline: Boolean(find(marks.underline)),
    strike: Boolean(find(marks.strike)),
    code: Boolean(find(marks.code)),
    heading: /^h\d$/.test(tag) && tag,
    bullets: kind === 'bullets',
    numbers: kind === 'numbers',
    tasks: kind === 'tasks',
    quote: findAround($from, isQuote) !== undefined,
    link: find(marks.link)?.attrs.attributes.href,
    image: false,
    color: styleOf(marks.color, 'color'),
    highlight: styleOf(marks.highlight, 'background-color') ?? Boolean(find(marks.highlight)),
    undo: undoDepth(state) > 0,
    redo: redoDepth(state) > 0,
  };
}
