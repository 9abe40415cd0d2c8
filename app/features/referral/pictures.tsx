/*
 * Draws the pictures of the referral screen and its tutorial as SVG components, without image
 * files. Small parts are shared: one figure of a doctor, placed and coloured by its props, and one
 * page frame that the tutorial's pictures fill. The invoice is made by a function that takes three
 * ribbon colours and returns a component, from which both the general picture and the table by
 * market are built. Shapes are painted in the order they are written, so the later ones cover the
 * earlier.
 */
import type { ComponentProps } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/**
 * The pictures spread these props after their own, so a caller can override the size or any other
 * attribute of the drawing.
 */
type SvgProps = ComponentProps<typeof Svg>;

/**
 * Skin of each doctor, whatever the coat.
 */
const PEACH = '#fbe8da';
const MINT = '#b9ede6';
const TURQUOISE = '#00c3a5';
const YELLOW = '#ffd968';
/**
 * Used for hair, phones and the lines that are drawn over coloured shapes.
 */
const DARK = '#1b2734';
const GREY = '#dcdfe3';

/** A doctor, seen to the chest; 60 wide and 66 high. */
const Doctor = ({ x, y, coat }: { x: number; y: number; coat: string }) => (
  <G x={x} y={y}>
    <Path d="M0 66c0-22 12-32 30-32s30 10 30 32z" fill={coat} />
    <Path d="M21 35l9 12 9-12z" fill="#fff" />
    <Circle cx="30" cy="17" r="16" fill={PEACH} />
    <Path d="M14 15C14 4 21 0 30 0s16 4 16 15c-9 0-12-2-16-6-4 4-8 6-16 6z" fill={DARK} />
  </G>
);

/** A doctor whose colleagues join. */
export const ReferralPicture = (props: SvgProps) => (
  <Svg width="100%" height="100%" viewBox="0 0 154 149" aria-hidden {...props}>
    <Circle cx="77" cy="74" r="72" fill="#e0f7f4" />
    <Doctor x={8} y={74} coat={MINT} />
    <Doctor x={86} y={74} coat={YELLOW} />
    <G x={38} y={44} scale={1.3}>
      <Doctor x={0} y={0} coat={TURQUOISE} />
    </G>
    <Circle cx="118" cy="34" r="15" fill={YELLOW} />
    <Path d="M118 27v14M111 34h14" stroke={DARK} strokeWidth="3" strokeLinecap="round" />
  </Svg>
);

/**
 * Children are placed in the 300 by 350 box and painted over the pale circle. The frame's
 * `fill="none"` is inherited, which keeps paths that only have a stroke, such as the arrow between
 * the phones, from being filled with black.
 */
const Page = ({ children, ...props }: SvgProps) => (
  <Svg width={300} height={350} viewBox="0 0 300 350" fill="none" aria-hidden {...props}>
    <Circle cx="150" cy="175" r="135" fill="#e0f7f4" />
    {children}
  </Svg>
);

/** The link goes from one phone to another. */
export const InvitationPicture = (props: SvgProps) => (
  <Page {...props}>
    <Rect x="50" y="85" width="90" height="170" rx="14" fill={DARK} />
    <Rect x="58" y="99" width="74" height="138" rx="4" fill="#fff" />
    <Rect x="160" y="115" width="90" height="170" rx="14" fill={DARK} />
    <Rect x="168" y="129" width="74" height="138" rx="4" fill="#fff" />
    <Doctor x={65} y={112} coat={TURQUOISE} />
    <Doctor x={175} y={142} coat={YELLOW} />
    <Rect x="66" y="194" width="58" height="16" rx="8" fill={TURQUOISE} />
    <Rect x="176" y="224" width="58" height="16" rx="8" fill={MINT} />
    <Path
      d="M112 66c30-26 70-18 86 22m-14-8l14 9 9-14"
      stroke={DARK}
      strokeWidth="5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Page>
);

/** A voucher with its star. */
export const VoucherPicture = (props: SvgProps) => (
  <Page {...props}>
    <Path
      d="M52 120h196a10 10 0 0110 10v26a19 19 0 000 38v26a10 10 0 01-10 10H52a10 10 0 01-10-10v-26a19 19 0 000-38v-26a10 10 0 0110-10z"
      fill={YELLOW}
    />
    <Path d="M196 130v90" stroke="#fff" strokeWidth="5" strokeDasharray="9 9" />
    <Circle cx="118" cy="175" r="36" fill="#fff" />
    <Path d="M118 152l7 15 16 2-12 11 3 16-14-8-14 8 3-16-12-11 16-2z" fill={TURQUOISE} />
    <Path
      d="M70 78l8 12M150 62v15M230 78l-8 12M70 272l8-12M150 288v-15M230 272l-8-12"
      stroke={TURQUOISE}
      strokeWidth="6"
      strokeLinecap="round"
    />
  </Page>
);

/** An invoice that has become lower, with a ribbon in the market's colours. */
const invoicePicture =
  (...ribbon: [string, string, string]) =>
  (props: SvgProps) => (
    <Page {...props}>
      <Path
        d="M80 70h140v200l-17.5-12-17.5 12-17.5-12-17.5 12-17.5-12-17.5 12-17.5-12-17.5 12z"
        fill="#fff"
        stroke={GREY}
        strokeWidth="2"
      />
      {ribbon.map((color, stripe) => (
        <Rect
          key={color}
          x={80 + (stripe * 140) / 3}
          y="70"
          width={140 / 3}
          height="14"
          fill={color}
        />
      ))}
      <Path
        d="M100 112h60M100 136h80M100 160h50"
        stroke={GREY}
        strokeWidth="8"
        strokeLinecap="round"
      />
      <Rect x="100" y="192" width="100" height="30" rx="6" fill={MINT} />
      <Circle cx="222" cy="212" r="34" fill={TURQUOISE} />
      <Path
        d="M222 196v32m-13-13l13 13 13-13"
        stroke="#fff"
        strokeWidth="7"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Page>
  );

/** Also for the markets without one of their own. */
export const InvoicePicture = invoicePicture('#009246', '#f4f5f7', '#ce2b37');

/**
 * Looked up by the ID of the market; one that isn't listed gets `InvoicePicture`. The components
 * are made once, when the module loads, since one made during a render would be a new type each
 * time and be mounted afresh. The colours also serve as React keys, so the three of a market must
 * differ: Spain's two reds end in 1b and 20, and Poland's two whites in f7 and f8. The stripes are
 * 140 / 3 wide and start at 80, about 126.7 and about 173.3, so the last one ends at 220, the
 * right edge of the sheet.
 */
export const invoicePictures: Record<string, ReturnType<typeof invoicePicture>> = {
  br: invoicePicture('#009b3a', '#fedf00', '#002776'),
  cl: invoicePicture('#0039a6', '#f4f5f7', '#d52b1e'),
  co: invoicePicture('#fcd116', '#003893', '#ce1126'),
  de: invoicePicture('#1b2734', '#dd0000', '#ffce00'),
  es: invoicePicture('#aa151b', '#f1bf00', '#aa1520'),
  mx: invoicePicture('#006847', '#f4f5f7', '#ce1126'),
  pl: invoicePicture('#f4f5f7', '#dc143c', '#f4f5f8'),
  tr: invoicePicture('#e30a17', '#f4f5f7', '#e30a18'),
};
