/*
 * Imitates the agenda's layout with grey shapes that pulse together, since a single opacity from
 * usePulse is set on the whole list. The rows take DEFAULT_SLOT_HEIGHT, and isAllEventsView
 * switches between the two layouts.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { usePulse } from '@/design-system/usePulse';

import { DEFAULT_SLOT_HEIGHT } from '../shared/constants';

/**
 * The numbers serve as keys only. Rows that don't fit are cut off by the list's hidden overflow.
 */
const ROWS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/** The agenda's outline while its rows load. */
export function SectionListSkeleton({ isAllEventsView = true }: { isAllEventsView?: boolean }) {
  const opacity = usePulse();
  // In the view of all events the time box gets no grey shape but is still drawn: its width of 40
  // equals the circle's, which keeps the cards below in line with the one beside the circle.
  return (
    <Animated.View style={[styles.list, { opacity, paddingLeft: isAllEventsView ? 6 : 14 }]}>
      <View style={styles.row}>
        <View style={[styles.shape, styles.circle]} />
        <View style={[styles.shape, isAllEventsView ? styles.card : styles.weekday]} />
      </View>
      {!isAllEventsView && <View style={[styles.shape, styles.place]} />}
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <View style={[styles.time, !isAllEventsView && styles.shape]} />
          <View style={[styles.shape, styles.card]} />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden', paddingRight: 7, backgroundColor: palette.white },
  row: { flexDirection: 'row', alignItems: 'center', height: DEFAULT_SLOT_HEIGHT, gap: 12 },
  shape: { borderRadius: 4, backgroundColor: palette.gray200 },
  circle: { width: 40, height: 40, borderRadius: 20 },
  weekday: { width: 100, height: 20 },
  place: { width: 180, height: 20, marginVertical: 16 },
  time: { width: 40, height: 20 },
  card: { flex: 1, height: 44 },
});
