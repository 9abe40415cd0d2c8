/*
 * Supplies the shapes that the pictures share. Each takes its place and colours as props and hands
 * the place to put, which makes a single transform of it, so the paths themselves are written once
 * around the origin.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';

/**
 * The transform scales first, then turns, then moves, so x and y are in the picture's units
 * whatever the scale. A Star at x 50 with scale 1.4 is about 56 wide and still centred on 50. For
 * a Plant the point is its foot, so it stands on the ground line and leans from there.
 */
interface Place {
  x: number;
  y: number;
  scale?: number;
  /**
   * In degrees; positive values turn clockwise.
   */
  rotation?: number;
}

/** Shapes are drawn around their middle and then put in place. */
const put = ({ x, y, scale = 1, rotation = 0 }: Place) => ({
  transform: `translate(${x} ${y}) rotate(${rotation}) scale(${scale})`,
});

interface ShapeProps extends Place {
  color: string;
}

/** 40 wide. */
export const Star = ({ color, ...place }: ShapeProps) => (
  <Path
    {...put(place)}
    d="M0-19 5.9-6.7 19.4-4.9 9.5 4.5 12 18 0 11.4-12 18-9.5 4.5-19.4-4.9-5.9-6.7Z"
    fill={color}
    stroke={color}
    strokeWidth="3"
    strokeLinejoin="round"
  />
);

/** 40 wide. */
export const Heart = ({ color, ...place }: ShapeProps) => (
  <Path
    {...put(place)}
    d="M0 18C-10 10-20 2-20-8-20-15-15-19-10-19-5-19-2-16 0-12 2-16 5-19 10-19 15-19 20-15 20-8 20 2 10 10 0 18Z"
    fill={color}
  />
);

/** A four-pointed glint, 20 wide. */
export const Spark = ({ color, ...place }: ShapeProps) => (
  <Path {...put(place)} d="M0-12Q1-1 10 0 1 1 0 12-1 1-10 0-1-1 0-12Z" fill={color} />
);

/** A twig with leaves that grows upward, 120 high. */
export const Plant = ({ color, ...place }: ShapeProps) => (
  <G {...put(place)}>
    <Path
      d="M0 0C-2-40 2-70 0-112"
      stroke={color}
      strokeWidth="4"
      strokeLinecap="round"
      fill="none"
    />
    <Path
      d="M0-14C-26-14-36-30-38-46-16-46-2-36 0-14ZM0-34C24-34 36-50 38-66 16-66 2-56 0-34ZM0-58C-22-58-32-72-34-88-14-88-2-78 0-58ZM0-76C18-76 28-90 30-104 12-104 2-96 0-76Z"
      fill={color}
    />
  </G>
);

/**
 * All but 'none' get the same hair over the forehead; 'long' and 'bun' add a shape that is painted
 * before the head and so lies behind it.
 */
export type Hair = 'short' | 'long' | 'bun' | 'none';

/**
 * Reach is scaled along with the rest: 60 at a scale of 0.95 lengthens the body by 57.
 */
interface PersonProps extends Place {
  skin: string;
  hair: string;
  hairCut?: Hair;
  shirt: string;
  /** How much more of the body is seen between those in front. */
  reach?: number;
}

/** Head and shoulders, 100 wide; the shoulders end 80 below the middle of the face. */
export const Person = ({
  skin,
  hair,
  hairCut = 'short',
  shirt,
  reach = 0,
  ...place
}: PersonProps) => (
  <G {...put(place)}>
    {hairCut === 'long' && (
      <Path d="M-28-6C-30-36 30-36 28-6L31 34C20 42-20 42-31 34Z" fill={hair} />
    )}
    {hairCut === 'bun' && <Circle cx="0" cy="-35" r="12" fill={hair} />}
    <Path d={`M-50 80C-50 48-32 37-12 34L12 34C32 37 50 48 50 80v${reach}H-50Z`} fill={shirt} />
    <Path d="M-10 16H10V35C10 46-10 46-10 35Z" fill={skin} />
    <Path d="M-10 22C-4 29 4 29 10 22V28C4 34-4 34-10 28Z" fill="#000" opacity={0.1} />
    <Ellipse cx="0" cy="0" rx="22" ry="25" fill={skin} />
    {hairCut !== 'none' && (
      <Path
        d="M-24 0C-30-38 30-38 24 0 21-9 17-14 10-15-2-13-14-14-18-12-21-9-23-5-24 0Z"
        fill={hair}
      />
    )}
    <Circle cx="-8" cy="1" r="2" fill="#1b2734" />
    <Circle cx="8" cy="1" r="2" fill="#1b2734" />
    <Path d="M-7 10Q0 17 7 10" stroke="#1b2734" strokeWidth="2" strokeLinecap="round" fill="none" />
  </G>
);
