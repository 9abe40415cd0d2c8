/*
 * Builds a whole HTML page, as one string, that holds an editable text and a row of formatting
 * buttons. The content is cleaned and put into a template, from which the page's script moves it
 * into the text. From then on the script works alone and tells the app about changes, height and
 * focus through postToApp, as JSON in the shape of EditorMessage. Editing itself is left to the
 * browser's execCommand.
 */
import { palette } from '@/design-system/palette';
import { POST_TO_APP } from '@/platform/htmlPage.types';

import { sanitiseHtml } from '../html/sanitiseHtml';
import { toHtml } from '../html/toHtml';
import { INPUT_FONT_SIZE } from '../InputValue';
import { editorFont } from './editorFont';

export interface EditorMessage {
  /**
   * "focus" and "blur" come without further fields, and only when the focus enters or leaves the
   * page as a whole.
   */
  type: 'change' | 'height' | 'focus' | 'blur';
  /**
   * With "change" only. Empty when nothing but an empty line is left.
   */
  html?: string;
  /**
   * With "height" only: text and tools together, in whole CSS pixels, rounded up, and sent only
   * when it differs from the last one.
   */
  height?: number;
}

/**
 * The rule for the tools within ".page" is more specific than the one that hides them, so on a
 * page that fills its space they are shown all the time. Elsewhere they wait for the class
 * "shown".
 */
const styles = `
  ${editorFont}
  * { box-sizing: border-box; }
  body { margin: 0; font: ${INPUT_FONT_SIZE}px/20px Roboto, system-ui, sans-serif; color: ${palette.gray900}; }
  #text { min-height: 30px; padding: 0 11px 10px; outline: none; overflow-wrap: anywhere; }
  /* Below the field's label. */
  .labelled #text { padding-top: 7px; padding-bottom: 3px; }
  #text.empty::before {
    content: attr(data-placeholder); float: left; height: 0; color: ${palette.gray600};
    pointer-events: none;
  }
  /* A text that fills its page scrolls above the tools. */
  .page { display: flex; flex-direction: column; height: 100vh; font-size: 16px; line-height: 24px; }
  .page #text { flex: 1; overflow-y: auto; padding: 16px; }
  .page #text > * + * { margin-top: 8px; }
  .page #tools { display: flex; justify-content: center; border-top: 1px solid ${palette.gray200}; }
  ul, ol { margin: 0; padding-left: 24px; }
  p { margin: 0; }
  #tools { display: none; gap: 4px; padding: 2px 7px; }
  #tools.shown { display: flex; }
  button {
    width: 36px; height: 32px; border: 0; border-radius: 4px; background: none;
    font: inherit; color: ${palette.gray600};
  }
  button.on { background: ${palette.blueLight}; color: ${palette.blueDark}; }
`;

/**
 * The id is the name that the script gives to execCommand and queryCommandState. One that ends in
 * "List" also makes the script put the caret back.
 */
const tools = [
  ['bold', '<b>B</b>'],
  ['italic', '<i>I</i>'],
  ['underline', '<u>U</u>'],
  ['insertUnorderedList', '•'],
  ['insertOrderedList', '1.'],
].map(([command, sign]) => `<button type="button" id="${command}">${sign}</button>`);

/**
 * Runs at the end of the body, when the elements it looks up exist. The caret is kept as a count
 * of characters from the start of the text: with paragraphs "ab" and "cd" and the caret after "c"
 * it is 3, and setCaret passes the 2 of "ab" and stops at 1 in "cd". Filling takes 25 nodes at a
 * time, so 60 need three rounds. Only after the last one can the text be edited and is its height
 * measured.
 */
