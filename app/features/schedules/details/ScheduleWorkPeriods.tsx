/*
 * Lists the hours of the usual week, one row per day, with a link to edit them. The rows have no
 * `onPress`, since the week is edited as a whole from the header.
 */
import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_WORK_PERIODS_EDIT } from '@/navigation/screens/schedules';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';

import { isTemplateMarket } from '../week/useScheduleWeek';
import type { WeekDay } from '../week/week';
import { HoursRow } from './HoursRow';
import { SectionHeader } from './SectionHeader';
import { TemplateNotice } from './TemplateNotice';

interface ScheduleWorkPeriodsProps {
  scheduleId: number;
  week: readonly WeekDay[];
}

export function ScheduleWorkPeriods({ scheduleId, week }: ScheduleWorkPeriodsProps) {
  // This toggle works in reverse: switched on, it takes the link away, and the hours can just be
  // read.
  const isEditDisabled = useUnleashFeatureToggle(UNLEASH_REGISTRY.WorkperiodsEditDisabled);
  function edit() {
    openScreenWithPush(SCREEN_KEY_WORK_PERIODS_EDIT, { scheduleId });
    trackEvent('calendarDapp', 'timetableEditStart');
  }
  // Days without periods keep their row, where `HoursRow` shows its text for no hours. The notice
  // stands between header and days where `isTemplateMarket()` holds.
  return (
    <>
      <SectionHeader
        title={loc.t('agenda_app_doctors')}
        link={loc.t('edit_schedule')}
        onPress={isEditDisabled ? undefined : edit}
        testID="edit-week"
      />
      {isTemplateMarket() && <TemplateNotice scheduleId={scheduleId} />}
      {week.map(({ dayOfWeek, dayOfWeekName, workPeriodItems }) => (
        <HoursRow
          key={dayOfWeek}
          title={dayOfWeekName}
          periods={workPeriodItems}
          testID={`weekday-${dayOfWeek}`}
        />
      ))}
    </>
  );
}
