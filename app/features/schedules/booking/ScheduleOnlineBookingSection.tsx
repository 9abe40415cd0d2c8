/*
 * Shows whether online booking is on for a schedule and links to the screen that changes it. The
 * schedule and its working hours decide on a possible warning, which both disables the link and
 * appears as a box under the status. The same two inputs give the state that is reported to
 * analytics on mount.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT } from '@/navigation/screens/schedules';
import type { ScheduleDetails } from '@/store/schedules/types';

import { SectionHeader } from '../details/SectionHeader';
import { getTrackedState, getWarning } from './state';

interface ScheduleOnlineBookingSectionProps {
  /**
   * active alone decides the on or off text, so a schedule can read as on while a warning is shown
   * beneath it.
   */
  schedule: ScheduleDetails;
  hasWorkingHours: boolean;
}

/** Whether patients can book by themselves, and what stands in the way. */
export function ScheduleOnlineBookingSection(props: ScheduleOnlineBookingSectionProps) {
  const { schedule, hasWorkingHours } = props;
  const { id, displayName, active, isVirtual } = schedule;
  // Undefined means that booking can be edited here. Otherwise the object holds translation keys,
  // not texts; its header and text are both optional, so each is checked before it is rendered.
  const warning = getWarning(schedule, hasWorkingHours);
  // The screen's displayName parameter is optional rather than nullable, so a null name is passed
  // as undefined.
  const edit = () =>
    openScreenWithPush(SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT, {
      scheduleId: id,
      displayName: displayName ?? undefined,
    });
  // Reports the state found on mount, not later changes to it. A null or missing isVirtual counts
  // as 'onsite'.
  useOnMount(() =>
    trackEvent('calendarDapp', 'calendarSettings', {
      properties: {
        object_type: isVirtual ? 'telemedicine' : 'onsite',
        object_sub_type: getTrackedState(schedule, hasWorkingHours),
      },
    }),
  );

  return (
    <>
      <SectionHeader
        title={loc.t('doctor_app_calendar_details_online_booking_header')}
        link={loc.t('edit_generic')}
        onPress={edit}
        isDisabled={Boolean(warning)}
      />
      <ListItem
        renderRight={
          <QvText color={active ? 'turquoiseDark' : 'gray600'}>
            {loc.t(
              active
                ? 'doctor_app_calendar_details_online_booking_status_on'
                : 'doctor_app_calendar_details_online_booking_status_off',
            )}
          </QvText>
        }
      >
        <QvText>{loc.t('doctor_app_calendar_details_online_booking_descr')}</QvText>
      </ListItem>
      {warning && (
        <View style={styles.warning}>
          <QvIcon name={QvIcons.ActionWarning} color="yellowDark" />
          <View style={styles.texts}>
            {warning.header && (
              <QvText type={textTypes.body.smallMedium}>{loc.t(warning.header)}</QvText>
            )}
            {warning.text && (
              <QvText type={textTypes.body.smallRegular}>{loc.t(warning.text)}</QvText>
            )}
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 24,
    marginBottom: 8,
    padding: 12,
    borderRadius: 4,
    backgroundColor: palette.yellowLight,
  },
  texts: { flex: 1, justifyContent: 'center' },
});
