/*
 * Lets the user choose the schedule of the visit and empties whatever belonged to the previous
 * one. The choice is written to the form's values together with the cleared fields in a single
 * `write`, so no service or room of the old schedule is left beside the new id.
 */
import { FormRow } from '@/components/inputs/FormRow';
import { Select } from '@/components/inputs/select/Select';
import { SelectValueItem } from '@/components/inputs/select/SelectValueItem';
import { loc } from '@/core/localisation';
import { getColorSchemaById, useGetColorSchemas } from '@/store/colorSchemas';
import type { ScheduleForBooking } from '@/store/schedules/types';

import { noVoucher } from '../noVoucher';
import { useAppointmentValues } from '../useAppointmentValues';

interface ScheduleFieldProps {
  schedules: readonly ScheduleForBooking[];
  schedule?: ScheduleForBooking;
  isPaidOnline: boolean;
}

/**
 * With B and C free of online payment and A requiring it, an existing visit in B is offered B and
 * C, while one in A, or a new visit, is offered all three.
 */
export function ScheduleField({ schedules, schedule, isPaidOnline }: ScheduleFieldProps) {
  const { scheduleId, isEditing, write } = useAppointmentValues('scheduleId', 'isEditing');
  const colorSchemas = useGetColorSchemas();
  // A visit that exists never moves to where it would have to be paid online.
  const offered =
    isEditing && !schedule?.isOnlinePaymentEnabled
      ? schedules.filter(({ isOnlinePaymentEnabled }) => !isOnlinePaymentEnabled)
      : schedules;

  /** Services, rooms, channels and vouchers are those of one schedule. */
  function choose(id: number) {
    // Choosing the same schedule again must not empty the services and the room already chosen.
    if (id === scheduleId) return;
    write({
      ...noVoucher,
      scheduleId: id,
      appointmentVoucher: null,
      roomId: null,
      communicationChannelId: null,
      services: [],
    });
  }

  return (
    <FormRow>
      <Select
        label={loc.t('calendario')}
        data={offered.map(({ id, name, displayName, address, colorSchemaId }) => ({
          id,
          title: displayName || name || '',
          subtitle: address ?? '',
          color: getColorSchemaById({ id: colorSchemaId, colorSchemas }).baseColor,
        }))}
        value={scheduleId}
        itemLabelField="title"
        renderValue={SelectValueItem}
        onChange={choose}
        disabled={isPaidOnline}
      />
    </FormRow>
  );
}
