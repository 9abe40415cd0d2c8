export const palette = {
  blue: '#3d83df',
  blueLight: '#eef4fd',
  blueDark: '#1662C6',
  turquoise: '#00c3a5',
  turquoiseLight: '#e0f7f4',
  turquoiseDark: '#00b39b',
  purple: '#8870d5',
  purpleLight: '#f3f0fa',
  yellow: '#ffc600',
  yellowLight: '#fefbdc',
  yellowDark: '#997800',
  red: '#e74c3c',
  redLight: '#fdf2f1',
  redDark: '#b42516',
  white: '#ffffff',
  gray100: '#f7f9fa',
  gray200: '#edeff2',
  gray300: '#dcdfe3',
  gray500: '#98a1ab',
  gray600: '#627282',
  gray900: '#1b2734',
  black: '#000',
  transparent: 'transparent',
} as const;

export type ColorName = keyof typeof palette;

/** A palette name or a hexadecimal colour; the open text keeps editors suggesting the names. */
export type ColorValue = ColorName | (string & {});
