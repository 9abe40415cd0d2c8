/*
 * Lays a tall header over the tabs and slides it away as the selected tab scrolls. `PatientTabs`
 * reports scrolling to `follow`, which feeds one animated offset; the header and the row of labels
 * both derive their position from it. Past a threshold a compact header fades in on top. Selecting
 * a tab calls `open`, which brings the tall header back.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';

import { useFadeIn } from '@/design-system/useFadeIn';

import { COMPACT_HEIGHT, CompactHeader, PatientHeader } from '../header/PatientHeader';
import type { LayoutProps } from '../PatientPage';
import { PatientTabs } from './PatientTabs';

/** How much of the header has to be gone before the small one takes its place. */
const COLLAPSE_THRESHOLD = 7 / 9;
/**
 * Stands in until the header has been measured.
 */
const USUAL_HEIGHT = 224;

/** For phones: the header makes way as the selected tab scrolls. */
export function CollapsingLayout({ tabs, content }: LayoutProps) {
  // Made once and kept between renders; setting it moves the views without rendering them again.
  const [offset] = useState(() => new Animated.Value(0));
  const header = useRef<View>(null);
  const [height, setHeight] = useState(USUAL_HEIGHT);
  const [isCollapsed, setIsCollapsed] = useState(false);
  // How far the header can travel. At least 1, so that the input range `[0, way]` never shrinks to
  // nothing. If the compact height were 44, a header of 224 would give 180, and collapse once
  // scrolled past 140.
  const way = Math.max(height - COMPACT_HEIGHT, 1);

  // Before the first picture: `onLayout` comes later, and till then the header would cover the tabs.
  useLayoutEffect(() => setHeight(header.current?.offsetHeight ?? USUAL_HEIGHT), []);

  // Clamped at both ends: a negative offset from overscrolling doesn't pull the header down, and
  // long content doesn't push it beyond `-way`.
  const moved = (from: number, to: number) => ({
    transform: [
      {
        translateY: offset.interpolate({
          inputRange: [0, way],
          outputRange: [from, to],
          extrapolate: 'clamp',
        }),
      },
    ],
  });

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    offset.setValue(y);
    setIsCollapsed(y > way * COLLAPSE_THRESHOLD);
  }

  // A newly selected tab starts at its top, so the offset left by the previous one must go back to
  // 0 with it.
  function open() {
    offset.setValue(0);
    setIsCollapsed(false);
  }

  return (
    <View style={styles.page}>
      <Animated.View
        ref={header}
        aria-hidden={isCollapsed}
        {...{ inert: isCollapsed }}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.header, moved(0, -way)]}
      >
        <PatientHeader patient={content.patient} />
      </Animated.View>
      {isCollapsed && <FadingIn patient={content.patient} />}
      <PatientTabs
        key={tabs.map(({ key }) => key).join()}
        tabs={tabs}
        content={content}
        scroll={{ topSpace: way, onScroll: follow }}
        onSelected={open}
        rowStyle={moved(way, 0)}
      />
    </View>
  );
}

/**
 * Mounted only while collapsed, so the fade begins anew with each collapse.
 */
function FadingIn(props: Pick<LayoutProps['content'], 'patient'>) {
  const opacity = useFadeIn();
  return (
    <Animated.View style={[styles.header, { opacity }]}>
      <CompactHeader {...props} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: COMPACT_HEIGHT, overflow: 'hidden' },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
});
