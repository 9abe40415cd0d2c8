/*
 * Turns one agenda item into a row of fixed height. A day item becomes its header; other items get
 * a colour bar, a time column or a narrow gap, and the content that `SlotContent` picks by type.
 * In the all-events view the time column goes, and reminders are told to show the hour themselves.
 * The row keeps no state of its own: positions, colours and scrolling come in through the props.
 */
import { StyleSheet, View } from 'react-native';

import { format, HOUR_24_MINUTE_FORMAT } from '@/core/dates';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { type ColorSchema, getColorSchemaById } from '@/store/colorSchemas';
import { getScheduleAddressText } from '@/store/schedules/addressText';

import type { AgendaItem, ScheduleItemRecord } from '../requests/types';
import { DEFAULT_SLOT_HEIGHT, ITEM, REMINDER_BASE_COLOR } from '../shared/constants';
import { AppointmentCard } from './AppointmentSlot';
import { BlockSlot } from './BlockSlot';
import { DateSectionHeader } from './DateSectionHeader';
import { FreeSlot } from './FreeSlot';
import { HolidaySlot } from './HolidaySlot';
import { ReminderSlot } from './ReminderSlot';

/** Names the place where the rows below it take place. */
function ScheduleItem({ schedule }: { schedule: ScheduleItemRecord }) {
  const address = getScheduleAddressText(schedule, true);
  return (
    <View style={styles.texts}>
      <QvText type={textTypes.body.smallMedium} numberOfLines={1}>
        {schedule.displayName ?? ''}
      </QvText>
      {address !== '' && (
        <QvText type={textTypes.body.xSmallRegular} color="gray600" numberOfLines={1}>
          {address}
        </QvText>
      )}
    </View>
  );
}

export interface SlotProps {
  item: AgendaItem;
  /**
   * The row's own position, counted in the same way as `dayIndexes` and `todayIndex`.
   */
  index: number;
  dayIndexes: readonly number[];
  todayIndex: number;
  /** To the day before or after the row's own. */
  scrollByDay: (step: 1 | -1) => void;
  isAllEventsView: boolean;
  /** Read once for the whole list: asking the store in each row slows the scrolling down. */
  colorSchemas?: readonly ColorSchema[];
}

/**
 * Draws nothing for a type without a case. Day items do not get this far, since `Slot` has
 * returned their header by then.
 */
function SlotContent({ item, isAllEventsView, colorSchemas }: SlotProps) {
  switch (item.type) {
    case ITEM.SCHEDULE:
      return <ScheduleItem schedule={item} />;
    case ITEM.APPOINTMENT:
      return (
        <AppointmentCard
          appointment={item}
          colors={getColorSchemaById({ id: item.colorSchemaId, colorSchemas })}
        />
      );
    case ITEM.BLOCK:
      return <BlockSlot block={item} />;
    case ITEM.FREE_SLOT:
      return <FreeSlot item={item} />;
    case ITEM.HOLIDAY:
      return <HolidaySlot holiday={item} />;
    case ITEM.REMINDER:
      return <ReminderSlot reminder={item} shouldDisplayHour={isAllEventsView} />;
    default:
      return null;
  }
}

/** One row of the agenda. */
export function Slot(props: SlotProps) {
  // The rest is what the day's header takes besides its date; a prop added to `SlotProps` reaches
  // the header too unless it is taken out here.
  const { item, isAllEventsView, colorSchemas, ...position } = props;
  // The item's own colour comes first, and its schedule's is the fallback.
  const colorSchemaId = item.colorSchemaId ?? item.schedule?.colorSchemaId;
  const { baseColor } = getColorSchemaById({ id: colorSchemaId, colorSchemas });
  if (item.type === ITEM.DAY) return <DateSectionHeader {...position} date={item.date} />;

  // Without an id on the item or its schedule, the bar is as yellow as a reminder's pill.
  const barColor = colorSchemaId ? baseColor : REMINDER_BASE_COLOR;
  // With a time the content starts after 7 + 47 = 54 px, without one after 7 + 7 = 14 px.
  const hasTime = Boolean(item.start) && !isAllEventsView;
  return (
    <View style={styles.row}>
      <View style={[styles.bar, { backgroundColor: barColor }]} />
      <View style={hasTime ? styles.time : styles.spacer}>
        {hasTime && (
          <QvText type={textTypes.body.xSmallRegular} color="gray600" align="center">
            {format(item.start ?? '', HOUR_24_MINUTE_FORMAT)}
          </QvText>
        )}
      </View>
      <View style={styles.content}>
        <SlotContent {...props} />
      </View>
    </View>
  );
}

/**
 * Of the 56 px of a row, the padding of `content` takes 4 above and 4 below, which leaves 48 for
 * the card.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: DEFAULT_SLOT_HEIGHT,
    backgroundColor: palette.gray100,
  },
  bar: { width: 7 },
  time: { width: 47, justifyContent: 'center' },
  spacer: { width: 7 },
  content: { flex: 1, paddingVertical: 4 },
  texts: { flex: 1, justifyContent: 'center', paddingRight: 8 },
});
