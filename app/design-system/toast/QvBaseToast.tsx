/*
 * Draws a toast card with an optional icon, a message and an optional action, and leaves timing
 * and closing to its caller. Type and emphasis decide the colours, which the icon and any plain
 * text share. Message and action may each be a string, which is wrapped in styled text, or a ready
 * node, which is drawn as given. Movement comes in through `animationStyle` on the outer view.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ToastRecord } from '@/core/toastChannel';

import { getVariantBorderColor, getVariantColor } from '../colorVariants';
import { QvIcon } from '../QvIcon';
import { Roboto } from '../ScaledText';
import { Touchable } from '../Touchable';
import { isString } from '../utilities';

type AnimatedStyle = Animated.WithAnimatedValue<StyleProp<ViewStyle>>;

export interface QvBaseToastProps
  extends Pick<ToastRecord, 'actionText' | 'icon' | 'type' | 'emphasis' | 'message' | 'style'> {
  animationStyle?: AnimatedStyle;
  onAction?: () => void;
  onPress?: () => void;
  rootViewTestID?: string;
  iconTestID?: string;
  actionButtonTestID?: string;
  messageTestID?: string;
}

export function QvBaseToast({
  animationStyle,
  actionText,
  icon,
  type = 'info',
  emphasis = 'high',
  message,
  onAction,
  onPress,
  style,
  rootViewTestID = 'toast-root',
  iconTestID = 'toast-icon',
  actionButtonTestID = 'toast-action-button',
  messageTestID = 'toast-message',
}: QvBaseToastProps) {
  const isLow = emphasis === 'low';
  const { backgroundColor, color } = getVariantColor(type, emphasis);
  // False unless emphasis is low; React Native skips false entries in a style array.
  const border = isLow && { borderWidth: 1, ...getVariantBorderColor(type) };
  // Asks for the colour without the emphasis, so the shadow is the same for low and high.
  const shadow = { shadowColor: getVariantColor(type).backgroundColor };
  // An empty string counts as no action, like undefined.
  const hasAction = Boolean(actionText);

  // Without an action the whole card is one button for assistive technology. With one, the card
  // gives up that role, because an accessible parent would merge its children into a single
  // element and hide the inner button. `onPress` works on the card in both cases. A node given as
  // `actionText` doesn't receive `onAction` and has to handle its own presses.
  return (
    <Animated.View style={[styles.root, animationStyle]}>
      <Touchable
        testID={rootViewTestID}
        onPress={onPress}
        activeOpacity={1}
        accessibilityRole={hasAction ? 'none' : 'button'}
        accessible={!hasAction}
        focusable={!hasAction}
        style={[
          styles.card,
          hasAction && styles.cardWithAction,
          shadow,
          border,
          { backgroundColor },
          style,
        ]}
      >
        {icon && (
          <View style={styles.icon}>
            <QvIcon name={icon} size="xs" color={color} testID={iconTestID} />
          </View>
        )}
        <View style={styles.message}>
          <ToastText color={color} testID={messageTestID}>
            {message}
          </ToastText>
        </View>
        <View style={styles.action}>
          {isString(actionText) && hasAction ? (
            <Touchable
              testID={actionButtonTestID}
              onPress={onAction}
              activeOpacity={1}
              hitSlop={12}
            >
              <Roboto weight="semiBold" align="right" color={color}>
                {actionText}
              </Roboto>
            </Touchable>
          ) : (
            actionText
          )}
        </View>
      </Touchable>
    </Animated.View>
  );
}

interface ToastTextProps {
  color: string;
  testID: string;
  children: ReactNode;
}

/**
 * React Native accepts bare strings only inside a text component. A node is passed through and
 * gets neither the colour nor the test id.
 */
function ToastText({ children, ...rest }: ToastTextProps) {
  return isString(children) ? (
    <Roboto {...rest} style={styles.text}>
      {children}
    </Roboto>
  ) : (
    children
  );
}

/**
 * `flexShrink` on message and text makes a long message wrap instead of pushing the action out of
 * the card, as views don't shrink by default. The paddings of `cardWithAction` are more specific
 * than `padding`, so the left side keeps 16 while the others become 24.
 */
const styles = StyleSheet.create({
  root: { minWidth: 216, maxWidth: '100%' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    padding: 16,
    shadowOffset: { width: 0, height: -4 },
    shadowOpacity: 0.1,
    shadowRadius: 4,
  },
  cardWithAction: {
    justifyContent: 'space-between',
    paddingTop: 24,
    paddingRight: 24,
    paddingBottom: 24,
  },
  icon: { width: 20, marginLeft: 2, marginRight: 10 },
  message: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 10 },
  text: { flexShrink: 1 },
  action: { alignItems: 'flex-end', marginLeft: 15 },
});
