/*
 * Shows the text in an HTML page of its own and exchanges JSON messages with it. Tools, calls and
 * a new `content` go in through `post`. What the page tells comes back through `receive`, which
 * hands it to the props, to the active editor or into state. When the page ends, another is built
 * from the last HTML it told.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { HtmlPage } from '@/platform/htmlPage';
import type { HtmlPageHandle } from '@/platform/htmlPage.types';

import { type ActiveHandle, useActiveEditor } from './activeEditor';
import { buildPage } from './phone/buildPage';
import type { MessageFromPage, MessageToPage } from './phone/messages';
import { useVisibleCaret } from './phone/useVisibleCaret';
import type { RichTextProps } from './RichText';

const LINE = 30;

/** The text itself: on phones a page of its own. */
export function RichTextArea({ onChange, onFocus, onBlur, testID, ...start }: RichTextProps) {
  // Built once from the first props; a later `content` reaches the page as a message, so the page
  // isn't loaded anew.
  const [page, setPage] = useState(() => ({ number: 0, html: buildPage(start) }));
  const latest = useRef(start.edited);
  const [height, setHeight] = useState(LINE);
  const view = useRef<HtmlPageHandle>(null);
  const [post] = useState(
    () => (message: MessageToPage) => view.current?.postMessage(JSON.stringify(message)),
  );
  // The same object for as long as the component lives: `useActiveEditor` knows by it who holds
  // the focus.
  const [editor] = useState(() => {
    const handle: ActiveHandle = {
      use: (tool, value) => post({ tool, value }),
      focus: () => post({ call: 'focus' }),
      reveal: () => post({ call: 'reveal' }),
    };
    return { current: handle };
  });
  const active = useActiveEditor(editor);

  const { place, setCaret } = useVisibleCaret();

  useEffect(() => post({ content: start.content }), [post, start.content]);

  function receive(text: string) {
    const message: MessageFromPage = JSON.parse(text);
    switch (message.type) {
      case 'ready':
        // It may have changed while the page was loading.
        return post({ content: start.content });
      case 'change':
        latest.current = message.html;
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
        return leave();
    }
  }

  function leave() {
    setCaret(undefined);
    active.onBlur();
    onBlur?.();
  }

  /** In the background the system may end a page to save memory. What is typed was told with each letter. */
  function buildAnew() {
    // A page that has ended can't tell of a blur, so the caret and the hold on the tools are given
    // up here.
    leave();
    const html = buildPage({ ...start, edited: latest.current });
    // iPhones tell it once more of the page that has gone.
    setPage((now) => (now === page ? { number: now.number + 1, html } : now));
  }

  return (
    <View ref={place} style={start.fillsPage && { flex: 1 }}>
      <HtmlPage
        key={page.number}
        ref={view}
        html={page.html}
        onMessage={receive}
        onEnd={buildAnew}
        testID={testID}
        style={start.fillsPage ? { flex: 1 } : { height }}
      />
    </View>
  );
}
