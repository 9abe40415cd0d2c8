/*
 * Fetches the rooms for a schedule and a span of time and lets the user pick one. The answer goes
 * through last, a copy in state that fills the gap while a new request runs, and then through
 * listRooms, which makes the options. A failed request shows FailedPart instead, and an empty list
 * draws nothing.
 */
import { useState } from 'react';

import { FailedPart, getFailed } from '@/components/fetched/FailedPart';
import { FormRow } from '@/components/inputs/FormRow';
import { Select } from '@/components/inputs/select/Select';
import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { useQuery } from '@/store';

import { GET_AVAILABLE_ROOMS, type Room } from '../requests';
import { useAppointmentValues } from '../useAppointmentValues';
import { listRooms, type RoomOption } from './rooms';

/**
 * One shared array, because rooms and last are compared by identity: a fresh [] at each render
 * would differ every time and set state without end.
 */
const noRooms: readonly Room[] = [];

interface RoomFieldProps {
  start: string;
  end?: string;
}

/** Where the practice has rooms: the one that the visit takes. */
export function RoomField({ start, end }: RoomFieldProps) {
  const { id, scheduleId, roomId, write } = useAppointmentValues('id', 'scheduleId', 'roomId');
  // While this holds no request is sent, so the 0 and the empty end among the variables serve only
  // their types.
  const isSkipped = !scheduleId || !end;
  const query = useQuery(GET_AVAILABLE_ROOMS, {
    variables: { scheduleId: scheduleId ?? 0, start, end: end ?? '', appointmentId: id },
    skip: isSkipped,
  });
  // The last rooms stay until the next answer, so that the field doesn't flicker.
  const [last, setLast] = useState(noRooms);
  // An answer without a list clears the rooms; only loading or skipping keeps the last ones.
  const rooms = query.data?.roomsList ?? (query.loading || isSkipped ? last : noRooms);
  // Setting state during render makes React render again at once, and that pass finds both equal
  // and stops.
  if (rooms !== last) setLast(rooms);

  const failed = getFailed(query);
  if (failed) {
    return (
      <FormRow>
        <FailedPart name={loc.t('rooms_create_appointment_room_title')} {...failed} />
      </FormRow>
    );
  }
  const options = listRooms(rooms);
  if (options.length === 0) return null;
  return (
    <FormRow testID="room-list-selection">
      <Select<RoomOption>
        label={loc.t('rooms_create_appointment_room_title')}
        placeholder={<QvText>{loc.t('rooms_create_appointment_no_room')}</QvText>}
        data={options}
        value={roomId ?? null}
        renderValue={({ name }) => <QvText numberOfLines={1}>{name}</QvText>}
        onChange={(chosen) => write({ roomId: chosen })}
      />
    </FormRow>
  );
}
