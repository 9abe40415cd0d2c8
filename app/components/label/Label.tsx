import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { QvText } from '@/design-system/QvText';

import { theme } from '../theme';

const { colors } = theme;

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

const looks: Record<string, ReturnType<typeof look>> = {
  [LabelTypes.GRAY_LIGHTER]: look(colors.gray300, colors.gray600),
  [LabelTypes.PRIMARY]: look(colors.primary, colors.white),
  [LabelTypes.SUCCESS]: look(colors.successLight, colors.successDark),
  [LabelTypes.INFO]: look(colors.primaryLight, colors.primary),
  [LabelTypes.WARNING]: look(colors.warningLight, colors.warningDark),
  [LabelTypes.DANGER]: look(colors.dangerLight, colors.danger),
  [LabelTypes.CALM]: look(colors.calmLight, colors.calm),
};

interface LabelProps {
  text: string;
  type?: LabelType;
  /** For the box; the text keeps the background of its type. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Label({ text, type = LabelTypes.DEFAULT, style, testID }: LabelProps) {
  const { backgroundColor, color } = looks[type] ?? look(colors.gray600, colors.white);
  return (
    <View style={[styles.box, { backgroundColor }, style]} testID={testID}>
      <QvText type={null} align="center" color={color} style={[styles.text, { backgroundColor }]}>
        {text}
      </QvText>
    </View>
  );
}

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
  text: { fontFamily: theme.fonts.roboto.medium, fontSize: 12 },
});
