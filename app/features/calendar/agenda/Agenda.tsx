/*
 * Draws the agenda with its week selector on top. The selector and the rows are joined by
 * selectedDateAtom alone: a press on an arrow writes a new date there, useSlotsAgenda reads it and
 * asks for that week, and the title is derived from the same date. No week is kept in local state,
 * so a date chosen elsewhere through the atom moves the title and the rows together.
 */
import { useAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { addDays } from '@/core/dates';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { selectedDateAtom } from '../shared/atoms';
import { SectionList } from './SectionList';
import { useSlotsAgenda } from './useSlotsAgenda';
import { getDaysRange, getWeekTitle } from './week';

const DAYS_IN_WEEK = 7;
/** The week before, or the next one. */
type Direction = -1 | 1;

function useWeekSelectorLogic() {
  const [selectedDate, setSelectedDate] = useAtom(selectedDateAtom);
  const { from, to, isTodayInWeek } = getDaysRange(selectedDate);
  // Counts from the week's first day, not from the selected one, so a jump lands on a Monday
  // whatever day was selected: from Wednesday 5 June, -1 gives 27 May and 1 gives 10 June.
  const mondayOf = (direction: Direction) => addDays(from, direction * DAYS_IN_WEEK);
  return {
    isTodayInWeek,
    titleText: getWeekTitle({ from, to }),
    // Names the week an arrow leads to, for screen readers; the icon itself has no text.
    titleOf: (direction: Direction) => getWeekTitle(getDaysRange(mondayOf(direction))),
    jumpDays: (direction: Direction) => setSelectedDate(mondayOf(direction)),
  };
}

function WeekSelector() {
  const { isTodayInWeek, titleText, titleOf, jumpDays } = useWeekSelectorLogic();
  return (
    <View style={styles.row}>
      <QvIcon
        name={QvIcons.CaretCaretLeft}
        onPress={() => jumpDays(-1)}
        accessibilityLabel={titleOf(-1)}
      />
      <QvText
        type={isTodayInWeek ? textTypes.body.medium : textTypes.body.regular}
        color={isTodayInWeek ? 'gray900' : 'gray600'}
        allowFontScaling={false}
      >
        {titleText}
      </QvText>
      <QvIcon
        name={QvIcons.CaretCaretRight}
        onPress={() => jumpDays(1)}
        testID="next-week"
        accessibilityLabel={titleOf(1)}
      />
    </View>
  );
}

interface AgendaProps {
  /** The header's refresh is under way. */
  isLoading: boolean;
  showAllEvents: boolean;
}

export function Agenda({ isLoading, showAllEvents }: AgendaProps) {
  // Spread into the list below, where isRefreshing has to come after the spread: it replaces the
  // agenda's own value so that the header's refresh shows as well.
  const agenda = useSlotsAgenda({ showAllEvents });
  return (
    <View style={styles.agenda}>
      <WeekSelector />
      <SectionList
        {...agenda}
        isRefreshing={agenda.isRefreshing || isLoading}
        isAllEventsView={showAllEvents}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  agenda: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 8,
    backgroundColor: palette.white,
  },
});
