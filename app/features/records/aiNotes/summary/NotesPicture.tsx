import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

/** A sheet of notes. */
export const NotesPicture = () => (
  <Svg width={291} height={241} viewBox="0 0 291 241" aria-hidden>
    <Circle cx="145" cy="120" r="112" fill={palette.turquoiseLight} />
    <Rect x="88" y="38" width="116" height="160" rx="8" fill={palette.white} />
    <Path
      d="M106 66h44M106 90h80M106 106h80M106 122h56M106 146h80M106 162h64"
      stroke={palette.gray300}
      strokeWidth="6"
      strokeLinecap="round"
    />
    <Circle cx="204" cy="176" r="28" fill={palette.turquoise} />
    <Path d="M204 158l5 13 13 5-13 5-5 13-5-13-13-5 13-5z" fill={palette.white} />
  </Svg>
);
