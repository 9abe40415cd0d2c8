/*
 * Draws grey bars where the form's title, patient card and fields will stand, without reading any
 * data. Full-width bars are drawn directly, and Row splits a line between several.
 */
import { StyleSheet, View } from 'react-native';

import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { palette } from '@/design-system/palette';

/** The outline of the form. */
export const AppointmentFormSkeleton = () => (
  <ResponsiveContainer noPadding style={styles.page} testID="loading">
    <View style={[styles.bar, styles.title]} />
    <View style={[styles.bar, styles.patient]} />
    <View style={[styles.bar, styles.title]} />
    <Row shares={[3, 2]} />
    <View style={styles.bar} />
    <View style={styles.bar} />
    <Row shares={[7, 3]} />
    <View style={styles.bar} />
    <View style={styles.bar} />
  </ResponsiveContainer>
);

/**
 * Shares are flex weights: [3, 2] gives the first bar three fifths of the width left by the gap.
 * Each share is also its bar's key, so the shares of one row must differ.
 */
const Row = ({ shares }: { shares: number[] }) => (
  <View style={styles.row}>
    {shares.map((flex) => (
      <View key={flex} style={[styles.bar, { flex }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16, paddingTop: 24 },
  row: { flexDirection: 'row', gap: 16 },
  bar: { height: 46, borderRadius: 4, backgroundColor: palette.gray200 },
  title: { width: '40%', height: 20 },
  patient: { height: 102 },
});
