/*
 * Draws a fixed SVG picture in a space of 502 by 478 units, which scales to whatever room the
 * parent gives it. Shapes are painted in the order they are written, so the white card and its
 * faint shadow must come after the sheet and the grey rows to lie on top of them. Screen readers
 * skip it through aria-hidden.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

/**
 * Top edges of the grey rows, 56 apart but for the gap that the card fills. The row at 206 ends at
 * 229 and the next starts at 350, clear of the card and shadow, which span 244 to 334. The values
 * are also React keys, so they must differ.
 */
const rows = [150, 206, 350, 406];

/** A visit's details, with the row of the AI notes lifted out. */
export const IntroductionPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 502 478" aria-hidden>
    <Rect width="502" height="478" rx="16" fill={palette.blueLight} />
    <Path d="M126 478V64q0-24 24-24h202q24 0 24 24v414z" fill={palette.white} />
    <Path
      d="M164 84h-16m7-8l-8 8 8 8"
      stroke={palette.gray600}
      strokeWidth="4"
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Rect x="182" y="77" width="112" height="14" rx="7" fill={palette.gray900} />
    <Path d="M126 114h250" stroke={palette.gray200} strokeWidth="2" />
    {rows.map((y) => (
      <G key={y}>
        <Circle cx="156" cy={y + 10} r="10" fill={palette.gray300} />
        <Rect x="182" y={y} width="136" height="9" rx="4.5" fill={palette.gray300} />
        <Rect x="182" y={y + 16} width="92" height="7" rx="3.5" fill={palette.gray200} />
      </G>
    ))}
    <Rect x="76" y="250" width="350" height="84" rx="12" fill={palette.gray900} opacity="0.08" />
    <Rect x="76" y="244" width="350" height="84" rx="12" fill={palette.white} />
    <Path d="M112 266l6 14 14 6-14 6-6 14-6-14-14-6 14-6z" fill={palette.blue} />
    <Rect x="146" y="258" width="44" height="14" rx="4" fill={palette.purple} />
    <Rect x="146" y="280" width="196" height="11" rx="5.5" fill={palette.gray900} />
    <Rect x="146" y="300" width="148" height="8" rx="4" fill={palette.gray300} />
    <Path
      d="M394 278l8 8-8 8"
      stroke={palette.gray600}
      strokeWidth="4"
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);
