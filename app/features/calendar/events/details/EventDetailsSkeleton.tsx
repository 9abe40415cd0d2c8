/*
 * Draws grey shapes in the places of a title, an action, a section heading and two rows. BlockForm
 * shows it while the schedules load, EventDetails while an event is loading or being deleted.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { usePulse } from '@/design-system/usePulse';

/** The outline of an event's details while they load. */
export function EventDetailsSkeleton() {
  // A single opacity on the outer view makes all the shapes pulse together.
  const opacity = usePulse();
  return (
    <Animated.View testID="event-skeleton" style={[styles.details, { opacity }]}>
      <View style={styles.header}>
        <View style={[styles.shape, styles.title]} />
        <View style={[styles.shape, styles.action]} />
      </View>
      <View style={[styles.shape, styles.section]} />
      <View style={[styles.shape, styles.item]} />
      <View style={[styles.shape, styles.item]} />
    </Animated.View>
  );
}

/**
 * The header's minimum height and the side margins equal those in EventHeader, so the top of the
 * sheet doesn't jump when the real header takes over.
 */
const styles = StyleSheet.create({
  details: { gap: 16, paddingBottom: 16 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    backgroundColor: palette.white,
  },
  shape: { marginHorizontal: 16, borderRadius: 4, backgroundColor: palette.gray200 },
  title: { width: '60%', height: 24 },
  action: { width: 60, height: 30 },
  section: { width: '40%', height: 20 },
  item: { height: 40 },
});
