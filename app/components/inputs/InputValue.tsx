import { StyleSheet, Text, type TextProps } from 'react-native';

import { theme } from '../theme';

/** What an input holds, or its placeholder. */
export function InputValue({ style, ...rest }: TextProps) {
  return <Text allowFontScaling={false} {...rest} style={[inputText.value, style]} />;
}

export const inputText = StyleSheet.create({
  value: {
    fontFamily: theme.fonts.roboto.regular,
    fontSize: theme.misc.inputFontSize,
    color: theme.colors.gray900,
  },
});
