/*
 * Draws the two pictures for the banner cards as vector shapes, painted in order with later ones
 * on top. Both begin with a faint white circle that lets the colour of the card through. In the
 * guide, steps 0 and 1 of three are turquoise, and the ticks are a separate path at the same
 * heights, 44 and 70, so a change to the done steps has to touch both.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

/**
 * Sets the drawn size alone: the shapes are placed in a view box of 140 units, so 280 would double
 * the picture without moving anything in it. It equals the minimum height of the card in Banner.
 */
const SIZE = 140;

/** A list of steps, the first ones done. */
export const GuidePicture = () => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 140 140">
    <Circle cx="84" cy="70" r="64" fill={palette.white} opacity={0.15} />
    <Rect x="42" y="22" width="76" height="98" rx="8" fill={palette.white} />
    {[44, 70, 96].map((y, step) => (
      <Circle key={y} cx="60" cy={y} r="8" fill={step < 2 ? palette.turquoise : palette.gray300} />
    ))}
    <Path
      d="M56 44l3 3 6-6M56 70l3 3 6-6"
      stroke={palette.white}
      strokeWidth="2"
      fill="none"
      strokeLinecap="round"
    />
    <Path
      d="M76 44h30M76 70h24M76 96h30"
      stroke={palette.gray300}
      strokeWidth="5"
      strokeLinecap="round"
    />
  </Svg>
);

/** A growing year, with stars. */
export const ReviewPicture = () => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 140 140">
    <Circle cx="84" cy="70" r="64" fill={palette.white} opacity={0.15} />
    <Rect x="40" y="84" width="16" height="28" rx="3" fill={palette.white} />
    <Rect x="64" y="64" width="16" height="48" rx="3" fill={palette.turquoise} />
    <Rect x="88" y="42" width="16" height="70" rx="3" fill={palette.yellow} />
    <Path
      d="M48 30l4 9 10 1-8 7 3 10-9-5-9 5 3-10-8-7 10-1zM112 14l3 6 7 1-5 5 1 7-6-4-6 4 1-7-5-5 7-1z"
      fill={palette.white}
    />
  </Svg>
);
