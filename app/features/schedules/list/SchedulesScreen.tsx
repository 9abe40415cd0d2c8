/*
 * Lists the schedules of the signed-in doctor and opens the details of the one that is pressed.
 * The doctor is fetched first, as the list query needs the doctor's ID; both answers are joined
 * into one fetched value, which FetchedList turns into rows or the empty view. Opening the screen
 * is tracked as an entry.
 */
import { trackEvent } from '@/analytics';
import { FetchedList } from '@/components/fetched/FetchedList';
import { useFetched } from '@/components/fetched/useFetched';
import { Background } from '@/components/views/Background';
import { Empty } from '@/components/views/Empty';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcons } from '@/design-system/QvIcons';
import { getTestID } from '@/design-system/utilities';
import { openScreenWithPush, popScreen } from '@/navigation';
import { SCHEDULE_ADDRESS_DETAILS } from '@/navigation/screens/schedules';
import { GET_SCHEDULES_LIST } from '@/store/schedules/queries';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { SchedulesListItem } from './SchedulesListItem';

/** The doctor's calendars, in their places and online; each opens its settings. */
export function SchedulesScreen() {
  const doctor = useGetDoctor();
  // Zero stands for a doctor who is not known yet. It is falsy, so `skip` holds the list query
  // back and no request goes out with an ID of 0.
  const { doctorId = 0 } = doctor;
  // The doctor goes in as `needs`, because the list cannot be asked for without that answer: while
  // the query is skipped, the state of the doctor's request is what there is to tell.
  const schedules = useFetched(GET_SCHEDULES_LIST, {
    variables: { doctorId },
    skip: !doctorId,
    needs: doctor,
    // A null list becomes undefined, while an empty one stays a list: a doctor without schedules
    // is an answer, not a lack of one.
    select: (data) => data.getSchedulesOnlyList ?? undefined,
  });
  // Tied to the mount and not to the render, so the renders that follow when the doctor and the
  // list arrive do not count as further entries.
  useOnMount(() => trackEvent('calendarDapp', 'entry'));

  return (
    <Background type="secondary" {...getTestID('schedules-screen')}>
      <QvScreenHeader
        safeArea
        align="left"
        title={loc.t('mobile_back_to_address_list_title')}
        onGoBack={popScreen}
      />
      <FetchedList
        list={schedules}
        empty={
          <Empty
            testID="schedules-list-empty"
            iconName={QvIcons.LocationsPin}
            message={loc.t('sin_agenda')}
          />
        }
        renderRow={(schedule) => (
          <>
            <SchedulesListItem
              schedule={schedule}
              onPress={() =>
                openScreenWithPush(SCHEDULE_ADDRESS_DETAILS, { scheduleId: schedule.id })
              }
            />
            <QvDivider />
          </>
        )}
      />
    </Background>
  );
}
