import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { endOfDay, getISOString, startOfDay } from '@/core/dates';

import { BLOCK_FORM } from '../events/views';

/** Offers to close a whole day of one schedule. */
export const openDayBlock = ({ scheduleId, date }: { scheduleId: number; date: string }) =>
  showBottomSheet({
    sheetId: SHEETS_IDS.BLOCK,
    payload: {
      initialRoute: BLOCK_FORM,
      block: {
        allDay: true,
        start: getISOString({ date: startOfDay(date) }),
        end: getISOString({ date: endOfDay(date) }),
        schedules: [scheduleId],
      },
    },
  });
