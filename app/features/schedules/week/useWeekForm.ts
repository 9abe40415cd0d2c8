/*
 * Holds the week form's values and saves them. The stored week becomes one field per day; on
 * saving, the newest week is read from the server, merged with the attempt and sent back whole,
 * and the screen closes afterwards. Meanwhile the watched values decide whether saving is
 * possible.
 */
import { useWatch } from 'react-hook-form';

import { trackEvent } from '@/analytics';
import { formAbout } from '@/components/saving/formMemory';
import { withOthers } from '@/components/saving/othersChange';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { SCREEN_KEY_WORK_PERIODS_EDIT } from '@/navigation/screens/schedules';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { askNow } from '@/store/askNow';
import { UPDATE_WORK_PERIODS } from '@/store/schedules/mutations';
import { GET_SCHEDULES_WITH_CURRENT_WORKPERIOD } from '@/store/schedules/queries';

import { endsTooEarly, haveSameHours } from '../hours/periods';
import { getHoursText } from '../hours/times';
import { getDaysOfWeek, type WeekDay, type WeekPeriod } from './week';

/** The hours of each day, by the day's field. */
type WeekValues = Record<string, WeekPeriod[]>;

/**
 * Ties a day to its form field: a dayOfWeek of 1 gives "day1". The form's sections and the merge
 * on saving both use it, so the names have to agree.
 */
export const fieldOf = ({ dayOfWeek }: WeekDay) => `day${dayOfWeek}`;

const readValues = (week: readonly WeekDay[]): WeekValues =>
  Object.fromEntries(week.map((day) => [fieldOf(day), day.workPeriodItems]));

const weekOf = formAbout<WeekValues>('scheduleWeek');

export function useWeekForm(scheduleId: number, stored: WeekDay[]) {
  const { action: updateWorkPeriods } = useMutation(UPDATE_WORK_PERIODS);
  const close = useCloseScreen();
  const { form } = useSavedForm({
    about: weekOf(scheduleId),
    place: { screenId: SCREEN_KEY_WORK_PERIODS_EDIT, params: { scheduleId } },
    start: readValues(stored),
    onSaved: () => close(),
    /** The server takes the whole week: days not edited here go back as others have left them. */
    async send(_, attempt) {
      const answer = await askNow(GET_SCHEDULES_WITH_CURRENT_WORKPERIOD, { scheduleId });
      const newest = getDaysOfWeek(answer.getWorkPeriodSingle ?? []);
      // Field names mean nothing to a reader, so the day's own name goes before its hours, as in
      // "Monday: 08:00 - 12:00, 14:00 - 18:00".
      const nameDay = (field: string) =>
        newest.find((day) => fieldOf(day) === field)?.dayOfWeekName;
      const theirs = readValues(newest);
      // Compares times and services only. If ids counted, a day saved again elsewhere with the
      // same hours would look like someone's change.
      const changed = withOthers(attempt, theirs, {
        isSame: haveSameHours,
        describe: (field, hours) => `${nameDay(field)}: ${getHoursText(hours)}`,
      });
      // Built on the newest days, not on those the form began with, so whatever else a day holds
      // goes back as just read. A day without an entry in `changed` keeps its newest hours.
      const input = newest.map((day) => ({
        ...day,
        workPeriodItems: changed[fieldOf(day)] ?? day.workPeriodItems,
      }));
      // Stands after the reading and merging: if either fails, nothing has gone out and the
      // attempt is not noted as sent.
      attempt.noteSent();
      await updateWorkPeriods({ variables: { scheduleId, input } });
      trackEvent('calendarDapp', 'timetableEditFinish');
    },
  });
  const values = useWatch({ control: form.control }) as WeekValues;
  // Each period is checked against the stored periods of its own day. A new one from 12:00 to
  // 12:00 blocks saving, while one stored with these times and left alone does not.
  const isWrong = stored.some((day) =>
    values[fieldOf(day)]?.some((period) => endsTooEarly(period, day.workPeriodItems)),
  );
  return { form, canSave: form.saving.isUnsaved && !isWrong };
}
