import { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { palette } from '@/design-system/palette';

const HALF = '80';

/** The colour of the header's parts, which follows the page below: 0 stands for a light one, 1 for a dark one. */
export function useHeaderInk(darkMode: SharedValue<number>, isFaint = false) {
  const alpha = isFaint ? HALF : '';
  const ends = [palette.gray600 + alpha, palette.white + alpha];
  return useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(darkMode.get(), [0, 1], ends),
  }));
}
