/*
 * Draws a white icon on a blue circle that floats 16 from the bottom and right edges of its
 * parent. The press handler, test ID and accessibility label all go to the icon, while the circle
 * around it is a plain view.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';

interface FloatingButtonProps {
  iconName: QvIconName;
  handlePress: () => void;
  testID?: string;
  accessibilityLabel?: string;
}

/** The round button over the bottom right of a screen. */
export function FloatingButton({
  iconName,
  handlePress,
  testID,
  accessibilityLabel,
}: FloatingButtonProps) {
  return (
    <View style={styles.circle}>
      <QvIcon
        name={iconName}
        size="md"
        color="white"
        onPress={handlePress}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
      />
    </View>
  );
}

/**
 * The radius is half of the side, 28 of 56, so the two change together.
 */
const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    bottom: 16,
    right: 16,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blue,
  },
});
