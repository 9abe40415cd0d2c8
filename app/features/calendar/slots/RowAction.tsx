import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';

interface RowActionProps {
  icon: QvIconName;
  label: string;
  isBusy: boolean;
  onPress: () => void;
  testID: string;
}

/** The icon at the right end of a card; a spinner stands in its place while the action runs. */
export function RowAction({ icon, label, isBusy, onPress, testID }: RowActionProps) {
  if (isBusy) {
    return (
      <View style={styles.spinner} testID="row-spinner">
        <ActivityIndicator size="small" color={palette.gray600} />
      </View>
    );
  }
  return <QvIcon name={icon} onPress={onPress} accessibilityLabel={label} testID={testID} />;
}

const styles = StyleSheet.create({
  spinner: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
