import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

import { Heart, Person, Spark, Star } from './shapes';
import { tints } from './tints';

/** What patients say, one bubble after another. */
export const ReviewsPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 388 328" fill="none">
    <Circle cx="194" cy="164" r="156" fill={tints.peach} opacity={0.55} />
    <Path d="M120 106L96 136 152 106Z" fill={palette.white} />
    <Rect x="84" y="22" width="236" height="88" rx="18" fill={palette.white} />
    {[114, 144, 174, 204, 234].map((x) => (
      <Star key={x} x={x} y={52} scale={0.6} color={palette.yellow} />
    ))}
    <Rect x="104" y="78" width="180" height="9" rx="4.5" fill={palette.gray300} />
    <Path d="M262 216L292 246 232 216Z" fill={palette.turquoise} />
    <Rect x="70" y="138" width="226" height="82" rx="18" fill={palette.turquoise} />
    <Rect x="92" y="160" width="170" height="10" rx="5" fill={palette.white} />
    <Rect x="92" y="184" width="112" height="10" rx="5" fill={palette.white} opacity={0.7} />
    <Heart x={272} y={190} scale={0.6} color={palette.white} />
    <Avatar x={60} y={128}>
      <Person x={0} y={2} scale={0.62} skin={tints.tan} hair={tints.dark} shirt={palette.purple} />
    </Avatar>
    <Avatar x={322} y={234}>
      <Person
        x={0}
        y={2}
        scale={0.62}
        skin={tints.fair}
        hair={tints.coral}
        hairCut="bun"
        shirt={palette.blue}
      />
    </Avatar>
    <Rect x="96" y="246" width="160" height="60" rx="18" fill={palette.white} />
    {[128, 152, 176, 200, 224].map((x) => (
      <Star key={x} x={x} y={276} scale={0.48} color={palette.yellow} />
    ))}
    <Spark x={350} y={76} scale={1.5} color={tints.coral} />
    <Spark x={36} y={220} scale={1.2} color={palette.turquoise} />
  </Svg>
);

/** A round frame, 68 wide; shoulders end at its lower edge. */
const Avatar = ({ x, y, children }: { x: number; y: number; children: React.ReactNode }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r="36" fill={palette.white} />
    {children}
  </G>
);
