/*
 * Switches online booking for a schedule on or off and, while it is on, offers the booking window
 * below the switch. The schedule is fetched first and passed to the inner component, whose setting
 * starts from the stored state. A change reads the schedule again, writes it back with the new
 * state, and then tells the user and the analytics.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FetchedView } from '@/components/fetched/FetchedView';
import { useFreshAnswer } from '@/components/fetched/useFreshAnswer';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { useInstantSetting } from '@/components/saving/useInstantSetting';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { showToast, TOAST_DURATION } from '@/core/logger';
import { SwitchField } from '@/design-system/choices/SwitchField';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT } from '@/navigation/screens/schedules';
import { useMutation } from '@/store';
import { askNow } from '@/store/askNow';
import { UPDATE_SCHEDULE } from '@/store/schedules/mutations';
import { GET_SCHEDULE } from '@/store/schedules/queries';
import type { ScheduleDetails } from '@/store/schedules/types';
import { BookingWindowFields } from './BookingWindowFields';

/** Opens a schedule to patients, or closes it; each change is saved at once. */
export function ScheduleOnlineBookingEdit({
  scheduleId = 0,
  displayName,
}: ScreenParams[typeof SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT]) {
  const schedule = useFreshAnswer(GET_SCHEDULE, {
    variables: { scheduleId },
    // A null answer becomes undefined, so the render function below is typed to get a schedule and
    // Settings needs no null check.
    select: (data) => data.getSchedule ?? undefined,
  });
  return (
    <Background type="secondary">
      <QvScreenHeader safeArea align="left" title={displayName} onGoBack={popScreen} />
      <FetchedView fetched={schedule}>{(stored) => <Settings schedule={stored} />}</FetchedView>
    </Background>
  );
}

/**
 * The shown state follows the user's choice before the save is done: the window fields appear as
 * soon as the switch is turned on, and disappear again if that save fails.
 */
function Settings({ schedule }: { schedule: ScheduleDetails }) {
  const { id: scheduleId } = schedule;
  const { action: updateSchedule } = useMutation(UPDATE_SCHEDULE);
  // A null or missing active counts as off. The steps run in order, and a rejected request ends
  // them: choose catches the failure, so neither the toast nor the event follows, and the switch
  // returns to the last saved value.
  const online = useInstantSetting(schedule.active === true, async (active) => {
    // The server takes the whole record: the rest of it goes back as others have left it.
    const { getSchedule: newest } = await askNow(GET_SCHEDULE, { scheduleId });
    // Later spreads win. The newest record overrides the one this screen loaded, and the chosen
    // state overrides both. If the name was changed from A to B elsewhere in the meantime, B is
    // sent back. A null newest record spreads to nothing, which leaves the loaded one.
    await updateSchedule({ variables: { scheduleId, input: { ...schedule, ...newest, active } } });
    showToast({
      type: 'info',
      duration: TOAST_DURATION.NORMAL,
      message: loc.t(
        active
          ? 'doctor_app_calendar_details_toast_calendar_online_descr'
          : 'doctor_app_calendar_details_toast_calendar_offline_descr',
      ),
    });
    trackEvent('calendarDapp', 'activateFinish');
  });

  return (
    <StretchedScrollView testID="schedule-online-booking-edit-wrapper">
      <ResponsiveContainer>
        <View style={styles.fields}>
          <SwitchField
            label={loc.t('doctor_app_calendar_details_online_booking_allow_header')}
            value={online.value}
            onValueChange={online.choose}
            isLoading={online.isSaving}
            testID="schedule-online-booking-toggle"
          />
          {online.value ? (
            <BookingWindowFields scheduleId={scheduleId} />
          ) : (
            <QvText type={textTypes.body.smallRegular} color="gray600">
              {loc.t('doctor_app_calendar_details_online_booking_allow_descr')}
            </QvText>
          )}
        </View>
      </ResponsiveContainer>
    </StretchedScrollView>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16, paddingHorizontal: 24 } });
