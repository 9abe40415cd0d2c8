/*
 * Scrolls so that the keyboard doesn't cover the focused input, and lets descendants ask for a
 * part of themselves to be shown through `RevealContext`. Both ways measure in window coordinates,
 * work out how far the content must move and add that to `offset`, which `onScroll` keeps current.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard, type ScrollView, type ScrollViewProps, TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAwareScrollView as KitScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { isIOS } from '@/design-system/utilities';

import { type Reveal, RevealContext } from './RevealContext';

interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** Room to keep between the focused input and the keyboard. */
  extraScrollHeight?: number;
  /** Where to go back to when the keyboard closes. */
  resetScrollToCoords?: { x: number; y: number };
  ref?: Ref<ScrollView>;
}

export function KeyboardAwareScrollView({
  extraScrollHeight = 0,
  resetScrollToCoords,
  onScroll,
  children,
  ref,
  ...rest
}: KeyboardAwareScrollViewProps) {
  const { top } = useSafeAreaInsets();
  const view = useRef<ScrollView>(null);
  // A ref, as scrolling needs no new render and the listeners must read the latest offset.
  const offset = useRef(0);
  const room = extraScrollHeight + (isIOS ? top : 0);
  useImperativeHandle(ref, () => view.current as ScrollView);

  // The listeners are renewed when `resetScrollToCoords` changes identity, so a constant object
  // spares that work.
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
        // An input at 600, 40 high, with a room of 20 and the keyboard's top at 500 is covered by
        // 160; from an offset of 100 the view scrolls to 260.
        const covered = y + height + room - endCoordinates.screenY;
        if (covered > 0) view.current?.scrollTo({ y: offset.current + covered });
      });
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      if (resetScrollToCoords) view.current?.scrollTo(resetScrollToCoords);
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [room, resetScrollToCoords]);

  const reveal: Reveal = (top, bottom) =>
    view.current?.getNativeScrollRef()?.measureInWindow((_x, y, _width, height) => {
      // The first term is negative for a part that starts above the view, the second positive for
      // one that ends below it. A view from 100 to 600 and a bottom of 650 with 20 extra give 70,
      // so it scrolls down by 70.
      const hidden = Math.min(top - y, 0) + Math.max(bottom + extraScrollHeight - y - height, 0);
      if (hidden) view.current?.scrollTo({ y: offset.current + hidden });
    });

  return (
    <KitScrollView
      scrollEventThrottle={16}
      {...rest}
      ref={view}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
    >
      <RevealContext value={reveal}>{children}</RevealContext>
    </KitScrollView>
  );
}
