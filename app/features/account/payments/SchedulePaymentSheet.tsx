/*
 * Puts the online payment switch of one schedule into a bottom sheet, for use during a booking.
 * The sheet gets the schedule as its payload, but the switch prefers the entry with the same id in
 * the booking query, so that a change in the store shows while the sheet is open. Switching goes
 * through usePaymentsSwitch, as it does on the payments screen.
 */
import { StyleSheet, View } from 'react-native';

import { CustomActionSheet } from '@/components/sheets/frames/CustomActionSheet';
import { useSheetInsets } from '@/components/sheets/frames/sheetInsets';
import type { SheetProps } from '@/components/sheets/registry';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useQuery } from '@/store';
import { getScheduleAddressText } from '@/store/schedules/addressText';
import { GET_SCHEDULES_FOR_BOOKING } from '@/store/schedules/queries';
import type { ScheduleForBooking } from '@/store/schedules/types';

import { ScheduleSwitch } from './ScheduleSwitch';
import { usePaymentsSwitch } from './usePaymentsSwitch';

/**
 * Merges the payload of this sheet into the shared interface, which lets SheetProps type it by the
 * sheet's id. It exists for the type checker and leaves nothing at run time.
 */
declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    SCHEDULE_PAYMENT_SETTINGS: { schedule: ScheduleForBooking };
  }
}

/** Lets who books an appointment switch on the payments that it needs. */
export function SchedulePaymentSheet({
  sheetId,
  payload,
}: SheetProps<'SCHEDULE_PAYMENT_SETTINGS'>) {
  const insets = useSheetInsets();
  return (
    <CustomActionSheet id={sheetId} contentStyle={[styles.white, insets]}>
      <QvText type={textTypes.heading.h3SemiBold} align="center">
        {loc.t(
          'mobile_app_doctors_new_appointment_no_show_protection_checkbox_payments_deactivated_desc_bottom_sheet',
        )}
      </QvText>
      <QvSpacer />
      {payload && <Payments schedule={payload.schedule} />}
    </CustomActionSheet>
  );
}

function Payments({ schedule: opened }: { schedule: ScheduleForBooking }) {
  const { data } = useQuery(GET_SCHEDULES_FOR_BOOKING);
  // The payload is what the schedule was when the sheet opened. It stays in use while the list
  // hasn't loaded or doesn't hold the id, so the switch has something to show from the first
  // render.
  const schedule = data?.schedulesForBooking?.find(({ id }) => id === opened.id) ?? opened;
  // Takes the looked-up schedule and not the opened one, or the switch would start from an
  // outdated value. Saving is the one reason to disable it here.
  const { value: isOn, choose, isSaving } = usePaymentsSwitch(schedule);
  return (
    <View>
      <ScheduleSwitch
        schedule={{ ...schedule, address: getScheduleAddressText(schedule, true) }}
        isOn={isOn}
        isDisabled={isSaving}
        onSwitch={() => choose(!isOn)}
        testID="schedule-payment"
      />
    </View>
  );
}

const styles = StyleSheet.create({ white: { backgroundColor: palette.white } });
