/*
 * Lists the dates with exceptions, one row per date, and opens the screens to add one or to look
 * at one. The periods arrive as a flat list, which is grouped by date here. One feature toggle
 * governs both ways out of this section, while the list itself stays readable without it.
 */
import { StyleSheet, View } from 'react-native';

import { getDateFormatWithShortenDay } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import { QvText } from '@/design-system/QvText';
import { openScreenWithPush } from '@/navigation';
import {
  SCREEN_KEY_SCHEDULE_EXCEPTION_ADD,
  SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL,
} from '@/navigation/screens/schedules';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import type { ScheduleException } from '@/store/schedules/dayTypes';
import type { ScheduleDetails } from '@/store/schedules/types';

import { getExceptionDates, getExceptionsForDate } from '../exceptions/byDate';
import { HoursRow } from './HoursRow';
import { SectionHeader } from './SectionHeader';

interface ScheduleExceptionsProps {
  schedule: ScheduleDetails;
  exceptions: readonly ScheduleException[];
}

/** The days on which other hours than the week's apply. */
export function ScheduleExceptions({ schedule, exceptions }: ScheduleExceptionsProps) {
  // Switched off, `onPress` is undefined everywhere below: `SectionHeader` then draws no link and
  // `HoursRow` no caret.
  const canEdit = useUnleashFeatureToggle(UNLEASH_REGISTRY.UseMobileEditExceptionsV2);
  // `||` turns an empty display name into undefined too, so the next screen gets no subtitle
  // rather than an empty one.
  const params = { scheduleId: schedule.id, scheduleName: schedule.displayName || undefined };
  const add = () => openScreenWithPush(SCREEN_KEY_SCHEDULE_EXCEPTION_ADD, params);
  const show = (exceptionsDate: string) =>
    openScreenWithPush(SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL, { ...params, exceptionsDate });

  // The date serves as the row's key, so `getExceptionDates` has to give each date once: periods
  // at 09:00 and 15:00 on the same day belong in one row with two lines.
  return (
    <View testID="has-no-exceptions">
      <SectionHeader
        title={loc.t('exceptions')}
        link={loc.t('calendar_configuration_schedule_exceptions_cta_add')}
        onPress={canEdit ? add : undefined}
        testID="add-exception"
      />
      {getExceptionDates(exceptions).map((date) => (
        <HoursRow
          key={date}
          title={getCapitalisedString(getDateFormatWithShortenDay(date))}
          periods={getExceptionsForDate(date, exceptions)}
          onPress={canEdit ? () => show(date) : undefined}
          testID={`exception-${date}`}
        />
      ))}
      {exceptions.length === 0 && (
        <QvText color="gray600" align="center" style={styles.empty}>
          {loc.t('actualmente_no_tiene_ninguna_exception_programada')}
        </QvText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ empty: { padding: 24 } });
