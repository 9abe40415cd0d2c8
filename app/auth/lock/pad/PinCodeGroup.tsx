/*
 * Shows how much of the PIN has been entered as a row of circles, moved by the style that the
 * caller animates. Only the length of pinCode is used, for the circles and for the label that is
 * read aloud: two digits of four give "2/4".
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { palette } from '@/design-system/palette';

import { PIN_CODE_LENGHT } from './usePinCode';

interface CircleState {
  isActive: boolean;
  hasError: boolean;
}

/**
 * Fixes the colour of an empty circle first and takes the state later, so that fill and border
 * share one rule: an error outranks a filled circle, and only the resting colour differs.
 */
const getPinCodeCircleColor =
  (restColour: string) =>
  ({ isActive, hasError }: CircleState) => {
    if (hasError) return palette.red;
    return isActive ? palette.blueDark : restColour;
  };

/**
 * Counted from 0: with two digits entered, positions 0 and 1 are below the length and filled, 2
 * and 3 are not.
 */
const positions = Array.from({ length: PIN_CODE_LENGHT }, (_, position) => position);

const getFill = getPinCodeCircleColor(palette.white);
const getBorder = getPinCodeCircleColor(palette.black);

function PinCodeCircle(state: CircleState) {
  const look = { backgroundColor: getFill(state), borderColor: getBorder(state) };
  return <View style={[styles.circle, look]} />;
}

interface PinCodeGroupProps {
  pinCode: string;
  error: boolean;
  animatedStyle: StyleProp<ViewStyle>;
}

/** One circle a digit; the digits themselves stay hidden. */
export function PinCodeGroup({ pinCode, error, animatedStyle }: PinCodeGroupProps) {
  return (
    <Animated.View
      style={[styles.row, animatedStyle]}
      aria-label={`${pinCode.length}/${PIN_CODE_LENGHT}`}
    >
      {positions.map((position) => (
        <PinCodeCircle key={position} isActive={position < pinCode.length} hasError={error} />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginVertical: 24 },
  circle: { width: 8, height: 8, borderRadius: 8, borderWidth: 2, marginHorizontal: 12 },
});
