import { useState } from 'react';

import { HtmlPage } from '@/platform/htmlPage';

import { sanitiseHtml } from '../html/sanitiseHtml';
import { buildEditorPage, type EditorMessage } from './editorPage';

interface RichTextPageProps {
  /** For those who can't see it. */
  label: string;
  /** What the editor starts with; later changes have no effect. */
  content: string;
  /** Gets the HTML after each edit. */
  onChange: (html: string) => void;
  testID?: string;
}

/** A long formatted text that fills its place, with the tools below it. */
export function RichTextPage({ label, content, onChange, testID }: RichTextPageProps) {
  const [page] = useState(() =>
    buildEditorPage({ content, placeholder: '', label, fillsPage: true }),
  );

  function receive(text: string) {
    const message: EditorMessage = JSON.parse(text);
    if (message.type === 'change') onChange(sanitiseHtml(message.html ?? ''));
  }
  return <HtmlPage html={page} onMessage={receive} testID={testID} style={{ flex: 1 }} />;
}
