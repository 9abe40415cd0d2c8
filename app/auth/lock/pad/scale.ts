import { Dimensions } from 'react-native';

const DESIGN_WIDTH = 350;
/** Wider windows get no larger keys: a browser's can be as wide as a desk. */
const MAX_WIDTH = 840;

// A phone may lie on its side when it starts the app, and shows it upright all the same.
const { width, height } = Dimensions.get('window');
const windowWidth = Math.min(width, height, MAX_WIDTH);

/** A size that grows with the window's width. */
export const scale = (size: number) => (windowWidth / DESIGN_WIDTH) * size;

/** Grows by a part of that only. */
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;
