import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { turnByKeysAndMouse } from './turnByKeysAndMouse';

export interface PagerHandle {
  setPage: (position: number) => void;
  setPageWithoutAnimation: (position: number) => void;
}

interface PagerProps {
  count: number;
  /** Asked only for the selected page and its neighbours. */
  renderPage: (position: number) => ReactNode;
  initialPage?: number;
  /** Also called for the page that is shown first. */
  onPageSelected?: (position: number) => void;
  /** The page at the left edge and how far the next one has come, from 0 to 1; at rest it is 0. */
  onPageScroll?: (place: { position: number; offset: number }) => void;
  isSwipeable?: boolean;
  /** How many neighbours are drawn on either side. */
  reach?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<PagerHandle>;
}

/** After a turn that was interrupted, the page where the pager rests this long is the selected one. */
const REST = 100;

/** Pages side by side, each as wide as the pager. */
export function Pager({
  count,
  renderPage,
  initialPage = 0,
  onPageSelected,
  onPageScroll,
  isSwipeable = true,
  reach = 1,
  style,
  testID,
  ref,
}: PagerProps) {
  const frame = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(useWindowDimensions().width);
  // Before the first picture: `onLayout` comes later, and till then pages beside something would be too wide.
  useLayoutEffect(() => setWidth((before) => frame.current?.offsetWidth || before), []);
  const [selected, setSelected] = useState(initialPage);
  const [nearest, setNearest] = useState(initialPage);
  // What scroll events are compared with; several can come before the next drawing.
  const course = useRef({ page: initialPage, isTurning: false, placedWidth: 0, rest: 0 });

  function select(page: number) {
    course.current.isTurning = false;
    if (page === course.current.page) return;
    course.current.page = page;
    setSelected(page);
    onPageSelected?.(page);
  }

  function turnTo(position: number, animated: boolean) {
    const page = Math.max(0, Math.min(position, count - 1));
    const isTurning = animated && page !== course.current.page;
    select(page);
    course.current.isTurning = isTurning;
    scroller.current?.scrollTo({ x: page * width, animated });
  }

  useImperativeHandle(ref, () => ({
    setPage: (position) => turnTo(position, true),
    setPageWithoutAnimation: (position) => turnTo(position, false),
  }));

  function place() {
    scroller.current?.scrollTo({ x: course.current.page * width, animated: false });
  }

  // Browsers are in place before they paint; phones have to know the pages' new size first.
  const placeAtOnce = useEffectEvent(place);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new width moves every page
  useLayoutEffect(() => placeAtOnce(), [width]);

  function placeInNewSize() {
    place();
    course.current.placedWidth = width;
  }

  function measure({ nativeEvent }: LayoutChangeEvent) {
    // A browser takes away the size of a covered screen.
    if (nativeEvent.layout.width === 0) return;
    setWidth(nativeEvent.layout.width);
    place();
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    const { page, isTurning, placedWidth, rest } = course.current;
    // While the window changes, the old place lies on another page of the new size.
    if (Math.abs(layoutMeasurement.width - placedWidth) >= 1) return;

    const exact = Math.max(0, Math.min(contentOffset.x / width, count - 1));
    const next = Math.round(exact);
    const isAtRest = Math.abs(exact - next) * width < 1;
    const position = isAtRest ? next : Math.floor(exact);
    setNearest(next);
    onPageScroll?.({ position, offset: isAtRest ? 0 : exact - position });

    clearTimeout(rest);
    if (!isAtRest) return;
    // A turn over several pages also passes those between.
    if (isTurning && next !== page) course.current.rest = Number(setTimeout(select, REST, next));
    else select(next);
  }

  const tellFirstPage = useEffectEvent(() => onPageSelected?.(initialPage));
  useEffect(() => {
    tellFirstPage();
    const { current } = course;
    return () => clearTimeout(current.rest);
  }, []);

  const isDrawn = (position: number) =>
    Math.abs(position - selected) <= reach || Math.abs(position - nearest) <= reach;

  return (
    <View
      ref={frame}
      {...(isSwipeable && turnByKeysAndMouse((step) => turnTo(course.current.page + step, true)))}
      testID={testID}
      style={[styles.fill, style]}
    >
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        tabIndex={-1}
        bounces={false}
        overScrollMode="never"
        scrollEnabled={isSwipeable}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentOffset={{ x: initialPage * width, y: 0 }}
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        onLayout={measure}
        onContentSizeChange={placeInNewSize}
        style={[styles.fill, browserScroller]}
      >
        {Array.from({ length: count }, (_, position) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its position
            key={position}
            aria-hidden={position !== selected}
            {...{ inert: position !== selected }}
            style={[styles.page, { width }, browserPage]}
          >
            {isDrawn(position) && renderPage(position)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { height: '100%', overflow: 'hidden' },
});

/** A swipe beyond the last page isn't the browser's "back", and a strong one turns one page only. */
const browserScroller: object = { overscrollBehaviorX: 'contain' };
const browserPage: object = { scrollSnapAlign: 'start', scrollSnapStop: 'always' };
