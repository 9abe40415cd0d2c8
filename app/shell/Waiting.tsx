import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';

/** What is there at once must not flash an indicator first. */
const PATIENCE = 300;

/** Stands for a screen that is still on its way. */
export function Waiting() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.page} testID="loading">
      {isLong && <ActivityIndicator size="large" color={palette.blueDark} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
});
