/*
 * Draws four pulsing blocks of grey lines as a placeholder while notes load or are being saved.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { usePulse } from '@/design-system/usePulse';

const blocks = ['first', 'second', 'third', 'fourth'];
/**
 * Each width is also its line's key, so the nearly full lines differ by one percent.
 */
const widths = ['50%', '100%', '99%', '98%', '60%'] as const;

/** The outline of notes. */
export function SummarySkeleton() {
  // One shared value, so the blocks fade in step.
  const opacity = usePulse();
  return (
    <View style={styles.page} testID="loading">
      {blocks.map((block) => (
        <Animated.View key={block} style={[styles.block, { opacity }]}>
          {widths.map((width) => (
            <View key={width} style={[styles.line, { width }]} />
          ))}
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 24, padding: 16, overflow: 'hidden', backgroundColor: palette.white },
  block: { gap: 8 },
  line: { height: 16, borderRadius: 4, backgroundColor: palette.gray200 },
});
