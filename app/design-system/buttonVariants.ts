/*
 * Maps a control's variant and emphasis to the colours and text preset it is drawn with. The table
 * holds palette names, not colour values, so whoever draws the control has to resolve them.
 */
import type { ColorName } from './palette';
import { type TextPreset, textTypes } from './typography';

export type ControlVariant = 'secondary' | 'primary' | 'danger';
export type ButtonEmphasis = 'medium' | 'low';

interface ButtonLook {
  background: ColorName;
  border: ColorName;
  text: TextPreset;
  textColor: ColorName;
  icon: ColorName;
}

/**
 * Without an `icon` argument the icon follows the text colour: `look('white', 'red', 'red')` gives
 * a red icon too.
 */
const look = (
  background: ColorName,
  border: ColorName,
  textColor: ColorName,
  icon: ColorName = textColor,
  text: TextPreset = textTypes.body.regular,
): ButtonLook => ({ background, border, text, textColor, icon });

export const buttonVariants: Record<ControlVariant, Record<ButtonEmphasis, ButtonLook>> = {
  secondary: {
    medium: look('white', 'gray300', 'gray900', 'gray600'),
    low: look('white', 'white', 'gray900', 'gray600'),
  },
  primary: {
    medium: look('blue', 'blue', 'white', 'white', textTypes.body.medium),
    low: look('white', 'white', 'blueDark'),
  },
  danger: {
    medium: look('white', 'red', 'red'),
    low: look('white', 'white', 'red'),
  },
};
