import Svg, { Circle, Path, Rect } from 'react-native-svg';

const PEACH = '#fbe8da';
const MINT = '#b9ede6';
const TURQUOISE = '#00c3a5';
const YELLOW = '#ffd968';
const DARK = '#1b2734';
const GREY = '#dcdfe3';

/** A patient's card with its tick. */
export const PatientPicture = () => (
  <Svg width={190} height={127} viewBox="0 0 190 127" aria-hidden>
    <Circle cx="95" cy="64" r="60" fill="#e0f7f4" />
    <Rect x="45" y="26" width="100" height="76" rx="8" fill="#fff" stroke={GREY} />
    <Circle cx="74" cy="56" r="13" fill={PEACH} />
    <Path d="M52 92c0-14 10-20 22-20s22 6 22 20z" fill={TURQUOISE} />
    <Path d="M104 52h30M104 66h22M104 80h26" stroke={GREY} strokeWidth="6" strokeLinecap="round" />
    <Circle cx="145" cy="28" r="15" fill={YELLOW} />
    <Path d="M138 28l5 5 9-10" stroke={DARK} strokeWidth="3" fill="none" strokeLinecap="round" />
  </Svg>
);

/** A phone whose contacts move over. */
export const ContactsPicture = () => (
  <Svg width={100} height={100} viewBox="0 0 100 100" aria-hidden>
    <Circle cx="50" cy="50" r="48" fill={PEACH} />
    <Rect x="30" y="14" width="40" height="72" rx="6" fill={DARK} />
    <Rect x="34" y="21" width="32" height="56" rx="2" fill="#fff" />
    <Circle cx="42" cy="33" r="5" fill={TURQUOISE} />
    <Circle cx="42" cy="48" r="5" fill={YELLOW} />
    <Circle cx="42" cy="63" r="5" fill={MINT} />
    <Path d="M51 33h11M51 48h11M51 63h11" stroke={GREY} strokeWidth="4" strokeLinecap="round" />
    <Path
      d="M74 50h14m-5-5l5 5-5 5"
      stroke={TURQUOISE}
      strokeWidth="3"
      fill="none"
      strokeLinecap="round"
    />
  </Svg>
);

/** A calendar with its first visit. */
export const VisitPicture = () => (
  <Svg width={250} height={115} viewBox="0 0 250 115" aria-hidden>
    <Path d="M10 105C40 30 90 8 125 8s90 26 115 97z" fill="#e0f7f4" />
    <Rect x="75" y="20" width="100" height="84" rx="8" fill="#fff" stroke={GREY} />
    <Path d="M75 28a8 8 0 018-8h84a8 8 0 018 8v12H75z" fill={TURQUOISE} />
    <Path d="M95 14v12M155 14v12" stroke={DARK} strokeWidth="4" strokeLinecap="round" />
    <Rect x="87" y="50" width="34" height="12" rx="3" fill={MINT} />
    <Rect x="87" y="68" width="76" height="12" rx="3" fill={YELLOW} />
    <Rect x="87" y="86" width="50" height="12" rx="3" fill={PEACH} />
  </Svg>
);
