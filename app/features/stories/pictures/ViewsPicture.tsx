import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

import { Person, Spark, Star } from './shapes';
import { tints } from './tints';

/** A doctor's public profile, under a glass that has found it. */
export const ViewsPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 348" fill="none">
    <Circle cx="195" cy="178" r="162" fill={tints.peach} opacity={0.55} />
    <Rect x="52" y="56" width="262" height="226" rx="16" fill={palette.white} />
    <Path d="M52 72a16 16 0 0 1 16-16H298a16 16 0 0 1 16 16V88H52Z" fill={palette.turquoise} />
    {[72, 90, 108].map((x) => (
      <Circle key={x} cx={x} cy="72" r="5" fill={palette.white} />
    ))}
    <Rect x="72" y="108" width="90" height="96" rx="10" fill={palette.turquoiseLight} />
    <Person
      x={117}
      y={146}
      scale={0.72}
      skin={tints.tan}
      hair={palette.gray900}
      hairCut="bun"
      shirt={palette.turquoiseDark}
    />
    <Rect x="178" y="114" width="112" height="12" rx="6" fill={palette.gray900} />
    <Rect x="178" y="136" width="78" height="9" rx="4.5" fill={palette.gray300} />
    {[188, 210, 232, 254, 276].map((x) => (
      <Star key={x} x={x} y={168} scale={0.42} color={palette.yellow} />
    ))}
    <Rect x="72" y="222" width="150" height="9" rx="4.5" fill={palette.gray300} />
    <Rect x="72" y="242" width="110" height="9" rx="4.5" fill={palette.gray300} />
    <Path d="M310 268L350 310" stroke={palette.gray900} strokeWidth="20" strokeLinecap="round" />
    <Circle cx="270" cy="228" r="58" fill={palette.gray900} />
    <Circle cx="270" cy="228" r="47" fill={palette.blueLight} />
    <Path d="M234 228Q270 188 306 228 270 268 234 228Z" fill={palette.white} />
    <Circle cx="270" cy="228" r="17" fill={palette.turquoiseDark} />
    <Circle cx="270" cy="228" r="8" fill={palette.gray900} />
    <Circle cx="275" cy="222" r="4" fill={palette.white} />
    <Spark x={346} y={104} scale={1.6} color={tints.coral} />
    <Spark x={30} y={250} scale={1.3} color={tints.coral} />
    <Spark x={336} y={152} color={palette.turquoise} />
  </Svg>
);
