/*
 * Draws the spot of a new event as an EventCard with a dashed blue edge, so it gets its padding
 * and title layout from there.
 */
import { StyleSheet } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';

import { VIEW_MODES, type ViewMode } from '../shared/constants';
import { EventCard } from './EventCard';

/** Where the user pressed the grid; the week's columns have no room for its label. */
export function NewAppointmentPlaceholder({ viewMode }: { viewMode: ViewMode }) {
  // In the other modes the title is an empty string, and the card keeps its colours and its
  // testID.
  const hasLabel = viewMode === VIEW_MODES.DAY || viewMode === VIEW_MODES.THREE_DAYS;
  return (
    <EventCard
      title={hasLabel ? `+ ${loc.t('new_event')}` : ''}
      color="blueDark"
      style={styles.placeholder}
      testID="new-appointment-placeholder"
    />
  );
}

const styles = StyleSheet.create({
  placeholder: {
    backgroundColor: palette.blueLight,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.blue,
  },
});
