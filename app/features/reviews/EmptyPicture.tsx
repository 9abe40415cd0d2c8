/*
 * Draws a phone with a review card across it, in the palette's colours. The card is wider than the
 * phone and is painted after it, so it covers the middle of the screen.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

/**
 * A star relative to its top point, so that one outline serves all five: the first begins with
 * `M36 52`. They stand 19 apart from 36 to 112, which centres the row on 74, like the circle.
 */
const STAR = 'l2.4 5 5.6.7-4.1 3.8 1.1 5.5-5-2.8-5 2.8 1.1-5.5-4.1-3.8 5.6-.7z';

/** A phone with a review and its stars. */
export const EmptyPicture = () => (
  <Svg width={149} height={135} viewBox="0 0 149 135" aria-hidden>
    <Circle cx="74" cy="68" r="64" fill={palette.blueLight} />
    <Rect x="48" y="12" width="54" height="110" rx="9" fill={palette.gray900} />
    <Rect x="53" y="21" width="44" height="90" rx="3" fill={palette.white} />
    <Rect
      x="20"
      y="44"
      width="109"
      height="46"
      rx="6"
      fill={palette.white}
      stroke={palette.gray300}
    />
    {[36, 55, 74, 93, 112].map((x) => (
      <Path key={x} d={`M${x} 52${STAR}`} fill={palette.yellow} />
    ))}
    <Path d="M32 78h84" stroke={palette.gray300} strokeWidth="5" strokeLinecap="round" />
  </Svg>
);
