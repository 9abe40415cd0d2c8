/*
 * Shows, for one schedule and day, either a link to the block that closes it or a link to a form
 * that closes it. `useDayBlock` fetches that day's events and picks a block spanning all of it.
 * `getTimes` gives the request and the form the same bounds.
 */
import { useFetched } from '@/components/fetched/useFetched';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { endOfDay, getISOString, startOfDay } from '@/core/dates';
import { loc } from '@/core/localisation';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { BLOCK_FORM } from '../events/views';
import { openBlockDetails } from '../openDetails';
import { GET_CALENDAR_EVENTS } from '../requests/queries';
import { EVENT_TYPE } from './constants';

interface Day {
  scheduleId: number;
  /** "YYYY-MM-DD". */
  date: string;
}

const getTimes = (date: string) => ({
  start: getISOString({ date: startOfDay(date) }),
  end: getISOString({ date: endOfDay(date) }),
});

/** What closes the whole day; null for an open one. */
function useDayBlock({ scheduleId, date }: Day) {
  const doctor = useGetDoctor();
  // Until the doctor is known the id is 0, which `skip` takes as a reason not to ask.
  const { doctorId = 0 } = doctor;
  const { start, end } = getTimes(date);
  return useFetched(GET_CALENDAR_EVENTS, {
    variables: { input: { from: start, to: end, doctorId, schedules: [scheduleId] } },
    skip: !doctorId,
    needs: doctor,
    // Times are compared as text, which follows time order only while both sides use the same ISO
    // format. A block from the day before to the day after passes; one that starts at 09:00 fails.
    select: ({ calendarEvents }) =>
      calendarEvents?.events?.find(
        (event) => event.type === EVENT_TYPE.BLOCK && event.start <= start && event.end >= end,
      ) ?? null,
  });
}

/** Offers to close a whole day of one schedule, and shows the block of a closed one. */
export function DayBlock({ scheduleId, date }: Day) {
  const { status, data: block } = useDayBlock({ scheduleId, date });
  if (block) {
    return (
      <>
        <QvText>{loc.t('day_is_blocked')}</QvText>
        <QvLink emphasis="medium" onPress={() => openBlockDetails(block.id)} testID="day-block">
          {loc.t('detalles_del_bloqueo')}
        </QvLink>
      </>
    );
  }
  const openForm = () =>
    showBottomSheet({
      sheetId: SHEETS_IDS.BLOCK,
      payload: {
        initialRoute: BLOCK_FORM,
        block: { allDay: true, ...getTimes(date), schedules: [scheduleId] },
      },
    });
  // While the answer is loading, the day may turn out to be closed already, so the form can't be
  // opened yet.
  return (
    <QvLink
      iconName="action-negative-filled"
      emphasis="medium"
      disabled={status === 'loading'}
      onPress={openForm}
      testID="block-day"
    >
      {`${loc.t('block_schedule')} · ${loc.t('todo_el_dia')}`}
    </QvLink>
  );
}
