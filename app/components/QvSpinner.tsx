import {
  ActivityIndicator,
  type ColorValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { palette } from '@/design-system/palette';
import { getTestID, isIOS } from '@/design-system/utilities';

export const QvSpinnerSizes = { sm: 16, md: 24, lg: 48 } as const;

export const QvSpinnerColors = {
  blue: palette.blueDark,
  turquoise: palette.turquoise,
  gray: palette.gray600,
  red: palette.red,
  white: palette.white,
} as const;

// iOS draws its indicator at two fixed sizes only; this is the larger.
const IOS_SIZE = 36;

export interface QvSpinnerProps {
  loading?: boolean;
  /** A white background; the spinner still takes its own place. */
  overlay?: boolean;
  /** Fills the free space of its parent. */
  full?: boolean;
  wrapStyle?: StyleProp<ViewStyle>;
  color?: ColorValue;
  size?: number;
  /** Without effect: every spinner answers to "loading". */
  testID?: string;
}

export function QvSpinner({
  loading = true,
  overlay = false,
  full = true,
  wrapStyle,
  color = QvSpinnerColors.blue,
  size = QvSpinnerSizes.lg,
}: QvSpinnerProps) {
  const square = { width: size, height: size };
  return (
    <View
      {...getTestID('loading')}
      style={[overlay && styles.white, full && styles.full, styles.box, wrapStyle]}
    >
      <View style={square}>
        {loading && (
          <ActivityIndicator
            color={color}
            size={isIOS ? 'large' : size}
            style={isIOS && [square, { transform: [{ scale: size / IOS_SIZE }] }]}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: palette.white },
  full: { flex: 1 },
  box: { padding: 16, alignItems: 'center', justifyContent: 'center' },
});
