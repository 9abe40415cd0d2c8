import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvSpacer } from '@/design-system/QvSpacer';

/** Stands in a header's title slot until its data is there. */
export function HeaderLoading() {
  return (
    <View>
      <View style={[styles.bar, { width: 100 }]} />
      <QvSpacer size={1} />
      <View style={[styles.bar, { width: 160 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 16, borderRadius: 4, backgroundColor: palette.gray100 },
});
