import Svg, { Circle, Path } from 'react-native-svg';

import { palette } from '@/design-system/palette';

import { Spark, Star } from './shapes';
import { tints } from './tints';

/** Five stars in an arc, the highest the largest. */
export const RatingPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 242" fill="none">
    <Path d="M20 222C20 110 98 26 195 26S370 110 370 222Z" fill={tints.peach} opacity={0.45} />
    <Path d="M8 222H382" stroke={tints.peach} strokeWidth="4" strokeLinecap="round" />
    <Star x={50} y={178} scale={1.4} rotation={-18} color={palette.yellow} />
    <Star x={340} y={178} scale={1.4} rotation={18} color={palette.yellow} />
    <Star x={110} y={118} scale={1.9} rotation={-10} color={palette.yellow} />
    <Star x={280} y={118} scale={1.9} rotation={10} color={palette.yellow} />
    <Path d="M170 132L150 222 195 198 240 222 220 132Z" fill={tints.coral} />
    <Circle cx="195" cy="104" r="66" fill={palette.turquoiseDark} />
    <Circle cx="195" cy="104" r="54" fill={palette.turquoise} />
    <Star x={195} y={103} scale={1.9} color={palette.white} />
    <Spark x={44} y={92} scale={1.3} color={tints.coral} />
    <Spark x={346} y={92} scale={1.3} color={palette.turquoise} />
    <Spark x={112} y={40} color={palette.turquoise} />
    <Spark x={284} y={44} color={tints.coral} />
  </Svg>
);
