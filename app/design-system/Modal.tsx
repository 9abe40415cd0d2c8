/*
 * Slides a sheet up from the bottom edge and out again, as `isVisible` demands. `openness` runs
 * from 0 to 1 and drives both the slide and the backdrop, while `drag` follows the finger; their
 * sum places the sheet. Gestures only call `onClose`, and the window stays up until the closing
 * animation has ended.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  type ModalProps as NativeModalProps,
  PanResponder,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { useNativeDriver } from './animationDriver';
import { Backdrop } from './Backdrop';
import { ModalWindow } from './ModalWindow';
import { palette } from './palette';

const DURATION = 250;
const SWIPE_START = 8;
const SWIPE_DISTANCE = 100;
const SWIPE_SPEED = 0.5;

export interface ModalProps extends Omit<NativeModalProps, 'visible'> {
  isVisible?: boolean;
  /** Every closing gesture asks for it; the sheet stays until `isVisible` is false. */
  onClose?: () => void;
  backdropOpacity?: number;
  sheetStyle?: StyleProp<ViewStyle>;
  /** Asked at each swipe. */
  canSwipe?: () => boolean;
  /** Once it has slid out. */
  onHidden?: () => void;
  children?: ReactNode;
}

/** A sheet that covers most of the screen and is swiped down to close. */
export function Modal({
  isVisible = false,
  onClose,
  backdropOpacity = 0.8,
  sheetStyle,
  canSwipe = () => true,
  onHidden,
  children,
  ...rest
}: ModalProps) {
  const { height } = useWindowDimensions();
  const [openness] = useState(() => new Animated.Value(0));
  const [drag] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isVisible);
  // Set while rendering, so that the window is up when the effect starts the slide. The way back
  // leads through `finish`.
  if (isVisible && !isMounted) setIsMounted(true);

  // Sees the latest `onHidden` without being a dependency of the effect, where each new callback
  // would restart the animation.
  const finish = useEffectEvent(() => {
    setIsMounted(false);
    onHidden?.();
  });

  useEffect(() => {
    // Also stops a spring that still runs from the last swipe.
    if (isVisible) drag.setValue(0);
    const toValue = Number(isVisible);
    // Reopening halfway starts a new animation on the same value, which ends the old one with
    // `finished` false; without that test the window would vanish under the returning sheet.
    Animated.timing(openness, { toValue, duration: DURATION, useNativeDriver }).start(
      ({ finished }) => finished && !isVisible && finish(),
    );
  }, [isVisible, openness, drag]);

  const settle = () =>
    Animated.spring(drag, { toValue: 0, bounciness: 0, useNativeDriver }).start();
  // Scrolling content within the sheet takes its touches first.
  const { panHandlers } = PanResponder.create({
    // Takes over only for moves that lead more down than sideways: 12 down and 5 across will do,
    // 12 down and 15 across won't.
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      dy > SWIPE_START && dy > Math.abs(dx) && canSwipe(),
    onPanResponderMove: (_, { dy }) => drag.setValue(Math.max(dy, 0)),
    onPanResponderRelease: (_, { dy, vy }) => {
      // A pull of 120 asks to close at any speed, one of 40 only when it is released faster than
      // 0.5 per ms.
      if (dy > SWIPE_DISTANCE || vy > SWIPE_SPEED) onClose?.();
      // Runs in either case, so the sheet returns to its place if the owner leaves `isVisible`
      // true.
      settle();
    },
    onPanResponderTerminate: settle,
  });

  // In a window 800 high, an openness of 0.25 puts the sheet 600 below its place.
  const slide = openness.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <ModalWindow
      isSheet
      transparent
      animationType="none"
      onRequestClose={onClose}
      {...rest}
      visible={isMounted}
    >
      <Animated.View
        style={[styles.backdrop, { opacity: Animated.multiply(openness, backdropOpacity) }]}
      >
        <Backdrop onPress={onClose} style={styles.fill} />
      </Animated.View>
      <View style={styles.bottom}>
        <Animated.View
          {...panHandlers}
          style={[
            styles.sheet,
            sheetStyle,
            { transform: [{ translateY: Animated.add(slide, drag) }] },
          ]}
        >
          {children}
        </Animated.View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: palette.black },
  bottom: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    height: '90%',
    overflow: 'hidden',
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: palette.white,
  },
});
