/*
 * Draws the lock offer's picture at a fixed size. Later shapes cover earlier ones, so the order
 * matters: blob and ring, the window, the shield over it, the padlock on the shield, and the small
 * ornaments last.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

/**
 * Each path starts at the top of its diamond; the first runs from (24, 40) through (29, 47) and
 * (24, 54) to (19, 47). The text doubles as the React key, so no two may be equal.
 */
const diamonds = ['M24 40l5 7-5 7-5-7z', 'M176 30l4 6-4 6-4-6z', 'M170 138l5 7-5 7-5-7z'];
/**
 * Centres as x and y; x is also the React key, so two dots must not share it.
 */
const dots = [
  [12, 92],
  [62, 20],
  [187, 82],
  [136, 152],
] as const;

/** A padlocked shield before the app's window. */
export function ShieldPicture() {
  // The shield is painted whole, then its right half again in dark blue at 35% opacity for the
  // shaded side.
  return (
    <Svg width={199} height={171} viewBox="0 0 199 171" aria-hidden>
      <Path
        d="M34 50C52 12 104 4 142 20c38 15 53 56 36 92-16 35-62 52-104 41C32 142 14 92 34 50z"
        fill={palette.blueLight}
      />
      <Ellipse
        cx={99.5}
        cy={86}
        rx={90}
        ry={68}
        fill="none"
        stroke={palette.gray300}
        strokeWidth={1.5}
        strokeDasharray="4 5"
      />
      <Rect x={42} y={40} width={116} height={88} rx={8} fill={palette.white} />
      <Rect x={42} y={40} width={116} height={88} rx={8} fill="none" stroke={palette.gray300} />
      <Path d="M42 56h116" stroke={palette.gray300} />
      {[52, 60, 68].map((x) => (
        <Circle key={x} cx={x} cy={48} r={2.5} fill={palette.gray300} />
      ))}
      <Path
        d="M100 46l38 13v28c0 27-16 44-38 53-22-9-38-26-38-53V59z"
        fill={palette.blue}
        stroke={palette.white}
        strokeWidth={4}
      />
      <Path d="M100 46l38 13v28c0 27-16 44-38 53z" fill={palette.blueDark} opacity={0.35} />
      <Path d="M90 86v-8a10 10 0 0 1 20 0v8" fill="none" stroke={palette.white} strokeWidth={5} />
      <Rect x={82} y={85} width={36} height={28} rx={5} fill={palette.white} />
      <Circle cx={100} cy={96} r={4} fill={palette.blueDark} />
      <Path d="M100 97v8" stroke={palette.blueDark} strokeWidth={3} strokeLinecap="round" />
      {dots.map(([x, y]) => (
        <Circle key={x} cx={x} cy={y} r={4} fill={palette.turquoise} />
      ))}
      {diamonds.map((path) => (
        <Path key={path} d={path} fill={palette.yellow} />
      ))}
    </Svg>
  );
}
