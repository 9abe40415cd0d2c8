/*
 * Draws one list row for a schedule: a round icon in the schedule's colours, its name, its address
 * when there is one, and a switch. It keeps no state of its own; the caller passes isOn and
 * isDisabled and hears of a touch through onSwitch. The row and the switch report presses
 * separately, and while isDisabled is true the view around the switch takes no touches.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { Switch } from '@/design-system/choices/Switch';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { useGetColorSchema } from '@/store/colorSchemas';

interface ScheduleSwitchProps {
  /**
   * Without an address the subtitle is left out; without a name the switch's label begins with an
   * empty text before the comma.
   */
  schedule: { displayName?: string | null; address?: string | null; colorSchemaId?: number | null };
  isOn: boolean;
  isDisabled: boolean;
  /**
   * Declared without the new value, so the caller derives it from isOn.
   */
  onSwitch: () => void;
  /** Of the row beside the switch. */
  onPress?: () => void;
  testID: string;
}

/** A schedule with the switch of its online payments. */
export function ScheduleSwitch({
  schedule: { displayName, address, colorSchemaId },
  isOn,
  isDisabled,
  onSwitch,
  onPress,
  testID,
}: ScheduleSwitchProps) {
  // The two colours change places here: iconColor fills the circle and backgroundColor draws the
  // icon on it, with gray600 where the scheme has no background.
  const colors = useGetColorSchema(colorSchemaId);
  return (
    <ListItem
      size="md"
      onPress={onPress}
      testID={testID}
      renderLeft={
        <View style={[styles.circle, { backgroundColor: colors.iconColor }]}>
          <QvIcon name={QvIcons.LocationsFacility} color={colors.backgroundColor ?? 'gray600'} />
        </View>
      }
      renderRight={
        <View pointerEvents={isDisabled ? 'none' : 'auto'}>
          <Switch
            value={isOn}
            isDisabled={isDisabled}
            onValueChange={onSwitch}
            accessibilityLabel={`${displayName ?? ''}, ${loc.t('mobile_main_menu_settings_payments')}`}
            testID={`${testID}-switch`}
          />
        </View>
      }
    >
      <ListItemTitle>{displayName}</ListItemTitle>
      {address ? <ListItemSubtitle>{address}</ListItemSubtitle> : null}
    </ListItem>
  );
}

/**
 * The radius is half of the 40 by 40 square, which makes it a circle; the three numbers change
 * together.
 */
const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
