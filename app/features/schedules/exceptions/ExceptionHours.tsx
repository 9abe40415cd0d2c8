import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openDayBlock } from '@/features/calendar/shared/openDayBlock';
import type { ExceptionChange } from '@/store/schedules/dayTypes';

import { PeriodsFields } from '../hours/PeriodsFields';
import { createKey, findFaults, getNextHours } from '../hours/periods';
import { getPeriodText } from '../hours/times';
import type { WeekDay } from '../week/week';
import { getUsualHours } from './byDate';

export type ExceptionPeriod = ExceptionChange['exceptions'][number];

export const findExceptionFaults = (
  hours: readonly ExceptionPeriod[],
  stored: readonly ExceptionPeriod[] = [],
) => findFaults(hours, stored);

interface ExceptionHoursProps {
  scheduleId: number;
  date: string;
  week: readonly WeekDay[];
  /** New hours offer them all. */
  services: number[];
  hours: readonly ExceptionPeriod[];
  stored?: readonly ExceptionPeriod[];
  onChange: (hours: ExceptionPeriod[]) => void;
}

/** The usual hours of a date, and those that take their place. */
export function ExceptionHours(props: ExceptionHoursProps) {
  const { scheduleId, date, week, services, hours, stored, onChange } = props;
  const usual = getUsualHours(date, week);
  /** Whoever changes a date begins with its usual hours, or with those of another day. */
  function add() {
    const proposal = usual[0] ?? week.flatMap(({ workPeriodItems }) => workPeriodItems)[0];
    const { start, end } = (hours.length === 0 && proposal) || getNextHours(hours);
    onChange([...hours, { id: createKey('exception'), start, end, services }]);
  }

  return (
    <>
      <View>
        <QvText type={textTypes.body.medium} accessibilityRole="header">
          {loc.t('calendar_configuration_schedule_exceptions_title_usual_schedule')}
        </QvText>
        <QvText type={textTypes.body.smallRegular} color="gray600">
          {usual.map(getPeriodText).join('\n') || loc.t('off_app_doctors')}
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
          periods={hours}
          faults={findExceptionFaults(hours, stored)}
          onChange={onChange}
          onAdd={add}
          addText={loc.t('calendar_configuration_schedule_cta_add_hours')}
        />
        {hours.length > 0 ? (
          <QvText type={textTypes.body.smallRegular} color="gray600">
            {loc.t('calendar_configuration_schedule_add_hours_disclaimer')}
          </QvText>
        ) : (
          // A date without any hours can't be saved: it is closed by a block.
          <QvLink
            iconName="action-negative-filled"
            emphasis="medium"
            onPress={() => openDayBlock({ scheduleId, date })}
            testID="block-day"
          >
            {`${loc.t('block_schedule')} · ${loc.t('todo_el_dia')}`}
          </QvLink>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ own: { gap: 12 } });
