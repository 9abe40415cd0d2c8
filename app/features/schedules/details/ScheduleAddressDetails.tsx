/*
 * Shows one schedule with its address, channels, online booking, week and exceptions, stacked in
 * one scroll view. `useScheduleDetails` fetches the data as one result, and `FetchedView` hands it
 * to the sections, which get what they need as props. The sections open the screens for editing by
 * themselves; this screen adds the pen in the header, which leads to the address form.
 */
import { FetchedView } from '@/components/fetched/FetchedView';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush, popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import {
  type SCHEDULE_ADDRESS_DETAILS,
  SCREEN_KEY_SCHEDULE_ADDRESS_EDIT,
} from '@/navigation/screens/schedules';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';

import { ScheduleOnlineBookingSection } from '../booking/ScheduleOnlineBookingSection';
import { ScheduleChannels } from '../channels/ScheduleChannels';
import { hasHours } from '../week/week';
import { ScheduleExceptions } from './ScheduleExceptions';
import { ScheduleHead } from './ScheduleHead';
import { ScheduleWorkPeriods } from './ScheduleWorkPeriods';
import { useScheduleDetails } from './useScheduleDetails';

/** One calendar of the doctor, and the way to all of its settings. */
export function ScheduleAddressDetails({
  scheduleId = 0,
}: ScreenParams[typeof SCHEDULE_ADDRESS_DETAILS]) {
  // The whole result is kept and not just its data: the scroll view needs `isRefreshing` and
  // `refresh`, and the header, which stands outside `FetchedView`, reads `data` itself and must
  // cope with its absence.
  const details = useScheduleDetails(scheduleId);
  // Read here, ahead of the data, because a hook may not be called inside the render function
  // below.
  const showsOnlineBooking = useUnleashFeatureToggle(UNLEASH_REGISTRY.OnlineBookingDAPP);
  // Address and colour of a medical centre's calendar are its own.
  const isEditable = details.data && !details.data.schedule.medicalCenterName;
  // Until the data has arrived `isEditable` is undefined, so the pen is missing at first.
  // `channels` comes with virtual schedules alone; for others the key is absent and the section is
  // left out.
  return (
    <Background type="secondary">
      <QvScreenHeader
        safeArea
        align="left"
        title={loc.t('mobile_address_details_title')}
        onGoBack={popScreen}
        ContentRight={
          isEditable && (
            <QvIcon
              name={QvIcons.ActionPen}
              color="blue"
              offset="right"
              accessibilityLabel={loc.t('edit_generic')}
              testID="edit-address"
              onPress={() => openScreenWithPush(SCREEN_KEY_SCHEDULE_ADDRESS_EDIT, { scheduleId })}
            />
          )
        }
      />
      <FetchedView fetched={details}>
        {({ schedule, week, exceptions, channels }) => (
          <StretchedScrollView
            testID="schedule-address-detail-wrapper"
            loading={details.isRefreshing}
            onRefresh={details.refresh}
          >
            <ResponsiveContainer>
              <ScheduleHead schedule={schedule} />
              {channels && <ScheduleChannels scheduleId={scheduleId} channels={channels} />}
              {showsOnlineBooking && (
                <ScheduleOnlineBookingSection
                  schedule={schedule}
                  hasWorkingHours={hasHours(week)}
                />
              )}
              <ScheduleWorkPeriods scheduleId={scheduleId} week={week} />
              <ScheduleExceptions schedule={schedule} exceptions={exceptions} />
            </ResponsiveContainer>
          </StretchedScrollView>
        )}
      </FetchedView>
    </Background>
  );
}
