import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InputBorder } from '../InputBorder';
import { InputLabel } from '../InputLabel';
import { RichText } from './RichText';

interface RichEditorProps {
  label?: string;
  placeholder?: string;
  content?: string;
  /** What has been made of it since, if anything. */
  edited?: string;
  /** Gets the HTML after each edit; of a text that is again as it was, exactly `content`. */
  onChange?: (html: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  testID?: string;
}

/** Formatted text in a field that grows with it. */
export function RichEditor({
  label = '',
  placeholder = '',
  content = '',
  edited,
  onChange,
  onFocus,
  onBlur,
  testID = 'rich-editor',
}: RichEditorProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <InputBorder isFocused={isFocused}>
      <View style={styles.box}>
        {label !== '' && (
          <View style={styles.label}>
            <InputLabel isFocused={isFocused}>{label}</InputLabel>
          </View>
        )}
        <RichText
          label={label}
          placeholder={placeholder}
          content={content}
          edited={edited}
          onChange={onChange}
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
          }}
          testID={testID}
        />
      </View>
    </InputBorder>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 40,
    paddingTop: 10,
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
