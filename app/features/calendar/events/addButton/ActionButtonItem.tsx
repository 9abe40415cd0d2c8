/*
 * Draws one menu entry as a label beside a coloured circle with an icon. The whole row is normally
 * the button. While the guide's tooltip points at the entry, the row is disabled and the circle
 * becomes a button of its own with the same onPress, so either way one press runs the action once.
 */
import { StyleSheet, View } from 'react-native';

import { CustomTooltip } from '@/components/tooltip/CustomTooltip';
import { Circle } from '@/components/views/Circle';
import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';

import { BUTTON_SIZE } from './buttonSize';

interface ActionButtonItemProps {
  backgroundColor: string;
  label: string;
  iconName: QvIconName;
  onPress: () => void;
  /**
   * The three tooltip props are optional together: an entry without them gets a hidden tooltip
   * with an empty title.
   */
  tooltipIsVisible?: boolean;
  tooltipTitle?: string;
  tooltipOnclose?: () => void;
  testID?: string;
}

/** An entry of the add button's menu. */
export function ActionButtonItem({
  backgroundColor,
  label,
  iconName,
  onPress,
  tooltipIsVisible = false,
  tooltipTitle = '',
  tooltipOnclose,
  testID,
}: ActionButtonItemProps) {
  // Built once because both branches below show the same circle, either bare or inside its own
  // button.
  const circle = (
    <Circle size={BUTTON_SIZE} color={backgroundColor}>
      <QvIcon name={iconName} size="md" color="white" />
    </Circle>
  );
  // Disabling the row while the tooltip is visible leaves the inner button as the only one that
  // answers.
  return (
    <Touchable
      onPress={onPress}
      disabled={tooltipIsVisible}
      accessibilityLabel={label}
      testID={testID}
      style={styles.row}
    >
      <View style={styles.label}>
        <QvText type={textTypes.body.medium}>{label}</QvText>
      </View>
      <CustomTooltip
        isVisible={tooltipIsVisible}
        title={tooltipTitle}
        placement="top"
        onClose={tooltipOnclose}
      >
        {/* Above the tooltip's backdrop only the circle can be pressed. */}
        {tooltipIsVisible ? (
          <Touchable onPress={onPress} accessibilityLabel={label}>
            {circle}
          </Touchable>
        ) : (
          circle
        )}
      </CustomTooltip>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  label: { flexShrink: 1, paddingHorizontal: 12 },
});
