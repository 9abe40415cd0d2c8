/*
 * Stands in for two stacked fields with plain grey bars, takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';

/** Two fields that are still loading. */
export const FieldsSkeleton = () => (
  <View style={styles.fields} testID="skeleton">
    <View style={styles.bar} />
    <View style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  fields: { gap: 15, marginBottom: 16 },
  bar: { height: 46, borderRadius: 4, backgroundColor: palette.gray200 },
});
