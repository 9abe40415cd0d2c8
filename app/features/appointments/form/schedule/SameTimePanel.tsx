/*
 * Shows the other visits that stand in the chosen schedule at the chosen time. The query runs once
 * there is a schedule and a time span, and its answer is copied into state, which stands still
 * during a save. The visits left after filtering are drawn as slots that open their details on
 * another screen. A failed query is shown in place of the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FailedPart, getFailed } from '@/components/fetched/FailedPart';
import { FormRow } from '@/components/inputs/FormRow';
import { loc } from '@/core/localisation';
import { useIsSaving } from '@/design-system/forms/Form';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { AppointmentSlot } from '@/features/calendar/shared/AppointmentSlot';
import { openAnotherScreen } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_DETAILS } from '@/navigation/screens/appointments';
import { useQuery } from '@/store';
import { GET_APPOINTMENTS_FOR_DATE_TIME } from '@/store/appointments/queries';
import type { ScheduleForBooking } from '@/store/schedules/types';

import { useAppointmentValues } from '../useAppointmentValues';

const HIDDEN = 'nodisplay';

interface SameTimePanelProps {
  schedule?: ScheduleForBooking;
  start: string;
  /**
   * Without an end nothing is asked.
   */
  end?: string;
}

/** What else stands in the calendar at that time. It warns, and blocks nothing. */
export function SameTimePanel({ schedule, start, end }: SameTimePanelProps) {
  const { id } = useAppointmentValues('id');
  // The empty end and the zeros only satisfy the types: where a schedule or an end is missing,
  // `skip` below keeps the question from being sent.
  const question = {
    start,
    end: end ?? '',
    scheduleId: schedule?.id ?? 0,
    scheduleOwnerId: schedule?.userId ?? 0,
  };
  // Equal start and end mean a visit without length, which can't overlap with others.
  const query = useQuery(GET_APPOINTMENTS_FOR_DATE_TIME, {
    variables: question,
    skip: !schedule || !end || start === end,
  });
  const isSaving = useIsSaving();
  // A visit that has just been booked stands there too, and is no reason to warn.
  const [data, setData] = useState(query.data);
  // Set during rendering on purpose: React renders again at once with the new data, and the
  // comparison keeps this from repeating. During a save the old data stays, and the first render
  // after it catches up.
  if (!isSaving && data !== query.data) setData(query.data);
  const events = data?.getAppointmentByDateTime?.events ?? [];
  // Read from the query itself and not from the held copy, so a failure shows even while older
  // data is still in state.
  const failed = getFailed(query);
  if (failed) {
    return (
      <FormRow>
        <FailedPart name={loc.t('visits_at_same_time')} {...failed} />
      </FormRow>
    );
  }
  // Leaves out the visit being edited, which would otherwise warn about itself, as well as events
  // without a schedule and those of the hidden type.
  const others = events.filter(
    (event) => event.id !== id && event.scheduleId && event.appointmentType !== HIDDEN,
  );
  // Null rather than an empty panel, whose margins would leave a gap in the form.
  if (others.length === 0) return null;
  return (
    <View style={styles.panel} testID="same-time">
      <View style={styles.title}>
        <QvIcon name={QvIcons.ActionInfo} color="red" size="sm" />
        <QvText type={textTypes.body.smallRegular} color="gray600" style={styles.text}>
          {loc.t('agenda_modal_blocked_descr')}
        </QvText>
      </View>
      {others.map((event) => (
        <View key={event.id} style={styles.row}>
          <AppointmentSlot
            appointment={{
              ...event,
              type: 'appointment',
              colorSchemaId: event.schedule?.colorSchemas?.id,
              communicationChannel: event.channel,
              hasVoucher: Boolean(event.voucher),
              schedule: { isVirtual: event.schedule?.isVirtual },
            }}
            marginRight={0}
            // The page of the edited visit may be open below, and the form must stay.
            onPress={() =>
              openAnotherScreen(SCREEN_KEY_APPOINTMENT_DETAILS, { appointmentId: event.id })
            }
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 5, marginVertical: 20 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 5 },
  text: { flex: 1 },
  row: { height: 48, marginLeft: 25 },
});
