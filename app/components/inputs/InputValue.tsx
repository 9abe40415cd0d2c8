import { StyleSheet, Text, type TextProps } from 'react-native';

import { palette } from '@/design-system/palette';
import { getFont } from '@/design-system/typography';

export const INPUT_FONT_SIZE = 15;

/** What an input holds, or its placeholder. */
export function InputValue({ style, ...rest }: TextProps) {
  // biome-ignore lint/correctness/noRestrictedElements: the kit has none with an input's look
  return <Text allowFontScaling={false} {...rest} style={[inputText.value, style]} />;
}

export const inputText = StyleSheet.create({
  value: {
    fontFamily: getFont('roboto', 'regular'),
    fontSize: INPUT_FONT_SIZE,
    color: palette.gray900,
  },
});
