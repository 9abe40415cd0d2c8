/*
 * Shows the marks of a visit as small icons, keeping from `getAppointmentIcons` the ones whose
 * condition holds.
 */
import { StyleSheet, View } from 'react-native';

import type { ColorValue } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';

import type { AppointmentMarks } from '../requests/types';
import { getAppointmentIcons } from './appointmentIcons';

interface AppointmentIconsProps {
  appointment: AppointmentMarks;
  /** Of the visit's schedule: only then its channel shows. */
  isVirtual?: boolean | null;
  color: ColorValue;
}

export function AppointmentIcons({ appointment, isVirtual, color }: AppointmentIconsProps) {
  // The filter keeps the order of the list. The name serves as React key, so no two visible icons
  // may share one.
  const icons = getAppointmentIcons({ appointment, isVirtual }).filter((icon) => icon.isVisible);
  return (
    <View style={styles.icons}>
      {icons.map(({ name }) => (
        <QvIcon key={name} name={name} size="xs" color={color} />
      ))}
    </View>
  );
}

/**
 * Icons fill from the right and wrap downwards; a line that does not fit in the card is cut off.
 */
const styles = StyleSheet.create({
  icons: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignContent: 'flex-start',
    gap: 2,
    overflow: 'hidden',
    opacity: 0.9,
  },
});
