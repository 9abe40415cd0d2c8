import { BASE_PIXEL } from '../spacing';

/** Of the border's colour and the label, in ms. */
export const ANIMATION_DURATION = 200;
/** Of a field with one line, frame included. */
export const INPUT_HEIGHT = 48;
/** An input with several lines grows with its text. Phones do it by themselves. */
export const growing: object = { fieldSizing: 'content' };
export const INPUT_BORDER_WIDTH = 1;
export const wrapperPadding = 3 * BASE_PIXEL - INPUT_BORDER_WIDTH;