const script = `
  ${POST_TO_APP}
  const text = document.getElementById('text');
  const tools = document.getElementById('tools');
  const post = (type, rest) => postToApp(JSON.stringify({ type, ...rest }));
  let lastHeight = 0;
  let hiding;

  function measure() {
    const height = Math.ceil(text.offsetHeight + tools.offsetHeight);
    if (height !== lastHeight) post('height', { height });
    lastHeight = height;
  }
  function showState() {
    // An emptied text keeps a line break.
    text.classList.toggle('empty', !text.textContent && !text.querySelector('li, hr, table, * + *'));
    for (const tool of tools.children) {
      const isOn = document.queryCommandState(tool.id);
      tool.classList.toggle('on', isOn);
      tool.ariaPressed = isOn;
    }
  }
  function change() {
    showState();
    post('change', { html: text.classList.contains('empty') ? '' : text.innerHTML });
  }

  // Chromium moves the caret to the start of a line that becomes part of a list.
  function readCaret() {
    const { anchorNode, anchorOffset, isCollapsed } = getSelection();
    if (!isCollapsed || anchorNode.nodeType !== Node.TEXT_NODE || !anchorOffset) return 0;
    const before = new Range();
    before.setStart(text, 0);
    before.setEnd(anchorNode, anchorOffset);
    return before.toString().length;
  }
  function setCaret(offset) {
    const nodes = document.createTreeWalker(text, NodeFilter.SHOW_TEXT);
    while (nodes.nextNode()) {
      const { length } = nodes.currentNode;
      if (offset <= length) return getSelection().collapse(nodes.currentNode, offset);
      offset -= length;
    }
  }

  document.execCommand('defaultParagraphSeparator', false, 'p');
  text.addEventListener('input', change);
  // Between the text and its tools the focus stays within the field.
  document.addEventListener('focusin', ({ relatedTarget }) => {
    if (relatedTarget) return;
    clearTimeout(hiding);
    tools.classList.add('shown');
    post('focus');
  });
  document.addEventListener('focusout', ({ relatedTarget }) => {
    if (relatedTarget) return;
    post('blur');
    // Later, so that what was pressed outside is still there when the finger lifts.
    hiding = setTimeout(() => tools.classList.remove('shown'), 300);
  });
  // Formats of other programs would come along otherwise.
  text.addEventListener('paste', (event) => {
    event.preventDefault();
    document.execCommand('insertText', false, event.clipboardData.getData('text/plain'));
  });
  text.addEventListener('drop', (event) => event.preventDefault());
  // The text keeps the focus and its selection.
  tools.addEventListener('mousedown', (event) => event.preventDefault());
  tools.addEventListener('click', (event) => {
    const tool = event.target.closest('button');
    if (!tool) return;
    const caret = tool.id.endsWith('List') && readCaret();
    document.execCommand(tool.id);
    if (caret) setCaret(caret);
    // Pressed by key, the tool had the focus.
    text.focus();
    showState();
  });
  document.addEventListener('selectionchange', showState);

  // A text of many pages comes in parts, so that the app answers meanwhile. Nobody types before it is whole.
  const start = document.getElementById('start').content;
  function fill() {
    text.append(...[...start.childNodes].slice(0, 25));
    if (start.hasChildNodes()) return setTimeout(fill);
    text.contentEditable = true;
    new ResizeObserver(measure).observe(document.body);
    showState();
  }
  fill();
`;

/**
 * The ampersand goes first, or those of the other replacements would be escaped again. Fit for
 * values in double quotes only.
 */
const escapeAttribute = (text: string) =>
  text.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;');

interface EditorPage {
  /**
   * Goes through toHtml and then sanitiseHtml before it enters the page.
   */
  content: string;
  /**
   * Also names the text for screen readers when the label is empty.
   */
  placeholder: string;
  /** Drawn outside the page, above the text. */
  label: string;
  /** Else it is as high as its text. */
  fillsPage?: boolean;
}

/** A page with one editable text; only its own script may run in it. */
export function buildEditorPage({
  content,
  placeholder,
  label,
  fillsPage = false,
}: EditorPage): string {
  // Filling the page wins over a label. With neither, the class is empty.
  const look = fillsPage ? 'page' : label && 'labelled';
  // Made anew for each page. The policy and the script tag have to carry the same one, or the
  // script won't run.
  const nonce = Math.random().toString(36).slice(2);
  // Whatever isn't named here is refused, so pictures in the content don't load. Styles may stand
  // inline, both in the style element and on the content's own elements.
  const policy = `default-src 'none'; font-src *; style-src 'unsafe-inline'; script-src 'nonce-${nonce}'`;
  // The policy stands before the style and script because it holds only for what follows it. The
  // text's element has nothing between its tags, since even a blank there would count as text and
  // keep the placeholder away.
  return `<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
    <meta http-equiv="Content-Security-Policy" content="${policy}">
    <style>${styles}</style>
  </head>
  <body class="${look}">
    <div id="text" role="textbox" aria-multiline="true"
      aria-label="${escapeAttribute(label || placeholder)}"
      data-placeholder="${escapeAttribute(placeholder)}"></div>
    <template id="start">${content && sanitiseHtml(toHtml(content))}</template>
    <div id="tools">${tools.join('')}</div>
    <script nonce="${nonce}">${script}</script>
  </body>
</html>`;
}
