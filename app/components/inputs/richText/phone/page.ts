/*
 * Builds the editor in the page's body from the JSON that `buildPage` left in the `start` element,
 * then relays both ways. What the editor reports goes out through `post`, and what the app sends
 * comes in through `receive`, which turns it into calls on the editor. `ready` is posted only
 * after both listeners stand, so an answer to it finds somebody listening. Unless the text fills
 * the page, its height and the caret's place are reported too.
 */
import { createEditor, type EditorStart } from '../editor/createEditor';
import { editorStyles } from '../editor/look';
import type { MessageFromPage, MessageToPage } from './messages';

declare global {
  interface Window {
    ReactNativeWebView: { postMessage: (message: string) => void };
  }
}

/** Runs in a web view of the phones' app, where the text is a page of its own. */
const post = (message: MessageFromPage) =>
  window.ReactNativeWebView.postMessage(JSON.stringify(message));

/**
 * `buildPage` writes each `<` as a JSON escape, which parsing turns back, so a closing script tag
 * within the text can't end the element early.
 */
const start: EditorStart = JSON.parse(document.getElementById('start')?.textContent ?? '');

const style = document.createElement('style');
style.textContent = `body { margin: 0; } ${editorStyles}`;
document.head.append(style);

document.body.className = 'rich-text-place';
if (start.fillsPage) document.body.style.height = '100vh';

const editor = createEditor(document.body, start, {
  onChange: (html) => post({ type: 'change', html }),
  onTools: (values) => post({ type: 'tools', values }),
  onFocus: () => post({ type: 'focus' }),
  onBlur: () => post({ type: 'blur' }),
});

function receive(event: Event) {
  const message: MessageToPage = JSON.parse((event as MessageEvent).data);
  if ('tool' in message) return editor.use(message.tool, message.value);
  if ('content' in message) return editor.replace(message.content);
  // Only `focus` and `reveal` are left here, and both are names of methods of the editor. The
  // caret is posted afterwards because a call that leaves the selection as it was causes no
  // `selectionchange`.
  editor[message.call]();
  if (!start.fillsPage) postCaret();
}
// The platforms hand messages to different ones.
window.addEventListener('message', receive);
document.addEventListener('message', receive);
post({ type: 'ready' });

/** The app scrolls the page, and has to know which line is written in. */
function postCaret() {
  const { anchorNode, rangeCount } = getSelection() ?? {};
  if (!rangeCount || !document.hasFocus()) return;
  // A collapsed selection, as in an empty line, can have no rectangles. Then the box of the
  // element around it stands in for the caret.
  const [caret] = getSelection()?.getRangeAt(0).getClientRects() ?? [];
  const line = anchorNode instanceof Element ? anchorNode : anchorNode?.parentElement;
  const { top = 0, bottom = 0 } = caret ?? line?.getBoundingClientRect() ?? {};
  post({ type: 'caret', top, bottom });
}

if (!start.fillsPage) {
  document.addEventListener('selectionchange', postCaret);
  // The observer also reports once when it starts, so the app learns the first height without any
  // change to the text.
  new ResizeObserver(() =>
    post({ type: 'height', height: Math.ceil(document.body.offsetHeight) }),
  ).observe(document.body);
}
