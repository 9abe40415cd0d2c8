import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { lazyPart } from '../../loading/lazyScreen';
import { sanitiseHtml } from '../html/sanitiseHtml';
import { InputBorder } from '../InputBorder';
import { InputLabel } from '../InputLabel';
import { buildEditorPage, type EditorMessage } from './editorPage';

// A web view is more than most screens with inputs need.
const HtmlPage = lazyPart(
  async () => (await import('@/platform/htmlPage')).HtmlPage,
  ({ style }) => <View style={style} />,
);

interface RichEditorProps {
  label?: string;
  placeholder?: string;
  /** What the editor starts with; later changes have no effect. */
  content?: string | null;
  /** Gets the HTML after each edit. */
  onChange?: (html: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  testID?: string;
}

const MIN_HEIGHT = 40;
const PADDING_TOP = 10;

/** Formatted text in a field that grows with it. */
export function RichEditor({
  label = '',
  placeholder = '',
  content,
  onChange,
  onFocus,
  onBlur,
  testID = 'rich-editor',
}: RichEditorProps) {
  const [page] = useState(() => buildEditorPage({ content: content ?? '', placeholder, label }));
  const [height, setHeight] = useState(MIN_HEIGHT - PADDING_TOP);
  const [isFocused, setIsFocused] = useState(false);

  function receive(text: string) {
    const message: EditorMessage = JSON.parse(text);
    switch (message.type) {
      case 'change':
        return onChange?.(sanitiseHtml(message.html ?? ''));
      case 'height':
        return setHeight(message.height ?? height);
      case 'focus':
        setIsFocused(true);
        return onFocus?.();
      case 'blur':
        setIsFocused(false);
        return onBlur?.();
    }
  }

  return (
    <InputBorder isFocused={isFocused}>
      <View style={styles.box}>
        {label !== '' && (
          <View style={styles.label}>
            <InputLabel isFocused={isFocused}>{label}</InputLabel>
          </View>
        )}
        <HtmlPage html={page} onMessage={receive} testID={testID} style={{ height }} />
      </View>
    </InputBorder>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: MIN_HEIGHT,
    paddingTop: PADDING_TOP,
    paddingLeft: 5,
    borderRadius: 6,
    overflow: 'hidden',
  },
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    marginTop: 4,
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
});
