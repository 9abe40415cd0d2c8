import type { Node, ResolvedPos } from 'prosemirror-model';
import { Selection, TextSelection } from 'prosemirror-state';
import type { EditorView } from 'prosemirror-view';

import { nodes } from './schema';

/**
 * A selection keeps to the table's cell that it began in, and one from outside takes in the whole table:
 * what is deleted would pull the cells together otherwise.
 */
export function createSelection(_: EditorView, $anchor: ResolvedPos, $head: ResolvedPos) {
  const depth = $anchor.sharedDepth($head.pos);
  const isForward = $anchor.pos < $head.pos;

  for (let inner = $anchor.depth; inner > depth; inner--) {
    if ($anchor.node(inner).type !== nodes.cell) continue;
    const edge = isForward ? $anchor.end(inner) : $anchor.start(inner);
    return TextSelection.between($anchor, $anchor.doc.resolve(edge), isForward ? -1 : 1);
  }
  for (let outer = depth + 1; outer <= $head.depth; outer++) {
    if ($head.node(outer).type !== nodes.grid) continue;
    const edge = isForward ? $head.after(outer) : $head.before(outer);
    return TextSelection.between($anchor, $head.doc.resolve(edge), isForward ? 1 : -1);
  }
  return null;
}

/** The caret's place in another text: in the last line that reads the same, else about where it was. */
export function findLine(doc: Node, { $head }: Selection): Selection {
  let position = Math.min($head.pos, doc.content.size);
  doc.descendants((node, start) => {
    if (node.isTextblock && node.eq($head.parent)) position = start + 1 + $head.parentOffset;
  });
  return Selection.near(doc.resolve(position));
}
