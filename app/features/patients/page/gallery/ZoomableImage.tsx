/*
 * Draws a picture that can be enlarged up to five times and moved about. While the fingers are
 * down, gestures only write to the animated values, without a render. When one ends, the result
 * becomes `view`, the base from which the next gesture reckons, and the parent hears whether the
 * picture is enlarged.
 */
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

const MAX_ZOOM = 5;
const DOUBLE_TAP_ZOOM = 2.5;

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

interface View {
  scale: number;
  x: number;
  y: number;
}

const WHOLE: View = { scale: 1, x: 0, y: 0 };

interface ZoomableImageProps {
  uri: string;
  /** While a part is shown, a swipe moves the picture and turns no page. */
  onZoom: (isZoomed: boolean) => void;
}

/** Pinched, moved with a finger, or tapped twice. */
export function ZoomableImage({ uri, onZoom }: ZoomableImageProps) {
  const window = useWindowDimensions();
  // Made once and kept, so that a render doesn't put the picture back.
  const [shown] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  const [view, setView] = useState(WHOLE);

  /** The picture's middle can't leave the screen further than its edge has come in. */
  function limit({ scale, x, y }: View): View {
    const zoom = clamp(scale, 1, MAX_ZOOM);
    // Half of what the enlarged picture gains on each side: at a zoom of 2.5 in a window 400 wide,
    // (1.5 * 400) / 2 = 300, so x stays within -300 and 300. At 1 both are 0 and the picture is
    // centred.
    const [width, height] = [window.width, window.height].map((side) => ((zoom - 1) * side) / 2);
    return {
      scale: zoom,
      x: clamp(x, -(width ?? 0), width ?? 0),
      y: clamp(y, -(height ?? 0), height ?? 0),
    };
  }

  function show(wanted: View) {
    const next = limit(wanted);
    shown.scale.setValue(next.scale);
    shown.x.setValue(next.x);
    shown.y.setValue(next.y);
    return next;
  }

  // For the end of a gesture only. Scale and translation count from the gesture's start, so taking
  // a step into `view` midway would apply it twice. From a scale of 2, a pinch of 1.5 ends at 3.
  function settle(wanted: View) {
    const next = show(wanted);
    setView(next);
    onZoom(next.scale > 1);
  }

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onUpdate(({ scale }) => void show({ ...view, scale: view.scale * scale }))
    .onEnd(({ scale }) => settle({ ...view, scale: view.scale * scale }));

  const moved = (by: { translationX: number; translationY: number }) => ({
    ...view,
    x: view.x + by.translationX,
    y: view.y + by.translationY,
  });
  const pan = Gesture.Pan()
    .runOnJS(true)
    .enabled(view.scale > 1)
    .onUpdate((by) => void show(moved(by)))
    .onEnd((by) => settle(moved(by)));

  // From any enlargement back to the whole; from the whole to 2.5, around the middle and not the
  // tapped spot.
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd(() => settle(view.scale > 1 ? WHOLE : { ...WHOLE, scale: DOUBLE_TAP_ZOOM }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
      <Animated.Image
        source={{ uri }}
        resizeMode="contain"
        testID="render-image"
        accessibilityLabel="render-image"
        style={[
          styles.image,
          {
            transform: [{ translateX: shown.x }, { translateY: shown.y }, { scale: shown.scale }],
          },
        ]}
      />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ image: { width: '100%', height: '100%' } });
