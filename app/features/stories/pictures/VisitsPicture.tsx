import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

import { Heart, Person, Plant, Spark } from './shapes';
import { tints } from './tints';

/** A doctor and a patient at the desk. */
export const VisitsPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 304" fill="none">
    <Rect x="30" y="24" width="330" height="210" rx="24" fill={palette.white} opacity={0.6} />
    <Plant x={40} y={232} color={palette.turquoiseDark} />
    <Rect x="160" y="46" width="70" height="54" rx="8" fill={palette.white} />
    <Path
      d="M170 74h12l6-14 10 26 6-12h16"
      stroke={tints.coral}
      strokeWidth="4"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Person
      x={118}
      y={112}
      scale={1.55}
      skin={tints.fair}
      hair={tints.dark}
      hairCut="long"
      shirt={palette.white}
    />
    <Path
      d="M98 168C98 206 132 206 134 176L136 168M116 198V212"
      stroke={palette.gray900}
      strokeWidth="5"
      strokeLinecap="round"
    />
    <Circle cx="116" cy="216" r="8" fill={palette.turquoiseDark} />
    <Person
      x={276}
      y={118}
      scale={1.45}
      skin={tints.brown}
      hair={palette.gray900}
      shirt={palette.purple}
    />
    <Rect x="10" y="230" width="370" height="18" rx="9" fill={tints.green} />
    <Path d="M44 248V296M346 248V296" stroke={tints.green} strokeWidth="12" strokeLinecap="round" />
    <Rect x="168" y="180" width="66" height="50" rx="6" fill={palette.gray900} />
    <Rect x="156" y="224" width="90" height="7" rx="3.5" fill={palette.gray600} />
    <Heart x={201} y={205} scale={0.5} color={palette.turquoise} />
    <Spark x={344} y={58} scale={1.3} color={tints.coral} />
    <Spark x={58} y={58} color={palette.turquoiseDark} />
  </Svg>
);
