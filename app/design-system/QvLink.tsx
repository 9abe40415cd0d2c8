/*
 * Draws a pressable text link with an optional icon before it. Variant and emphasis pick the
 * colour and the weight from a table built once at load, and `Touchable` takes the press. A
 * disabled link can still answer a press, to explain itself.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ButtonEmphasis, ControlVariant } from './buttonVariants';
import { type IconSize, MIN_TOUCH_SIZE } from './icons/iconSizes';
import { palette } from './palette';
import { QvIcon } from './QvIcon';
import { Roboto, type RobotoProps } from './ScaledText';
import { Touchable } from './Touchable';
import type { TouchableProps } from './touchableProps';
import { type FontSize, getFont } from './typography';
import { isString } from './utilities';

/**
 * Gives both emphases of one colour: `medium` is semi-bold, `low` is regular, and the icon has the
 * same colour in both.
 */
function look(color: string) {
  const emphasis = (weight: 'regular' | 'semiBold') => ({
    text: { fontFamily: getFont('roboto', weight), color },
    icon: { color },
  });
  return { medium: emphasis('semiBold'), low: emphasis('regular') };
}

const variantStyleMap: Record<ControlVariant, ReturnType<typeof look>> = {
  secondary: look(palette.gray600),
  primary: look(palette.blue),
  danger: look(palette.red),
};

/**
 * `style` is left out, as the link sets its own; changes to the text go through `textProps`.
 */
export interface QvLinkProps extends Omit<TouchableProps, 'style'> {
  variant?: ControlVariant;
  emphasis?: ButtonEmphasis;
  size?: FontSize;
  /** Only as high as its text, for a link within other text. */
  inline?: boolean;
  iconName?: string;
  hasPadding?: boolean;
  textProps?: RobotoProps;
  iconProps?: Partial<ComponentProps<typeof QvIcon>>;
  /** While it is disabled: says what is missing. */
  onPressDisabled?: () => void;
}

export function QvLink({
  variant = 'primary',
  emphasis = 'low',
  size = 'md',
  disabled = false,
  inline = false,
  iconName,
  hasPadding = false,
  textProps,
  iconProps,
  children,
  onPress,
  onPressDisabled,
  ...rest
}: QvLinkProps) {
  // Unknown variants end up as `primary`, and an emphasis other than the two in the table as
  // `low`.
  const emphases = variantStyleMap[variant] ?? variantStyleMap.primary;
  const { text, icon } = emphases[emphasis] ?? emphases.low;

  // With `disabled` and `onPressDisabled` both given, the touchable stays enabled and runs
  // `onPressDisabled`, while `aria-disabled` still reports the link as disabled. Without that
  // handler it takes no press at all. An inline link has no minimum height, so a slop of 10 px
  // above and below widens its touch area instead. `textProps.style` is repeated at the end of the
  // list because the `style` prop here replaces the one that the spread brings.
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={isString(children) ? children : undefined}
      hitSlop={inline ? { top: 10, bottom: 10 } : undefined}
      {...rest}
      onPress={disabled ? onPressDisabled : onPress}
      disabled={disabled && !onPressDisabled}
      aria-disabled={disabled === true}
      style={[styles.link, disabled && styles.disabled]}
    >
      <View style={[styles.row, !inline && styles.block]}>
        {iconName && (
          <View style={styles.icon}>
            <QvIcon name={iconName} color={icon.color} size={size as IconSize} {...iconProps} />
          </View>
        )}
        <Roboto
          size={size}
          {...textProps}
          style={[styles.text, text, hasPadding && styles.padding, textProps?.style]}
        >
          {children}
        </Roboto>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Beside other links, a long text would else run out of the screen.
  link: { maxWidth: '100%' },
  disabled: { opacity: 0.4 },
  row: { flexDirection: 'row' },
  block: { minHeight: MIN_TOUCH_SIZE, alignItems: 'center' },
  icon: { marginRight: 8 },
  text: { flexShrink: 1 },
  padding: { padding: 8 },
});
