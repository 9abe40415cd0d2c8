/*
 * Two drawings in SVG, built of plain shapes in the palette's colours, without props or state.
 * Shapes are painted in the order they are written, so the pale background has to come first, then
 * the dark frame, its white screen and what lies on it. Coordinates are in units of the viewBox:
 * to resize a picture, change width and height and leave the viewBox alone. Both are hidden from
 * screen readers, so their meaning has to be told in text beside them.
 */
import { View } from 'react-native';
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

import { palette } from '@/design-system/palette';

/**
 * Both pictures share this height: the first fills it, and the second, 172 high, gets 14 above and
 * below. Without "as const" the type of 'center' would widen to string, which a View's style
 * doesn't accept.
 */
const centred = { alignItems: 'center', justifyContent: 'center', height: 200 } as const;

/** A phone that confirms a payment. */
export const PhonePaymentPicture = () => (
  <View style={centred}>
    <Svg width={200} height={200} viewBox="0 0 200 200" aria-hidden>
      <Circle cx="100" cy="100" r="92" fill={palette.blueLight} />
      <Rect x="64" y="24" width="72" height="148" rx="12" fill={palette.gray900} />
      <Rect x="70" y="36" width="60" height="120" rx="4" fill={palette.white} />
      <Circle cx="100" cy="80" r="18" fill={palette.turquoise} />
      <Path
        d="M91 80l6 6 12-12"
        stroke={palette.white}
        strokeWidth="4"
        fill="none"
        strokeLinecap="round"
      />
      <Path
        d="M80 114h40M86 126h28"
        stroke={palette.gray300}
        strokeWidth="6"
        strokeLinecap="round"
      />
      <Rect x="124" y="118" width="52" height="36" rx="6" fill={palette.blue} />
      <Path d="M124 130h52" stroke={palette.white} strokeWidth="5" />
    </Svg>
  </View>
);

/** An account that is being looked at. */
export const PendingPicture = () => (
  <View style={centred}>
    <Svg width={200} height={172} viewBox="0 0 200 172" aria-hidden>
      <Ellipse cx="100" cy="92" rx="96" ry="76" fill={palette.blueLight} />
      <Rect x="42" y="40" width="116" height="78" rx="6" fill={palette.gray900} />
      <Rect x="48" y="46" width="104" height="66" rx="2" fill={palette.white} />
      <Path d="M28 122h144l-10 12H38z" fill={palette.gray300} />
      <Circle cx="72" cy="74" r="12" fill={palette.blue} />
      <Path
        d="M92 68h44M92 80h30M60 98h76"
        stroke={palette.gray300}
        strokeWidth="6"
        strokeLinecap="round"
      />
      <Circle cx="150" cy="42" r="20" fill={palette.turquoise} />
      <Path d="M143 32h14l-7 10zM143 52h14l-7-10z" fill={palette.white} />
    </Svg>
  </View>
);
