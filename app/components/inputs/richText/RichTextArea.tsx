import { useRef, useState } from 'react';
import { View } from 'react-native';

import { HtmlPage } from '@/platform/htmlPage';
import type { HtmlPageHandle } from '@/platform/htmlPage.types';

import { useActiveEditor } from './activeEditor';
import type { Editor } from './editor/createEditor';
import { buildPage } from './phone/buildPage';
import type { MessageFromPage, MessageToPage } from './phone/messages';
import { useVisibleCaret } from './phone/useVisibleCaret';
import type { RichTextProps } from './RichText';

const LINE = 30;

/** The text itself: on phones a page of its own. */
export function RichTextArea({ onChange, onFocus, onBlur, testID, ...start }: RichTextProps) {
  const [html] = useState(() => buildPage(start));
  const [height, setHeight] = useState(LINE);
  const page = useRef<HtmlPageHandle>(null);
  const [editor] = useState(() => {
    const post = (message: MessageToPage) => page.current?.postMessage(JSON.stringify(message));
    const handle: Omit<Editor, 'destroy'> = {
      use: (tool, value) => post({ tool, value }),
      focus: () => post({ call: 'focus' }),
      reveal: () => post({ call: 'reveal' }),
    };
    return { current: handle };
  });
  const active = useActiveEditor(editor);

  const { place, setCaret } = useVisibleCaret();

  function receive(text: string) {
    const message: MessageFromPage = JSON.parse(text);
    switch (message.type) {
      case 'change':
        return onChange?.(message.html);
      case 'tools':
        return active.onTools(message.values);
      case 'height':
        return setHeight(message.height);
      case 'caret':
        return setCaret(message);
      case 'focus':
        active.onFocus();
        return onFocus?.();
      case 'blur':
        setCaret(undefined);
        active.onBlur();
        return onBlur?.();
    }
  }

  return (
    <View ref={place} style={start.fillsPage && { flex: 1 }}>
      <HtmlPage
        ref={page}
        html={html}
        onMessage={receive}
        testID={testID}
        style={start.fillsPage ? { flex: 1 } : { height }}
      />
    </View>
  );
}
