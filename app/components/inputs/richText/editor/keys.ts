/*
 * Lays the editor's own key bindings over prosemirror's baseKeymap. A chain tries its commands in
 * order until one returns true, so the particular cases stand before the general ones. Called
 * without dispatch, a command only answers whether it applies and changes nothing.
 */
import {
  baseKeymap,
  chainCommands,
  createParagraphNear,
  exitCode,
  liftEmptyBlock,
  newlineInCode,
  splitBlockAs,
} from 'prosemirror-commands';
import { splitListItem } from 'prosemirror-schema-list';
import type { Command } from 'prosemirror-state';

import { getCommand } from './commands';
import { isTask, nodes } from './schema';
import { toggleTask } from './toggleBox';

const insertBreak: Command = ({ tr }, dispatch) => {
  dispatch?.(tr.replaceSelectionWith(nodes.break.create()).scrollIntoView());
  return true;
};

/** The next item is written like the one before it, but a new task isn't done. */
const splitItem: Command = (state, dispatch) =>
  splitListItem(nodes.item)(
    state,
    dispatch &&
      ((tr) => {
        const { $from } = tr.selection;
        const item = $from.node(-1);
        // At the end of an item splitListItem opens the next with a default paragraph, tag "p".
        // The attributes from before the split bring back another tag, such as the empty one.
        tr.setNodeMarkup($from.before(), undefined, state.selection.$from.parent.attrs);
        if (isTask(item)) {
          // Markup changes keep all sizes, so $from still points at the item after the one above.
          const attributes = { ...item.attrs.attributes, 'data-checked': 'false' };
          tr.setNodeMarkup($from.before(-1), undefined, { ...item.attrs, attributes });
        }
        dispatch(tr);
      }),
  );

/** After a heading comes text; any other block goes on as it is. */
const splitBlock = splitBlockAs((block, isAtEnd) =>
  isAtEnd && /^h\d$/.test(block.attrs.tag) ? null : { type: block.type, attrs: block.attrs },
);

/**
 * The spread comes first so that the entries below win over it. insertBreak always returns true
 * and must end its chain.
 */
export const keys: Record<string, Command> = {
  ...baseKeymap,
  Enter: chainCommands(newlineInCode, splitItem, createParagraphNear, liftEmptyBlock, splitBlock),
  'Shift-Enter': chainCommands(newlineInCode, insertBreak),
  'Mod-Enter': chainCommands(toggleTask, exitCode),
  'Mod-b': getCommand('bold'),
  'Mod-i': getCommand('italic'),
  'Mod-u': getCommand('underline'),
  'Mod-Shift-s': getCommand('strike'),
  'Mod-e': getCommand('code'),
  'Mod-Shift-7': getCommand('numbers'),
  'Mod-Shift-8': getCommand('bullets'),
  'Mod-Shift-9': getCommand('tasks'),
  'Mod-z': getCommand('undo'),
  'Mod-y': getCommand('redo'),
  'Mod-Shift-z': getCommand('redo'),
};
