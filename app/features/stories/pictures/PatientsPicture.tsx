import Svg, { Circle, Path } from 'react-native-svg';

import { palette } from '@/design-system/palette';

import { Heart, Person, Spark } from './shapes';
import { tints } from './tints';

/** People of every kind, those behind a little smaller. */
export const PatientsPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 339" fill="none">
    <Path d="M12 320C12 160 90 54 195 54S378 160 378 320Z" fill={tints.green} opacity={0.55} />
    <Person
      x={92}
      y={158}
      reach={60}
      scale={0.95}
      skin={tints.brown}
      hair={palette.gray900}
      shirt={tints.mint}
    />
    <Person
      x={195}
      y={134}
      reach={100}
      skin={tints.fair}
      hair={palette.gray500}
      hairCut="bun"
      shirt={palette.purple}
    />
    <Person
      x={298}
      y={158}
      reach={60}
      scale={0.95}
      skin={tints.tan}
      hair={tints.dark}
      hairCut="long"
      shirt={palette.yellow}
    />
    <Person
      x={54}
      y={232}
      scale={1.1}
      skin={tints.fair}
      hair={tints.coral}
      hairCut="long"
      shirt={palette.blue}
    />
    <Person
      x={336}
      y={232}
      scale={1.1}
      skin={tints.dark}
      hair={palette.gray900}
      shirt={palette.white}
    />
    <Person
      x={142}
      y={224}
      scale={1.2}
      skin={tints.tan}
      hair={palette.gray300}
      shirt={tints.coral}
    />
    <Person
      x={246}
      y={224}
      scale={1.2}
      skin={tints.brown}
      hair={palette.gray900}
      hairCut="bun"
      shirt={palette.turquoise}
    />
    <Path d="M8 320H382" stroke={tints.mint} strokeWidth="4" strokeLinecap="round" />
    <Circle cx="195" cy="44" r="30" fill={palette.white} />
    <Heart x={195} y={46} scale={0.8} color={tints.coral} />
    <Spark x={70} y={72} scale={1.3} color={palette.yellow} />
    <Spark x={324} y={78} scale={1.1} color={palette.yellow} />
  </Svg>
);
