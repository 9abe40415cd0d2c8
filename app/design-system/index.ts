// The form-bound fields stand apart, in @/design-system/forms: they need the form library.
export { Alignment } from './alignment';
export { type AvatarSize, getSize } from './avatars/avatarSizes';
export { PhotoAvatar, type PhotoAvatarProps } from './avatars/PhotoAvatar';
export { SimpleAvatar } from './avatars/SimpleAvatar';
export { QvCheckbox, QvCheckbox as Checkbox } from './choices/QvCheckbox';
export {
  QvCheckboxField,
  QvCheckboxField as CheckboxField,
  type QvCheckboxFieldProps,
} from './choices/QvCheckboxField';
export { Radio } from './choices/Radio';
export { RadioField, type RadioFieldProps } from './choices/RadioField';
export { RadioGroupField, type RadioGroupFieldProps } from './choices/RadioGroupField';
export { Switch, type SwitchProps } from './choices/Switch';
export { SwitchField, type SwitchFieldProps } from './choices/SwitchField';
export * from './colors';
export * from './colorVariants';
export { isDevEnvironment } from './environment';
export * from './fields/constants';
export { InputFieldButton, type InputFieldButtonProps } from './fields/InputFieldButton';
export { OneTimeCodeInput } from './fields/OneTimeCodeInput';
export {
  QvInputFieldStaticLabel,
  QvInputFieldStaticLabel as InputFieldStaticLabel,
  QvInputFieldValue,
  QvInputFieldValue as InputFieldValue,
} from './fields/plainTexts';
export {
  QvInputField,
  QvInputField as InputField,
  type QvInputFieldProps,
} from './fields/QvInputField';
export {
  QvInputFieldBorder,
  QvInputFieldBorder as InputFieldBorder,
} from './fields/QvInputFieldBorder';
export {
  QvInputFieldContainer,
  QvInputFieldContainer as InputFieldContainer,
} from './fields/QvInputFieldContainer';
export {
  QvInputFieldError,
  QvInputFieldError as InputFieldError,
} from './fields/QvInputFieldError';
export {
  QvInputFieldLabel,
  QvInputFieldLabel as InputFieldLabel,
} from './fields/QvInputFieldLabel';
export { loadFonts } from './fonts';
export { HeaderTitle } from './headers/HeaderTitle';
export { QvHeader, QvHeader as QvCustomHeader } from './headers/QvHeader';
export { QvModalHeader } from './headers/QvModalHeader';
export { QvScreenHeader } from './headers/QvScreenHeader';
export { QvScrollHeader } from './headers/QvScrollHeader';
export { QvTabHeader } from './headers/QvTabHeader';
export { Icon } from './Icon';
export { IntlProvider } from './IntlProvider';
export { QV_ICONOGRAPHY_CODEPOINTS } from './icons/codePoints';
export { createIconSet, type IconSet } from './icons/createIconSet';
export type { IconSize } from './icons/iconSizes';
export { useNumberOfColumns, useScreenSizeBreakpoint } from './layout/gridColumns';
export { KeyboardAwareScrollView } from './layout/KeyboardAwareScrollView';
export { QvLayout, type QvLayoutProps } from './layout/QvLayout';
export { ListItem, type ListItemProps } from './list/ListItem';
export { ListItemDot } from './list/ListItemDot';
export { ListItemLayout } from './list/ListItemLayout';
export { ListItemRight } from './list/ListItemRight';
export { ListItemSubtitle, ListItemTitle } from './list/listItemTexts';
export { Modal, type ModalProps } from './Modal';
export { type ColorName, type ColorValue, palette } from './palette';
export { QvBadge, QvBadge as Badge } from './QvBadge';
export {
  ButtonSize,
  getIconSizeForButtonSize,
  QvButton,
  QvButton as Button,
  type QvButtonProps,
} from './QvButton';
export { QvCircle, QvCircle as Circle } from './QvCircle';
export { QvDivider, QvDivider as Divider } from './QvDivider';
export { QvDownloadCard, QvDownloadCard as DownloadCard } from './QvDownloadCard';
export { QvIcon, type QvIconProps } from './QvIcon';
export { getIconNames, type QvIconName, QvIcons, QvIcons as QvIconography } from './QvIcons';
export { QvLink, QvLink as Link, type QvLinkProps, variantStyleMap } from './QvLink';
export { QvRating, QvRating as Rating } from './QvRating';
export { QvSpacer } from './QvSpacer';
export { QvText, type QvTextProps } from './QvText';
export { Roboto, type RobotoProps, WorkSans, type WorkSansProps } from './ScaledText';
export { SelectField, type SelectFieldProps } from './select/SelectField';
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
export type { TouchableProps } from './touchableProps';
export * from './typography';
export * from './utilities';
