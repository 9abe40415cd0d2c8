import type { HolidayItem } from '../requests/types';
export const openBlock = (payload: {
  id: number;
  onStartDeletion: () => void;
  onFinishDeletion: () => void;
}) => payload;
export const openHoliday = (holiday: HolidayItem) => holiday;
export const openReminder = (payload: { id: number }) => payload;
