/*
 * Shows the usual hours of a date above the fields for the hours that replace them. It is shared
 * by the forms that add and edit an exception, and works on their `hours` field through the form's
 * context, so it has to be rendered inside such a form. While the field is empty, a block for the
 * whole day is offered in place of the disclaimer.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { useValues } from '@/design-system/forms/useValues';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { DayBlock } from '@/features/calendar/shared/DayBlock';
import type { ExceptionChange } from '@/store/schedules/dayTypes';

import { PeriodsFields } from '../hours/PeriodsFields';
import { createKey, getNextHours } from '../hours/periods';
import { getHoursText } from '../hours/times';
import { getUsualHours } from './byDate';
import type { ExceptionData } from './useExceptionData';

export type ExceptionPeriod = ExceptionChange['exceptions'][number];

interface ExceptionHoursProps extends Pick<ExceptionData, 'week' | 'services'> {
  scheduleId: number;
  date: string;
  /**
   * The periods the server already has for this date; a new exception leaves them out.
   */
  stored?: readonly ExceptionPeriod[];
}

/** The usual hours of a date, and those that take their place: the form's `hours`. */
export function ExceptionHours(props: ExceptionHoursProps) {
  const { scheduleId, date, week, services, stored = [] } = props;
  const { hours } = useValues<{ hours: ExceptionPeriod[] }>().values;
  const usual = getUsualHours(date, week);
  /** Whoever changes a date begins with its usual hours, or with those of another day. */
  function getNewPeriod(periods: readonly ExceptionPeriod[]): ExceptionPeriod {
    // On a day off `usual` is empty, so the first period found in the week is taken. It is
    // undefined if the whole week has no hours.
    const proposal = usual[0] ?? week.flatMap(({ workPeriodItems }) => workPeriodItems)[0];
    // The proposal counts for the first period alone. With usual hours of 09:00 to 14:00, an empty
    // form starts with exactly these; for the next period the left side is false and
    // `getNextHours` continues from those entered. It also steps in when there is no proposal.
    const { start, end } = (periods.length === 0 && proposal) || getNextHours(periods);
    // The id is made on the device to tell the form's rows apart, and each new period gets the
    // schedule's `services`.
    return { id: createKey('exception'), start, end, services };
  }

  return (
    <>
      <View>
        <QvText type={textTypes.body.medium} accessibilityRole="header">
          {loc.t('calendar_configuration_schedule_exceptions_title_usual_schedule')}
        </QvText>
        <QvText type={textTypes.body.smallRegular} color="gray600">
          {getHoursText(usual)}
        </QvText>
      </View>
      <View style={styles.own}>
        <QvText type={textTypes.body.medium} accessibilityRole="header">
          {loc.t('calendar_configuration_schedule_exceptions_title_exception_schedule')}
        </QvText>
        {hours.length === 0 && (
          <QvText type={textTypes.body.smallRegular} color="gray600">
            {loc.t('calendar_configuration_schedule_exceptions_empty_state')}
          </QvText>
        )}
        <PeriodsFields
          name="hours"
          stored={stored}
          getNewPeriod={getNewPeriod}
          addText={loc.t('calendar_configuration_schedule_cta_add_hours')}
        />
        {hours.length > 0 ? (
          <QvText type={textTypes.body.smallRegular} color="gray600">
            {loc.t('calendar_configuration_schedule_add_hours_disclaimer')}
          </QvText>
        ) : (
          // A date without any hours can't be saved: it is closed by a block.
          <DayBlock scheduleId={scheduleId} date={date} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ own: { gap: 12 } });
