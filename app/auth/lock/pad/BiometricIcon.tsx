/*
 * Draws the sign for biometrics as line art, a fingerprint on Android and a face elsewhere. The
 * choice falls once, when the module loads, and both drawings share one width and one line style.
 */
import Svg, { G, Path } from 'react-native-svg';

import { palette } from '@/design-system/palette';
import { isAndroid } from '@/design-system/utilities';

const WIDTH = 24;

const line = {
  fill: 'none',
  stroke: palette.gray900,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/**
 * The height keeps the 18 by 20 ratio of the view box: 24 / 18 * 20 is about 26.7.
 */
function Fingerprint() {
  return (
    <Svg width={WIDTH} height={(WIDTH / 18) * 20} viewBox="0 0 18 20">
      <G {...line} strokeWidth={1.3}>
        <Path d="M3.4 2.6C6.8.9 11.2.9 14.6 2.6" />
        <Path d="M1 7.6C4.7 2.9 13.3 2.9 17 7.6" />
        <Path d="M3 15.3C1.3 8.8 4.5 6.4 9 6.4s8.3 3.5 6.8 8.2c-.7 1.9-3.7 1.8-4.1-.4-.3-1.5-1.2-2.5-2.7-2.5s-2.8 1.2-2.6 3.2c.2 1.9 1.4 3.3 3.6 4.1" />
        <Path d="M6.3 18.6C3.5 15.6 4.2 9.1 9 9.1c3 0 4.7 2 4.8 4.6" />
        <Path d="M9 14.3c.3 2.4 2.3 3.5 4.8 3.2" />
      </G>
    </Svg>
  );
}

/**
 * Stroke widths are in view box units: 2.6 of 40 comes to about 1.6 at this size, close to the
 * fingerprint's 1.3 of 18, about 1.7.
 */
function Face() {
  return (
    <Svg width={WIDTH} height={WIDTH} viewBox="0 0 40 40">
      <G {...line} strokeWidth={2.6}>
        <Path d="M3 12V7a4 4 0 0 1 4-4h5M28 3h5a4 4 0 0 1 4 4v5M37 28v5a4 4 0 0 1-4 4h-5M12 37H7a4 4 0 0 1-4-4v-5" />
        <Path d="M13 14v3M27 14v3M20.5 14v7.5H18.5M13.5 26.5c3.7 3.3 9.3 3.3 13 0" />
      </G>
    </Svg>
  );
}

/** What the platform's users know as the sign of its biometrics. */
export const BiometricIcon = isAndroid ? Fingerprint : Face;
