/*
 * Draws the calendar in layers, since later shapes cover earlier ones: backdrop and plants, the
 * card over its own shadow, the grid of days, then the badge and the stars. Coordinates belong to
 * the viewBox, which is scaled to the space the page leaves.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

import { Heart, Plant, Spark, Star } from './shapes';
import { tints } from './tints';

/**
 * Cells are 36 wide at steps of 40, from 96 to 292, which leaves 18 free on either side of the
 * card. The four rows end at 404, above the card's edge at 426.
 */
const columns = [0, 1, 2, 3, 4];
const rows = [0, 1, 2, 3];

/** A calendar whose days were full of work, with the best of them marked. */
export const PresentationPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 388 496" fill="none">
    <Circle cx="194" cy="262" r="182" fill={tints.green} opacity={0.55} />
    <Plant x={72} y={436} scale={1.35} rotation={-14} color={tints.mint} />
    <Plant x={330} y={436} scale={1.1} rotation={16} color={palette.turquoise} />
    <Path d="M22 436H366" stroke={tints.mint} strokeWidth="4" strokeLinecap="round" />
    <Rect x="78" y="128" width="232" height="308" rx="20" fill={tints.deepGreen} opacity={0.35} />
    <Rect x="78" y="118" width="232" height="308" rx="20" fill={palette.white} />
    <Path d="M78 138a20 20 0 0 1 20-20H290a20 20 0 0 1 20 20V186H78Z" fill={tints.coral} />
    {[126, 194, 262].map((x) => (
      <Rect key={x} x={x - 6} y="98" width="12" height="44" rx="6" fill={palette.yellow} />
    ))}
    <Rect x="142" y="156" width="104" height="10" rx="5" fill={palette.white} opacity={0.85} />
    {rows.map((row) =>
      columns.map((column) => {
        // Counts the cells row by row and leaves each fourth one unticked: 3, 7, 11, 15 and 19.
        // The 5 has to match the number of columns. Cell 19 lies wholly under the yellow badge, so
        // four plain days are seen.
        const isDone = (row * 5 + column) % 4 !== 3;
        return (
          <G key={`${row} ${column}`}>
            <Rect
              x={96 + column * 40}
              y={206 + row * 52}
              width="36"
              height="42"
              rx="8"
              fill={isDone ? palette.turquoiseLight : palette.gray200}
            />
            {isDone && (
              <Path
                d={`M${106 + column * 40} ${228 + row * 52}l6 6 11-12`}
                stroke={palette.turquoiseDark}
                strokeWidth="4"
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            )}
          </G>
        );
      }),
    )}
    <Circle cx="290" cy="384" r="50" fill={palette.yellow} />
    <Heart x={290} y={386} scale={1.25} color={tints.coral} />
    <Star x={52} y={150} scale={0.9} rotation={-12} color={palette.yellow} />
    <Star x={342} y={176} scale={0.65} rotation={14} color={palette.yellow} />
    <Spark x={108} y={62} scale={1.4} color={palette.white} />
    <Spark x={300} y={70} color={tints.mint} />
    <Spark x={30} y={250} color={palette.white} />
    <Spark x={360} y={272} scale={1.2} color={palette.white} />
  </Svg>
);
