/*
 * Puts the editor straight into the app's document, whose font and styles are added once, when the
 * module loads. The editor is made in the div after the first drawing and destroyed with the
 * component. Its events reach the active editor and the props.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { useActiveEditor } from './activeEditor';
import { createEditor, type Editor, type EditorEvents } from './editor/createEditor';
import { editorStyles } from './editor/look';
import type { RichTextProps } from './RichText';
import { enterTools } from './tools/toolKeys';

const bold: string = require('@/assets/fonts/Roboto-Bold.ttf');

const style = document.createElement('style');
// The app's own texts name this face as a font of its own.
style.textContent = `
  @font-face { font-family: Roboto; font-weight: bold; src: url(${bold}); }
  ${editorStyles}
`;
document.head.append(style);

/** The text itself: in browsers a part of the app's page. */
export function RichTextArea({ onChange, onFocus, onBlur, testID, ...start }: RichTextProps) {
  const place = useRef<HTMLDivElement>(null);
  const editor = useRef<Editor>(null);
  const active = useActiveEditor(editor);

  const open = useEffectEvent((element: HTMLElement) => createEditor(element, start, events));
  const notify = useEffectEvent((name: 'onChange' | 'onFocus' | 'onBlur', html = '') =>
    ({ onChange, onFocus, onBlur })[name]?.(html),
  );
  // The editor keeps the events of the first drawing. They go through `notify`, which calls the
  // callbacks of the latest one.
  const events: EditorEvents = {
    onChange: (html) => notify('onChange', html),
    onTools: active.onTools,
    onFocus() {
      active.onFocus();
      notify('onFocus');
    },
    onBlur() {
      active.onBlur();
      notify('onBlur');
    },
  };

  useEffect(() => {
    const element = place.current as HTMLElement;
    editor.current = open(element);
    element.addEventListener('keydown', enterTools);
    return () => editor.current?.destroy();
  }, []);

  // Has to stand below the effect that makes the editor. On the first run `content` is what the
  // editor began with, so `replace` returns at once.
  useEffect(() => editor.current?.replace(start.content), [start.content]);

  return <div ref={place} data-testid={testID} className="rich-text-place" />;
}
