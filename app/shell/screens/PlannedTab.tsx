import { StyleSheet, View } from 'react-native';

import { QvText } from '@/design-system/QvText';

/** Stands where a tab's feature has not arrived yet. */
export const PlannedTab = () => (
  <View style={styles.page}>
    <QvText align="center">This page isn't built yet.</QvText>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', padding: 24 } });
