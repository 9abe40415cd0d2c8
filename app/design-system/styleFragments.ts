/*
 * Builds border and colour style objects; `border` and `borderColor` take the same two arguments
 * in opposite order.
 */
import { palette } from './palette';

export const border = (width = 1, color: string = palette.gray200) => ({
  borderWidth: width,
  borderColor: color,
});

export const borderColor = (color: string, width = 1) => ({
  borderColor: color,
  borderWidth: width,
});

export const bgColor = (color: string) => ({ backgroundColor: color });

export const textColor = (color: string) => ({ color });
