/*
 * Draws the biometrics picture in layers: a blob and a dashed ring behind, then two groups that
 * share one frame path and one line style. It fills its parent, and the view box keeps the
 * proportions.
 */
import Svg, { Circle, G, Path } from 'react-native-svg';

import { palette } from '@/design-system/palette';

/**
 * Four rounded corners of a 60 by 60 square, drawn from the origin; each group shifts them by its
 * own x and y.
 */
const FRAME =
  'M0 14V6a6 6 0 0 1 6-6h8M46 0h8a6 6 0 0 1 6 6v8M60 46v8a6 6 0 0 1-6 6h-8M14 60H6a6 6 0 0 1-6-6v-8';

/**
 * The const assertion keeps the literal types that the SVG props ask for; plain strings would not
 * fit them.
 */
const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A face and a fingerprint, each in its scan frame. */
export function BiometricsPicture() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 214 170" aria-hidden>
      <Path
        d="M44 42C66 8 122 4 158 26c34 21 42 66 20 96-23 32-76 42-114 24C26 128 22 76 44 42z"
        fill={palette.blueLight}
      />
      <Circle
        cx={107}
        cy={85}
        r={80}
        fill="none"
        stroke={palette.gray300}
        strokeWidth={1.5}
        strokeDasharray="5 6"
      />
      <G {...line} stroke={palette.blue} strokeWidth={4} x={36} y={32}>
        <Path d={FRAME} />
        <G stroke={palette.blueDark}>
          <Path d="M20 21v5M40 21v5M30 22v11h-3M19 41c6 6 16 6 22 0" />
        </G>
      </G>
      <G {...line} stroke={palette.blue} strokeWidth={4} x={118} y={78}>
        <Path d={FRAME} />
        <G stroke={palette.blueDark} strokeWidth={3}>
          <Path d="M18 17c7-5 17-5 24 0M13 28c7-13 27-13 34 0" />
          <Path d="M17 42c-4-11 3-20 13-20s17 9 13 19c-2 5-9 4-10-2-1-4-6-4-6 1 0 6 4 10 9 11" />
          <Path d="M25 50c-5-6-5-19 5-20 5 0 8 3 9 7" />
        </G>
      </G>
    </Svg>
  );
}
