/*
 * Gathers colours, fonts, icon sizes, text sizes and shadows into one constant object. `as const`
 * makes it readonly to the type checker and keeps literal types such as 12 instead of number;
 * nothing is frozen at run time.
 */
import { colors } from './styles/colors';
import { fonts } from './styles/fonts';
import { iconSizes } from './styles/iconSizes';

export const theme = {
  colors,
  fonts,
  fontSizes: {
    xs: { size: 12, lineHeight: 20 },
    sm: { size: 14, lineHeight: 24 },
    md: { size: 16, lineHeight: 24 },
    lg: { size: 18, lineHeight: 24 },
    xl: { size: 20, lineHeight: 28 },
    '2xl': { size: 24, lineHeight: 32 },
    '3xl': { size: 28, lineHeight: 32 },
    '4xl': { size: 36, lineHeight: 40 },
  },
  iconSizes,
  shadow: {
    shadowColor: colors.gray900,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
  },
  elevation: { elevation: 3 },
  misc: { heightHeaderCalendarDay: 45, inputFontSize: 15 },
} as const;
