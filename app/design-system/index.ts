export { Alignment } from './alignment';
export * from './colors';
export * from './colorVariants';
export { isDevEnvironment } from './environment';
export { loadFonts } from './fonts';
export { HeaderTitle } from './headers/HeaderTitle';
export { QvHeader, QvHeader as QvCustomHeader } from './headers/QvHeader';
export { QvModalHeader } from './headers/QvModalHeader';
export { QvScreenHeader } from './headers/QvScreenHeader';
export { QvScrollHeader } from './headers/QvScrollHeader';
export { QvTabHeader } from './headers/QvTabHeader';
export { Icon } from './Icon';
export { IntlProvider } from './IntlProvider';
export { createIconSet } from './icons/createIconSet';
export type { IconSize } from './icons/iconSizes';
export { useNumberOfColumns, useScreenSizeBreakpoint } from './layout/gridColumns';
export { KeyboardAwareScrollView } from './layout/KeyboardAwareScrollView';
export { QvLayout } from './layout/QvLayout';
export { type ColorName, type ColorValue, palette } from './palette';
export {
  ButtonSize,
  getIconSizeForButtonSize,
  QvButton,
  QvButton as Button,
  type QvButtonProps,
} from './QvButton';
export { QvIcon, type QvIconProps } from './QvIcon';
export { getIconNames, type QvIconName, QvIcons, QvIcons as QvIconography } from './QvIcons';
export { QvLink, QvLink as Link, type QvLinkProps, variantStyleMap } from './QvLink';
export { QvSpacer } from './QvSpacer';
export { QvText, type QvTextProps } from './QvText';
export { Roboto, type RobotoProps, WorkSans, type WorkSansProps } from './ScaledText';
export { BASE_PIXEL, breakPoints, layout } from './spacing';
export { apply, customStyles, extend, type StyleClass, size } from './styleClasses';
export * from './styleFragments';
export { Touchable } from './Touchable';
export { emitToast as toast, SHOW_TOAST_MESSAGE, type ToastRecord } from './toast/channel';
export { QvBaseToast, QvBaseToast as BaseToast } from './toast/QvBaseToast';
export { QvToast, QvToast as Toast } from './toast/QvToast';
export {
  QvToastContext,
  QvToastContextProvider,
  QvToastContextProvider as ToastContextProvider,
  useToast,
} from './toast/QvToastContextProvider';
export * from './typography';
export * from './utilities';
