import { useAtomValue } from 'jotai';

import { lazyPart } from '../../../loading/lazyScreen';
import { activeEditorAtom } from '../activeEditor';

const ToolBar = lazyPart(async () => (await import('./ToolBar')).ToolBar);

/** What the text that is being written can be formatted with. Belongs at the screen's end, above the keyboard. */
export function RichTextTools() {
  const editor = useAtomValue(activeEditorAtom);
  return editor ? <ToolBar editor={editor} /> : null;
}
