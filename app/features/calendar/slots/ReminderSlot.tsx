/*
 * Draws a reminder as a pill whose look tells whether it is done. An open one is filled with the
 * base colour and has black text; a done one has a border and text in that colour, struck through.
 * Where no column beside it gives the hour, the pill stands taller and carries the hour as a
 * second line.
 */
import { StyleSheet, View } from 'react-native';

import { format, SHORT_HOUR_MINUTE_FORMAT } from '@/core/dates';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Touchable } from '@/design-system/Touchable';

import { openReminderDetails } from '../openDetails';
import type { ReminderItem } from '../requests/types';
import { EVENT_TYPE, REMINDER_BASE_COLOR } from '../shared/constants';
import { AnimatedSlot } from './AnimatedSlot';
import { SlotTexts } from './SlotTexts';

interface ReminderSlotProps {
  reminder: ReminderItem;
  /** Where no time column tells it. */
  shouldDisplayHour?: boolean;
}

export function ReminderSlot({ reminder, shouldDisplayHour = false }: ReminderSlotProps) {
  const { id, start, title, done } = reminder;
  const color = done ? REMINDER_BASE_COLOR : palette.black;
  // An empty hour makes `SlotTexts` leave out the second line, so a reminder without a start shows
  // its title alone.
  const hour = shouldDisplayHour && start ? format(start, SHORT_HOUR_MINUTE_FORMAT) : '';

  return (
    <AnimatedSlot eventType={EVENT_TYPE.REMINDER} id={id} start={start}>
      <Touchable
        onPress={() => openReminderDetails(id)}
        hasInnerRing
        testID="agenda-reminder"
        style={[styles.pill, !shouldDisplayHour && styles.low, done ? styles.done : styles.open]}
      >
        <QvIcon name={QvIcons.ActionAlarmClock} size="xs" color={color} />
        <View style={styles.texts}>
          <SlotTexts title={title ?? ''} subtitle={hour} color={color} isStruckThrough={!!done} />
        </View>
      </Touchable>
    </AnimatedSlot>
  );
}

const BORDER = 2;

/**
 * `low` takes 6 px off above and below: in the 48 px that `Slot` leaves for content, the pill is
 * 36 px high. The left inset of a done one is 14 + 2 = 16 px, the same as when open.
 */
const styles = StyleSheet.create({
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: 7,
    borderRadius: 24,
  },
  low: { marginVertical: 6 },
  open: {
    paddingLeft: 16,
    paddingRight: 6,
    backgroundColor: REMINDER_BASE_COLOR,
  },
  // The border takes its room from the padding, so that the text keeps its place.
  done: {
    paddingLeft: 16 - BORDER,
    paddingRight: 6 - BORDER,
    borderWidth: BORDER,
    borderColor: REMINDER_BASE_COLOR,
  },
  texts: { flex: 1, marginLeft: 8, opacity: 0.9 },
});
