/*
 * Screen measures and ready-made style lists built from the utility classes. The measures are
 * taken once, when the module loads, and stay fixed from then on.
 */
import { Dimensions, StatusBar, View, type ViewProps } from 'react-native';

import { isIOS } from '@/design-system/utilities';

import { colors } from './colors';
import { IPAD_HEIGHT, IS_DEVICE_TABLET } from './device';
import { utilityStyles as u } from './utilityStyles';

const IOS_STATUS_BAR = 44;

// As the window was at the start; what follows a turn of the device reads useOrientation.
const { width, height } = Dimensions.get('window');
export const DEVICE_WIDTH = width;
export const DEVICE_HEIGHT = height;
export const IS_WIDE_DEVICE = IS_DEVICE_TABLET && DEVICE_WIDTH >= IPAD_HEIGHT;
export const IS_IOS = isIOS;
/**
 * StatusBar.currentHeight exists only on Android, so iOS gets a fixed 44 and a platform without a
 * value gets 0.
 */
export const SafeStatusBar = IS_IOS ? IOS_STATUS_BAR : (StatusBar.currentHeight ?? 0);

export const onTop = { zIndex: 99 };
export const below = { zIndex: -99 };

export const wrapper = [u.bgWhite, u.wFull];
export const safeWrapper = [u.bgWhite, u.flex, u.wFull];
export const circButtonWrapper = [u.p3, u.selfStart, u.justifyCenter];
/**
 * A list, not a single style: spread it or nest it when adding more.
 */
export const topLeft = [u.absolute, onTop, u.left6, u.top6];
export const topRight = [u.absolute, onTop, u.right6, u.top6];

export const bgColor = (backgroundColor: string) => ({ backgroundColor });

export const types = { danger: { col: colors.danger } };

export function StyledFlexContainer({ style, ...rest }: ViewProps) {
  // The caller's style comes last and can override flex.
  return <View {...rest} style={[u.flex, style]} />;
}
