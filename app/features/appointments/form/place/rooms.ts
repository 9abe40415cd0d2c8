/*
 * Turns the server's rooms into options for a select, headed by one for no room, or into an empty
 * list when there are no rooms.
 */
import { loc } from '@/core/localisation';

import type { Room } from '../requests';

export interface RoomOption {
  /**
   * Null is the option for no room.
   */
  id: number | null;
  name: string;
}

const LONGEST_BUSY_NAME = 20;

function getRoomName({ name, isAvailable }: Room) {
  const full = name ?? '';
  if (isAvailable) return full;
  // A name of 25 characters keeps 20 and gets dots; one of exactly 20 stays whole. The busy tag is
  // added afterwards, so it is never cut.
  const short = full.length > LONGEST_BUSY_NAME ? `${full.slice(0, LONGEST_BUSY_NAME)}...` : full;
  return `${short} (${loc.t('rooms_create_appointment_busy_tag')})`;
}

/** A busy room can be chosen like a free one; only its name tells. */
export const listRooms = (rooms: readonly Room[]): RoomOption[] =>
  rooms.length === 0
    ? []
    : [
        { id: null, name: loc.t('rooms_create_appointment_no_room') },
        ...rooms.map((room) => ({ id: room.id, name: getRoomName(room) })),
      ];
