import Svg, { Circle, Path } from 'react-native-svg';

import { palette } from '@/design-system/palette';

import { Heart, Person, Plant } from './shapes';
import { tints } from './tints';

/** The doctor whose year it was, with a large heart. */
export const ThanksPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 368" fill="none">
    <Heart x={195} y={184} scale={8.6} color={tints.green} />
    <Plant x={72} y={350} scale={1.3} rotation={-12} color={tints.mint} />
    <Plant x={322} y={350} scale={1.3} rotation={12} color={palette.turquoise} />
    <Person
      x={195}
      y={150}
      scale={2.5}
      skin={tints.tan}
      hair={palette.gray900}
      hairCut="bun"
      shirt={palette.white}
    />
    <Path d="M164 236L195 292 226 236 238 244 208 350H182L152 244Z" fill={palette.turquoise} />
    <Path d="M164 236L195 292 226 236Z" fill={tints.tan} />
    <Path
      d="M146 246C140 300 172 306 176 326M244 246C248 276 240 288 240 300"
      stroke={palette.gray900}
      strokeWidth="6"
      strokeLinecap="round"
    />
    <Circle cx="240" cy="306" r="11" fill={palette.gray500} />
    <Path d="M24 350H366" stroke={tints.mint} strokeWidth="4" strokeLinecap="round" />
  </Svg>
);
