/*
 * Draws the kit's button: a label between two optional icons, coloured by variant and emphasis and
 * measured by size. The looks come from `buttonVariants`, the heights from a table here, and the
 * press goes through `Touchable`. While it loads, a spinner lies over the content and presses are
 * blocked.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { type ButtonEmphasis, buttonVariants, type ControlVariant } from './buttonVariants';
import { getColor } from './colors';
import type { IconSize } from './icons/iconSizes';
import type { ColorName } from './palette';
import { QvIcon } from './QvIcon';
import { QvText } from './QvText';
import { Touchable } from './Touchable';
import type { TouchableProps } from './touchableProps';
import { getTestID, isString } from './utilities';

/**
 * The type takes its members from this object, so a size added here also demands an entry in
 * `heights`. Only the type is exported.
 */
const ButtonSize = { Lg: 'lg', Md: 'md', Sm: 'sm' } as const;
export type ButtonSize = (typeof ButtonSize)[keyof typeof ButtonSize];

/** The slop widens the touch area of the lower buttons to 44 px. */
const heights: Record<ButtonSize, { paddingVertical: number; slop: number }> = {
  lg: { paddingVertical: 12, slop: 0 },
  md: { paddingVertical: 8, slop: 1 },
  sm: { paddingVertical: 4, slop: 5 },
};

/**
 * Icons are named one step below the button: `lg` gives `md`, `md` gives `sm` and `sm` gives `xs`.
 */
function getIconSizeForButtonSize(size: ButtonSize = 'md'): IconSize {
  if (size === 'lg') return 'md';
  return size === 'sm' ? 'xs' : 'sm';
}

export interface QvButtonProps extends TouchableProps {
  variant?: ControlVariant;
  emphasis?: ButtonEmphasis;
  size?: ButtonSize;
  isLoading?: boolean;
  /** A glyph name or a ready element. */
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
}

export function QvButton({
  variant = 'secondary',
  emphasis = 'medium',
  size = 'md',
  isLoading = false,
  disabled = false,
  iconLeft,
  iconRight,
  children,
  style,
  ...rest
}: QvButtonProps) {
  // A variant or emphasis without an entry falls back to the defaults instead of failing on the
  // reads below.
  const emphases = buttonVariants[variant] ?? buttonVariants.secondary;
  const look = emphases[emphasis] ?? emphases.medium;
  // Loading blocks presses just like `disabled`, so a second press can't start the same work
  // again.
  const isBlocked = isLoading || Boolean(disabled);
  const colors = {
    backgroundColor: getColor(look.background),
    borderColor: getColor(look.border),
  };
  const icon = { size: getIconSizeForButtonSize(size), color: look.icon };
  // For `sm`, 5 px above and 5 px below make the touch area 10 px higher than the button itself;
  // `lg` adds nothing.
  const { paddingVertical, slop } = heights[size] ?? heights.md;

  // The order of the props decides who wins: the label and the slop may be replaced through
  // `rest`, `disabled` may not. In the styles `border` stands last, so its width holds against the
  // caller's `style`. The content is made transparent while loading, not removed, so that the
  // button keeps its width and height.
  return (
    <Touchable
      accessibilityLabel={isString(children) ? children : undefined}
      aria-busy={isLoading}
      hitSlop={{ top: slop, bottom: slop }}
      {...rest}
      disabled={isBlocked}
      style={[
        { paddingVertical },
        isBlocked && styles.blocked,
        styles.button,
        colors,
        style,
        styles.border,
      ]}
    >
      {isLoading && (
        <View style={styles.spinner} {...getTestID('button-spinner')}>
          <ActivityIndicator color={getColor(look.icon)} />
        </View>
      )}
      <View style={[styles.content, isLoading && styles.hidden]}>
        <ButtonIcon {...icon} icon={iconLeft} style={styles.iconLeft} />
        {children != null && children !== '' && (
          <QvText type={look.text} color={look.textColor} align="center" style={styles.label}>
            {children}
          </QvText>
        )}
        <ButtonIcon {...icon} icon={iconRight} style={styles.iconRight} />
      </View>
    </Touchable>
  );
}

interface ButtonIconProps {
  icon: ReactNode;
  size: IconSize;
  color: ColorName;
  style: { marginLeft?: number; marginRight?: number };
}

function ButtonIcon({ icon, size, color, style }: ButtonIconProps) {
  // Without an icon the wrapper is left out as well; its margin of 8 px would otherwise push the
  // label off centre.
  if (!icon) return null;
  return (
    <View style={style}>
      {isString(icon) ? <QvIcon name={icon} size={size} color={color} /> : icon}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    borderRadius: 4,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  border: { borderWidth: 1 },
  blocked: { opacity: 0.4 },
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  label: { flexShrink: 1 },
  hidden: { opacity: 0 },
  iconLeft: { marginRight: 8 },
  iconRight: { marginLeft: 8 },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
