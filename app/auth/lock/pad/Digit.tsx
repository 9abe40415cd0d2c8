/*
 * One key of the PIN pad, which hands its own digit to the caller when pressed and keeps no state.
 */
import { StyleSheet } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';

import { moderateScale, scale } from './scale';

interface DigitProps {
  digit: string;
  onPress: (digit: string) => void;
  isDisabled: boolean;
}

export function Digit({ digit, onPress, isDisabled }: DigitProps) {
  return (
    <Touchable
      onPress={() => onPress(digit)}
      disabled={isDisabled}
      hitSlop={20}
      style={styles.key}
      accessibilityLabel={digit}
      testID={`pin-digit-${digit}`}
    >
      <QvText type={null} numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {digit}
      </QvText>
    </Touchable>
  );
}

/**
 * The box grows in step with the window, the text by half of that: at a width of 350 both are 30,
 * at 700 the box is 60 and the text 45.
 */
const styles = StyleSheet.create({
  key: {
    width: scale(30),
    height: scale(30),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {
    fontFamily: 'WorkSans-SemiBold',
    fontSize: moderateScale(30),
    color: palette.gray900,
  },
});
