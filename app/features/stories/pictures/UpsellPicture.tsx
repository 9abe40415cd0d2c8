/*
 * Draws four rising bars on a ground line, then an arrow in front of them and a star above the
 * tallest. The bars come from a small table, the rest is placed by hand in viewBox units.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

import { Spark, Star } from './shapes';
import { tints } from './tints';

/**
 * In SVG, y grows downward, so a bar starts at 310 minus its height to stand on the line at 310: a
 * height of 60 starts at 250, one of 204 at 106. Each x also serves as the React key and must stay
 * unique.
 */
const bars = [
  { x: 52, height: 60, color: tints.mint },
  { x: 122, height: 104, color: palette.turquoise },
  { x: 192, height: 150, color: palette.yellow },
  { x: 262, height: 204, color: tints.coral },
];

/** Results that grow from year to year, and where they lead. */
export const UpsellPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 332" fill="none">
    <Circle cx="195" cy="172" r="158" fill={tints.green} opacity={0.55} />
    {bars.map(({ x, height, color }) => (
      <Rect key={x} x={x} y={310 - height} width="54" height={height} rx="8" fill={color} />
    ))}
    <Path d="M22 310H368" stroke={tints.mint} strokeWidth="4" strokeLinecap="round" />
    <Path
      d="M48 214C116 196 178 146 226 72"
      stroke={palette.white}
      strokeWidth="8"
      strokeLinecap="round"
    />
    <Path
      d="M192 80L232 62 238 106"
      stroke={palette.white}
      strokeWidth="8"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Star x={289} y={64} scale={1.5} rotation={8} color={palette.yellow} />
    <Spark x={84} y={110} scale={1.5} color={palette.white} />
    <Spark x={348} y={120} scale={1.3} color={palette.white} />
    <Spark x={150} y={52} color={tints.mint} />
  </Svg>
);
