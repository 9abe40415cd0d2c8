import type { HolidayItem } from '../requests/types';

interface BlockPayload {
  id: number;
  /** The sheet tells the row that opened it while it deletes the block. */
  onStartDeletion: () => void;
  onFinishDeletion: () => void;
}

export function openBlock(_payload: BlockPayload) {}
export function openHoliday(_holiday: HolidayItem) {}
export function openReminder(_payload: { id: number }) {}
