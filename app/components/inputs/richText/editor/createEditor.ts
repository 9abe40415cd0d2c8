import { dropCursor } from 'prosemirror-dropcursor';
import { gapCursor } from 'prosemirror-gapcursor';
import { history } from 'prosemirror-history';
import { keymap } from 'prosemirror-keymap';
import type { Node } from 'prosemirror-model';
import { EditorState } from 'prosemirror-state';
import { EditorView } from 'prosemirror-view';

import { toHtml } from '../../html/toHtml';
import { cleanRecord } from './cleaning';
import { clipboard } from './clipboard';
import { getCommand, readTools } from './commands';
import { keys } from './keys';
import { readEachBlock } from './reading';
import { schema } from './schema';
import { createSelection, findLine } from './selection';
import { toggleBox } from './toggleBox';
import type { Tool, ToolValues } from './tools';
import { writeBlocks } from './writing';

export interface EditorStart {
  /** HTML, or plain text. */
  content: string;
  /** What has been made of it since, if anything. */
  edited?: string;
  placeholder: string;
  /** Drawn above the text, or only for those who can't see it. */
  label: string;
  /** A long text that scrolls within its place. Else it is as high as it needs to be. */
  fillsPage?: boolean;
}

export interface EditorEvents {
  /** Gets the HTML after each edit; of a text that is again as it was, exactly `content`. */
  onChange: (html: string) => void;
  /** Gets what holds where the caret is now. */
  onTools: (values: ToolValues) => void;
  onFocus: () => void;
  onBlur: () => void;
}

export interface Editor {
  use: (tool: Tool, value?: string) => void;
  focus: () => void;
  /** Scrolls to the line that is written in. */
  reveal: () => void;
  /** Shows another text. Who is writing goes on in their line. */
  replace: (content: string) => void;
  destroy: () => void;
}

const BLOCKS_PER_STEP = 25;

const isEmpty = ({ childCount, firstChild }: Node) =>
  childCount === 1 && firstChild?.type.name === 'paragraph' && firstChild.content.size === 0;

const openBlocks = (html: string) =>
  html ? readEachBlock(cleanRecord(toHtml(html))) : [schema.nodes.paragraph.create()].values();

const openText = (html: string) => schema.nodes.doc.create(null, Array.from(openBlocks(html)));

/** A formatted text that can be written in. What it doesn't know of the text stays in it. */
export function createEditor(
  place: HTMLElement,
  { content, edited, placeholder, label, fillsPage }: EditorStart,
  { onChange, onTools, onFocus, onBlur }: EditorEvents,
): Editor {
  const blocks = openBlocks(edited ?? content);
  let isWhole = false;
  let given = content;
  /** What `given` reads as. */
  let start: Node | undefined;

  function take(): Node[] {
    const step: Node[] = [];
    while (!isWhole && step.length < BLOCKS_PER_STEP) {
      const { value, done } = blocks.next();
      if (value) step.push(value);
      isWhole = done === true;
    }
    return step;
  }

  const look = fillsPage ? 'page' : label && 'labelled';
  let filling: ReturnType<typeof setTimeout> | undefined;

  const plugins = [history(), keymap(keys), dropCursor(), gapCursor()];

  function write(doc: Node) {
    start ??= openText(given);
    if (doc.eq(start)) return given;
    return isEmpty(doc) ? '' : writeBlocks(doc.content);
  }

  const view = new EditorView(place, {
    state: EditorState.create({ doc: schema.nodes.doc.create(null, take()), plugins }),
    ...clipboard,
    createSelectionBetween: createSelection,
    // Nobody types before the text is whole.
    editable: () => isWhole,
    attributes: ({ doc }) => ({
      class: `rich-text ${look} ${isEmpty(doc) ? 'empty' : ''}`,
      role: 'textbox',
      'aria-multiline': 'true',
      'aria-label': label || placeholder,
      'data-placeholder': placeholder,
    }),
    handleDOMEvents: {
      click: toggleBox,
      focus: () => void onFocus(),
      blur: () => void onBlur(),
    },
    dispatchTransaction(tr) {
      view.updateState(view.state.apply(tr));
      if (tr.getMeta('isFilling')) return;
      onTools(readTools(view.state));
      if (tr.docChanged) onChange(write(view.state.doc));
    },
  });

  function goOn() {
    if (!isWhole) filling = setTimeout(fill);
    else if ((edited ?? content) === content) start = view.state.doc;
  }

  // A text of many pages comes in parts, so that the app answers meanwhile.
  function fill() {
    const { tr } = view.state;
    tr.insert(tr.doc.content.size, take())
      .setMeta('isFilling', true)
      .setMeta('addToHistory', false);
    view.dispatch(tr);
    goOn();
  }
  goOn();

  return {
    use(tool, value) {
      getCommand(tool, value)(view.state, view.dispatch);
      view.focus();
    },
    focus: () => view.focus(),
    reveal() {
      if (!view.isDestroyed) view.dispatch(view.state.tr.scrollIntoView());
    },
    replace(html) {
      if (html === given) return;
      clearTimeout(filling);
      isWhole = true;
      given = html;
      start = openText(html);
      const selection = findLine(start, view.state.selection);
      view.updateState(EditorState.create({ doc: start, selection, plugins }));
      onTools(readTools(view.state));
      // What was typed on the way here is not in this text.
      onChange(html);
    },
    destroy() {
      clearTimeout(filling);
      view.destroy();
    },
  };
}
