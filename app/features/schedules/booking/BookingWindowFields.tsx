/*
 * Lets the user set how soon and how far ahead a schedule can be booked, saving a choice as soon
 * as it is made. The stored window is fetched and turned into option texts, then handed to the
 * inner component as the value its setting starts from. The two dropdowns share one setting and
 * one mutation, so a change to either limit sends the pair.
 */
import { FetchedView } from '@/components/fetched/FetchedView';
import { useFreshAnswer } from '@/components/fetched/useFreshAnswer';
import { useInstantSetting } from '@/components/saving/useInstantSetting';
import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { SelectField } from '@/design-system/select/SelectField';
import { textTypes } from '@/design-system/typography';
import { useMutation } from '@/store';
import { UPDATE_SCHEDULE_AVAILABILITY_BOUNDARIES } from '@/store/schedules/mutations';
import { GET_SCHEDULE_AVAILABILITY_BOUNDARIES } from '@/store/schedules/queries';
import {
  type BookingWindow,
  DEFAULT_WINDOW,
  getFirstAvailableSlotOptions,
  getLastAvailableSlotOptions,
} from './windowOptions';

interface Option {
  value: string;
  label: string;
}

const extractors = {
  valueExtractor: ({ value }: Option) => value,
  labelExtractor: ({ label }: Option) => label,
};

/** How soon and how far ahead patients may book. */
export function BookingWindowFields({ scheduleId }: { scheduleId: number }) {
  const stored = useFreshAnswer(GET_SCHEDULE_AVAILABILITY_BOUNDARIES, {
    variables: { scheduleId },
    // The select fields compare texts, so the stored limits become texts that match an option's
    // value. A null or missing limit takes its default, while a stored 0 stays '0' because ??
    // replaces just null and undefined. Without maxDaysAppointment the result is '42', which is
    // the six-week option.
    select: ({ getScheduleAvailabilityBoundaries: window }) => ({
      minHoursAppointment: String(
        window?.minHoursAppointment ?? DEFAULT_WINDOW.minHoursAppointment,
      ),
      maxDaysAppointment: String(window?.maxDaysAppointment ?? DEFAULT_WINDOW.maxDaysAppointment),
    }),
  });
  return (
    <FetchedView fetched={stored}>
      {(window) => <LoadedFields scheduleId={scheduleId} stored={window} />}
    </FetchedView>
  );
}

function LoadedFields({ scheduleId, stored }: { scheduleId: number; stored: BookingWindow }) {
  const { action: updateWindow } = useMutation(UPDATE_SCHEDULE_AVAILABILITY_BOUNDARIES);
  // Both limits live in one value, so the handlers below spread the current window before
  // replacing their own limit; without the spread the other limit would be missing from the input.
  const {
    value: window,
    choose,
    isSaving,
  } = useInstantSetting(stored, (input) => updateWindow({ variables: { scheduleId, input } }));

  return (
    <>
      <QvText type={textTypes.heading.h3SemiBold} accessibilityRole="header">
        {loc.t('doctor_app_calendar_details_online_booking_allow_availability_header')}
      </QvText>
      <SelectField
        {...extractors}
        label={loc.t(
          'doctor_app_calendar_details_online_booking_allow_availability_dropdown_first',
        )}
        options={getFirstAvailableSlotOptions()}
        value={window.minHoursAppointment}
        onChange={(minHoursAppointment) => choose({ ...window, minHoursAppointment })}
        disabled={isSaving}
        testID="schedule-online-booking-first-availability-dropdown"
      />
      <SelectField
        {...extractors}
        label={loc.t('doctor_app_calendar_details_online_booking_allow_availability_dropdown_last')}
        options={getLastAvailableSlotOptions()}
        value={window.maxDaysAppointment}
        onChange={(maxDaysAppointment) => choose({ ...window, maxDaysAppointment })}
        disabled={isSaving}
        testID="schedule-online-booking-last-availability-dropdown"
      />
    </>
  );
}
