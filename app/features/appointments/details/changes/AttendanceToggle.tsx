/*
 * Draws two touchable halves that look like one control and report which of them was pressed. It
 * holds no state: the attendance passed in decides which half is filled, and a press changes
 * nothing until the caller passes a new value.
 */
import { StyleSheet, View } from 'react-native';

import { ATTENDANCE_STATUS } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { type ColorName, palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';
import { Roboto } from '@/design-system/ScaledText';
import { Touchable } from '@/design-system/Touchable';

interface AttendanceToggleProps {
  /**
   * Null, or a value that is neither of the two, leaves both halves unfilled.
   */
  attendance: number | null;
  /**
   * Gets the value of the pressed half even when that half is already active, so the caller
   * decides what a second press means.
   */
  onPress: (attendance: number) => void;
}

const { VISITED, NOT_VISITED } = ATTENDANCE_STATUS;

/** "Visited" and "did not come" side by side, as one control. */
export const AttendanceToggle = ({ attendance, onPress }: AttendanceToggleProps) => (
  <View style={styles.toggle} testID="appointment-status-toggle">
    <Segment
      icon="action-check-filled"
      label={loc.t('visited')}
      color="turquoise"
      isActive={attendance === VISITED}
      onPress={() => onPress(VISITED)}
      testID="attendance-visited"
    />
    <Segment
      isLast
      icon="action-negative-filled"
      label={loc.t('did_not_come')}
      color="red"
      isActive={attendance === NOT_VISITED}
      onPress={() => onPress(NOT_VISITED)}
      testID="attendance-absent"
    />
  </View>
);

interface SegmentProps {
  icon: QvIconName;
  label: string;
  color: ColorName;
  isActive: boolean;
  /**
   * Rounds the right corners instead of the left ones and drops the left border. Otherwise two
   * borders of 1 would meet in the middle and look twice as thick.
   */
  isLast?: boolean;
  onPress: () => void;
  testID: string;
}

function Segment({ icon, label, color, isActive, isLast, onPress, testID }: SegmentProps) {
  // Comes last in the style list, where it overrides the grey border and white background of the
  // base style.
  const active = { borderColor: palette[color], backgroundColor: palette[color] };
  // Serves both icon and label, so they stay readable on the filled and on the white background.
  const content = isActive ? 'white' : 'gray600';
  return (
    <Touchable
      onPress={onPress}
      hasInnerRing
      accessibilityRole="button"
      aria-pressed={isActive}
      accessibilityLabel={label}
      testID={testID}
      style={[styles.segment, isLast ? styles.last : styles.first, isActive && active]}
    >
      <QvIcon name={icon} color={content} />
      <Roboto size="sm" color={content} numberOfLines={2} style={styles.label}>
        {label}
      </Roboto>
    </Touchable>
  );
}

/**
 * The halves share the width equally, at most 225 each of the 450. The height is a minimum, so a
 * label of two lines can make the control taller.
 */
const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', width: '100%', maxWidth: 450 },
  segment: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: palette.gray300,
    backgroundColor: palette.white,
  },
  first: { borderTopLeftRadius: 3, borderBottomLeftRadius: 3 },
  last: { borderTopRightRadius: 3, borderBottomRightRadius: 3, borderLeftWidth: 0 },
  label: { flexShrink: 1 },
});
