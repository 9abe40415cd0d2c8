/*
 * Ticks and unticks by changing attributes in the document. The key command and the press each
 * find the position right before the node and leave the change to toggleAt. The drawn box follows
 * from those attributes.
 */
import type { Command, EditorState, Transaction } from 'prosemirror-state';
import type { EditorView } from 'prosemirror-view';

import { isTask, nodes, type Written, withAttribute } from './schema';

/** Ticks the task or box at a position, or takes its tick away. */
function toggleAt({ doc, tr }: EditorState, position: number): Transaction {
  const node = doc.nodeAt(position);
  if (!node) return tr;
  const written = node.attrs as Written;
  const { 'data-checked': task, checked } = written.attributes;
  // A task goes from "true" to "false" and from anything else to "true". A plain box gains or
  // loses "checked" altogether.
  const change = isTask(node)
    ? withAttribute(written, 'data-checked', String(task !== 'true'))
    : withAttribute(written, 'checked', checked === undefined ? 'checked' : undefined);
  return tr.setNodeMarkup(position, undefined, change);
}

/** The task that the caret is in. */
export const toggleTask: Command = (state, dispatch) => {
  const { $from } = state.selection;
  // At depth 1 the parent is the document, which has no position before it.
  const item = $from.depth > 1 ? $from.node(-1) : undefined;
  if (item?.type !== nodes.item || !isTask(item)) return false;
  dispatch?.(toggleAt(state, $from.before(-1)));
  return true;
};

/** The box that was pressed. */
export function toggleBox(view: EditorView, event: Event) {
  const { target: box } = event;
  if (!(box instanceof HTMLInputElement)) return false;
  event.preventDefault();
  if (!view.editable) return true;
  const text = box.parentElement?.matches('.task') && box.nextElementSibling;
  // Position 0 of a task's text lies just inside the item, so before() steps out to the item
  // itself.
  const position = text
    ? view.state.doc.resolve(view.posAtDOM(text, 0)).before()
    : view.posAtDOM(box, 0);
  view.dispatch(toggleAt(view.state, position));
  return true;
}
