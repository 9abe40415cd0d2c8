/*
 * Draws a short text in a small rounded box whose two colours follow from its type. `Label` looks
 * the pair up in `looks` and gives the background to both the box and the text, while the caller's
 * `style` reaches the box alone and comes last, so it can override the colour there.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { getFont } from '@/design-system/typography';

/**
 * `as const` keeps the literal strings, from which `LabelType` is derived; a new entry here widens
 * that type by itself.
 */
export const LabelTypes = {
  DEFAULT: 'default',
  GRAY_LIGHTER: 'grayLighter',
  PRIMARY: 'primary',
  SUCCESS: 'success',
  INFO: 'info',
  WARNING: 'warning',
  DANGER: 'danger',
  CALM: 'calm',
} as const;

export type LabelType = (typeof LabelTypes)[keyof typeof LabelTypes];

const look = (backgroundColor: string, color: string) => ({ backgroundColor, color });

/**
 * DEFAULT has no entry, so it takes the fallback in `Label`, white on gray600. A type added
 * without a look would get the same without a type error.
 */
const looks: Record<string, ReturnType<typeof look>> = {
  [LabelTypes.GRAY_LIGHTER]: look(palette.gray300, palette.gray600),
  [LabelTypes.PRIMARY]: look(palette.blue, palette.white),
  [LabelTypes.SUCCESS]: look(palette.turquoiseLight, palette.turquoiseDark),
  [LabelTypes.INFO]: look(palette.blueLight, palette.blue),
  [LabelTypes.WARNING]: look(palette.yellowLight, palette.yellowDark),
  [LabelTypes.DANGER]: look(palette.redLight, palette.red),
  [LabelTypes.CALM]: look(palette.purpleLight, palette.purple),
};

interface LabelProps {
  text: string;
  type?: LabelType;
  /** For the box; the text keeps the background of its type. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Label({ text, type = LabelTypes.DEFAULT, style, testID }: LabelProps) {
  const { backgroundColor, color } = looks[type] ?? look(palette.gray600, palette.white);
  return (
    <View style={[styles.box, { backgroundColor }, style]} testID={testID}>
      <QvText type={null} align="center" color={color} style={[styles.text, { backgroundColor }]}>
        {text}
      </QvText>
    </View>
  );
}

/**
 * `overflow` clips the text's own background to the rounded corners of the box.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 3,
    marginLeft: 5,
    overflow: 'hidden',
  },
  text: { fontFamily: getFont('roboto', 'semiBold'), fontSize: 12 },
});
